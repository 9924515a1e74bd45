import {useState} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {clipboard} from '#/platform/clipboard/clipboard';
import {clock} from '#/platform/clock/clock';
import {selectorLogs} from '#/state/logs/logsSelectors';
import {setLogs} from '#/state/logs/logsSlice';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {TextInputField} from '#/ui/text/TextInputField';

import {CheatsModalButton} from '../rows/CheatsModalButton';
import {FIELD_SIZE, FIELD_STYLE, styling} from '../rows/CheatsModalInput';

const HINT_SHOWN_MS = 1000;
const NO_SEARCH = {text: '', found: [] as readonly string[]};

/** What the app has written down for testers, the newest at the bottom. */
export function LogsCheatsTab() {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const rowStyles = useStyles(styling);
  const dispatch = useAppDispatch();
  const logs = useAppSelector(selectorLogs);
  const [search, setSearch] = useState(NO_SEARCH);
  const [isCopied, setIsCopied] = useState(false);

  function searchFor(text: string) {
    const wanted = text.toLowerCase();
    setSearch({text, found: logs.filter(line => line.toLowerCase().includes(wanted))});
  }
  function clear() {
    setSearch(NO_SEARCH);
    dispatch(setLogs([]));
  }
  function showHint() {
    setIsCopied(true);
    clock.after(HINT_SHOWN_MS, () => setIsCopied(false));
  }
  const copy = (line: string) => void clipboard.write(line).then(showHint, () => undefined);

  return (
    <View style={styles.tab}>
      <View style={rowStyles.row}>
        <View style={rowStyles.field}>
          <TextInputField
            value={search.text}
            placeholder="Search..."
            placeholderTextColor={theme.textQuarternary}
            type={EText.CaptionBold}
            color={theme.textInverse}
            backgroundColor={theme.bgInverse}
            sizes={FIELD_SIZE}
            addStyles={FIELD_STYLE}
            testID="cheats_search_field"
            onChangeText={searchFor}
          />
        </View>
        <CheatsModalButton text="Clear logs" testID="cheats_clear_logs" onPress={clear} />
      </View>
      <FlatList
        inverted
        bounces={false}
        keyboardShouldPersistTaps="handled"
        data={search.text ? search.found : logs}
        keyExtractor={(line, index) => line.slice(0, 10) + index}
        renderItem={({item, index}) => (
          <PressableScale
            testID={`cheats_log_${index}`}
            accessibilityLabel={`Copy: ${item}`}
            activeScale={1}
            focusRingOffset={-2}
            style={[styles.line, {backgroundColor: index % 2 ? theme.iconQuarternary : theme.btnSecondary}]}
            onPress={() => copy(item)}
          >
            <CustomText text={item} type={EText.TextMedium} color={theme.textPrimary} />
          </PressableScale>
        )}
        ListEmptyComponent={
          <CustomText
            text="There are no logs yet"
            type={EText.TextMedium}
            color={theme.textSecondary}
            addStyles={styles.empty}
          />
        }
        style={styles.list}
        contentContainerStyle={styles.lines}
      />
      {isCopied && (
        <View aria-live="polite" style={[styles.hint, {backgroundColor: theme.bgAccent}]}>
          <CustomText text="Copied to clipboard!" type={EText.TextMedium} color={theme.textOnColor} />
        </View>
      )}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    tab: {flex: 1, gap: verticalScale(10)},
    list: {flex: 1},
    lines: {flexGrow: 1},
    line: {paddingVertical: verticalScale(6), paddingHorizontal: horizontalScale(8)},
    empty: {marginVertical: 'auto', textAlign: 'center'},
    hint: {position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center', padding: 8},
  });
