import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {SaveToMyListButton} from '#/features/library/myList/SaveToMyListButton';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useSeriesTexts} from '../synopsis/useSeriesTexts';
import {EpisodesModalList} from './EpisodesModalList';
import {ExclusiveLockedCard} from './ExclusiveLockedCard';
import {SHEET_PADDING} from './sheetLook';

type Props = {series: SeriesRecord; isNotReleased: boolean; onClose: () => void};

export function EpisodesContent({series, isNotReleased, onClose}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <>
      <CustomText
        text={useSeriesTexts(series).name}
        type={EText.Title3SemiBold}
        color={theme.textPrimary}
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        addStyles={styles.title}
      />
      {!isNotReleased && <EpisodesModalList series={series} onClose={onClose} />}
      <ExclusiveLockedCard series={series} />
      {!isNotReleased && (
        <SaveToMyListButton
          videoId={series.videoId}
          seriesName={series.name}
          height={40}
          btnText={t('addToMyList')}
          btnActiveText={t('addedText')}
          type={EText.SubHeadSemiBold}
          place="episodes"
          testID="episodes_modal_save_btn"
          addStyles={styles.save}
        />
      )}
    </>
  );
}

const createStyles = () =>
  StyleSheet.create({
    title: {marginTop: verticalScale(spacing.screen), marginHorizontal: horizontalScale(SHEET_PADDING)},
    save: {
      width: 'auto',
      marginTop: verticalScale(spacing.screen),
      marginHorizontal: horizontalScale(SHEET_PADDING),
    },
  });
