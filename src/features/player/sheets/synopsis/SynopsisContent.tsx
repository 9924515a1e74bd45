import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorTagsByIds} from '#/features/catalogue/tags/visibleTags';
import {SaveToMyListButton} from '#/features/library/myList/SaveToMyListButton';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {SHEET_PADDING} from '../episodes/sheetLook';
import {MoreLikeThisList} from './MoreLikeThisList';
import {SeriesActorsSection} from './SeriesActorsSection';
import {SeriesDescription} from './SeriesDescription';
import {SeriesInfoHeader, type SeriesInfoVariant} from './SeriesInfoHeader';
import {useSeriesLanguage} from './useSeriesTexts';

type Props = {
  series: SeriesRecord;
  isNotReleased: boolean;
  onClose: () => void;
  variant?: SeriesInfoVariant;
};

/** What a series is about, who plays in it and what is like it. */
export function SynopsisContent({series, isNotReleased, onClose, variant = 'synopsis'}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const language = useSeriesLanguage();
  const tags = useAppSelector(state => selectorTagsByIds(state, series.tags)).flatMap(
    ({title}) => title[language] || [],
  );
  return (
    <View style={styles.content}>
      <View style={styles.block}>
        <SeriesInfoHeader series={series} tags={tags} variant={variant} />
        <SeriesDescription series={series} />
        {!isNotReleased && (
          <SaveToMyListButton
            videoId={series.videoId}
            seriesName={series.name}
            width="100%"
            height={40}
            iconWidth={20}
            btnColor={theme.bluePurple400}
            type={EText.SubHeadSemiBold}
            btnText={t('addToMyList')}
            btnActiveText={t('addedText')}
            option="description"
            place="description"
            testID="synopsis_save_btn"
          />
        )}
      </View>
      <SeriesActorsSection series={series} />
      <View style={styles.similar}>
        <CustomText
          text={t('moreLikeThis')}
          type={EText.HeadlineBold}
          color={theme.textPrimary}
          addStyles={styles.title}
        />
        <MoreLikeThisList seriesId={series.videoId} tags={tags} onClose={onClose} />
      </View>
    </View>
  );
}

function createStyles() {
  const marginHorizontal = horizontalScale(SHEET_PADDING);
  return StyleSheet.create({
    content: {gap: verticalScale(spacing.large), marginTop: verticalScale(spacing.screen)},
    block: {gap: verticalScale(spacing.screen), marginHorizontal},
    similar: {gap: verticalScale(spacing.medium)},
    title: {marginHorizontal},
  });
}
