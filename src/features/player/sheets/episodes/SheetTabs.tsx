import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {type EpisodesSheetTab} from '../openEpisodesSheet';
import {SHEET_PADDING} from './sheetLook';

const TABS: readonly EpisodesSheetTab[] = ['episodes', 'description'];

type Props = {active: EpisodesSheetTab; onChange: (tab: EpisodesSheetTab) => void};

export function SheetTabs({active, onChange}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row} role="tablist">
      {TABS.map(tab => {
        const isActive = tab === active;
        const testID = `episodes_modal_tab_${tab}`;
        return (
          <PressableScale
            key={tab}
            testID={testID}
            accessibilityLabel={testID}
            accessibilityRole="tab"
            accessibilityState={{selected: isActive}}
            hitSlop={10}
            style={styles.tab}
            onPress={() => onChange(tab)}
          >
            <CustomText
              text={t(tab)}
              type={EText.HeadlineSemiBold}
              color={isActive ? theme.textPrimary : theme.textInActiveGray240}
            />
            <View style={[styles.indicator, isActive && {backgroundColor: theme.textPrimary}]} />
          </PressableScale>
        );
      })}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {flexDirection: 'row', gap: horizontalScale(24), paddingHorizontal: horizontalScale(SHEET_PADDING)},
    tab: {justifyContent: 'center', height: verticalScale(44)},
    indicator: {position: 'absolute', bottom: 4, left: 0, right: 0, height: 2, borderRadius: 2},
  });
