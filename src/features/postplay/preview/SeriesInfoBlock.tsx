import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {theme} from '#/core/theme/theme';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** Names the series in the middle of the carousel, with its genres. */
export function SeriesInfoBlock({series}: {series?: RecommendedSeries}) {
  const styles = useStyles(createStyles);
  const [card] = useSeriesCards(series ? [series] : []);
  if (!card) return null;
  return (
    <View style={styles.block}>
      <CustomText
        testID="recommended_series_active_name"
        text={card.name}
        type={EText.Title3Bold}
        color={theme.textOnColor}
        numberOfLines={2}
        adjustsFontSizeToFit
        minimumFontScale={0.7}
        addStyles={[typography.textTransformUppercase, styles.name]}
      />
      <View style={styles.genres}>
        <CustomText
          testID="recommended_series_genres"
          text={card.tagTitles.join('  •  ')}
          type={EText.SubHeadMedium}
          color={theme.textSecondary}
          numberOfLines={1}
        />
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    block: {width: '100%', alignItems: 'center', marginTop: verticalScale(8)},
    name: {maxWidth: '73%', textAlign: 'center'},
    genres: {maxWidth: '76%', minHeight: verticalScale(19), marginTop: verticalScale(4)},
  });
