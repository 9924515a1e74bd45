import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {getHomePosterSize} from '#/features/catalogue/cards/posterBox';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useIsCompactHome} from '#/features/catalogue/cards/useIsCompactHome';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {selectorGoldExclusiveSeries} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {GradientView} from '#/ui/effects/GradientView';
import {buildBookTestID} from '#/ui/format/testIds';
import {useStyles} from '#/ui/styles/useStyles';

import {CardRow} from '../rows/CardRow';
import {createTrackedScrollView} from '../rows/createTrackedScrollView';
import {type HomeRowProps} from '../rows/HomeRow';
import {EarlyAccessBackdrop} from './EarlyAccessBackdrop';
import {GoldenHeader} from './GoldenHeader';
import {getGoldenBlockSizes, GoldenSeriesBlock} from './GoldenSeriesBlock';
import {RefreshGoldenItem} from './RefreshGoldenItem';

const GOLDEN_GROUND = ['rgba(227, 144, 10, 0)', 'rgba(227, 144, 10, 0.18)', 'rgba(227, 144, 10, 0)'];
const getKey = ({videoId}: SeriesCard) => videoId;

/** Early-access series, then the gold exclusives. They come with a list of their own, not with the section. */
export function GoldenExclusivesList({row: {section, testIdSectionPrefix}, isRefresh}: HomeRowProps) {
  const series = useSeriesCards(useAppSelector(selectorGoldExclusiveSeries));
  const styles = useStyles(createStyles, useDimensions(), isRefresh, useIsCompactHome());
  const scrollX = useSharedValue(0);
  const [ScrollView] = useState(() => createTrackedScrollView(scrollX));
  const Card = isRefresh ? RefreshGoldenItem : GoldenSeriesBlock;
  if (series.length === 0) return null;
  return (
    <View style={styles.section}>
      {isRefresh ? (
        <EarlyAccessBackdrop series={series} scrollX={scrollX} pitch={styles.card.width + styles.card.gap} />
      ) : (
        <GradientView colors={GOLDEN_GROUND} style={StyleSheet.absoluteFill} />
      )}
      <GoldenHeader isRefresh={isRefresh} />
      <CardRow
        id={section.sectionDataId}
        items={series}
        size={styles.card}
        leadingInset={styles.row.paddingLeft}
        renderScrollComponent={ScrollView}
        keyExtractor={getKey}
        renderCard={(item, index, onFocus) => (
          <Card
            item={item}
            place={section.originalTitle}
            section="Home"
            index={index}
            testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, index, series.length)}
            onFocus={onFocus}
          />
        )}
      />
    </View>
  );
}

const createStyles = ({effectiveWidth}: DimensionsInfo, isRefresh: boolean, isCompact: boolean) => ({
  section: {paddingTop: verticalScale(16), paddingBottom: verticalScale(isRefresh ? 8 : 14)},
  row: {paddingLeft: horizontalScale(isRefresh ? 12 : 16)},
  card: {
    ...(isRefresh ? getHomePosterSize() : getGoldenBlockSizes(effectiveWidth, isCompact)),
    gap: horizontalScale(8),
    borderRadius: moderateScale(isRefresh ? 8 : 6),
  },
});
