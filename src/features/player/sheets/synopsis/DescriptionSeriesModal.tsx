import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CrossIcon} from '#/assets/icons/CrossIcon';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {PressableScale} from '#/ui/controls/PressableScale';

import {SHEET_COLOR} from '../episodes/sheetLook';
import {PlayerSheet} from '../frame/PlayerSheet';
import {SynopsisContent} from './SynopsisContent';

type Props = ModalComponentProps & {series: SeriesRecord; isNotReleased?: boolean};

/** The description in a sheet of its own. */
export function DescriptionSeriesModal({ref, onDismissCb, series, isNotReleased = false}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {sheet, close} = useSheetHandle(ref);
  return (
    <PlayerSheet
      ref={sheet}
      title={t('description')}
      backgroundColor={SHEET_COLOR}
      testID="description_series_modal"
      header={
        <View style={styles.header}>
          <PressableScale
            testID="description_series_close_btn"
            accessibilityLabel="description_series_close_btn"
            focusRingRadius={18}
            style={[styles.close, {backgroundColor: theme.bgOverlayPrimaryWhite}]}
            onPress={close}
          >
            <CrossIcon width={20} color={theme.iconPrimary} />
          </PressableScale>
        </View>
      }
      onDismiss={onDismissCb}
    >
      <SynopsisContent series={series} isNotReleased={isNotReleased} variant="sheet" onClose={close} />
    </PlayerSheet>
  );
}

const styles = StyleSheet.create({
  header: {paddingTop: 12, paddingHorizontal: 12},
  close: {width: 36, height: 36, alignItems: 'center', justifyContent: 'center', borderRadius: 18},
});
