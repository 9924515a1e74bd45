import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSharedValue} from 'react-native-reanimated';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {getHomePosterSize} from '#/features/catalogue/cards/posterBox';
import {selectorGoldExclusiveSeries} from '#/state/home/mainScreenSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {GradientView} from '#/ui/effects/GradientView';
import {createTrackedScrollView} from '#/ui/lists/createTrackedScrollView';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomeLook} from '../frame/useHomeLook';
import {type HomeRow} from '../rows/HomeRow';
import {SeriesHorizontalList} from '../rows/SeriesHorizontalList';
import {type RowLook} from '../rows/useRowLook';
import {EarlyAccessBackdrop} from './EarlyAccessBackdrop';
import {GoldenHeader} from './GoldenHeader';
import {getGoldenBlockSizes, GoldenSeriesBlock} from './GoldenSeriesBlock';
import {RefreshGoldenItem} from './RefreshGoldenItem';

const GOLDEN_GROUND = ['rgba(227, 144, 10, 0)', 'rgba(227, 144, 10, 0.18)', 'rgba(227, 144, 10, 0)'];

/** Early-access series, then the gold exclusives. They come with a list of their own, not with the section. */
export function GoldenExclusivesList({row}: {row: HomeRow}) {
  const series = useAppSelector(selectorGoldExclusiveSeries);
  const {isRefresh, isCompact} = useHomeLook();
  const look = useStyles(createGoldenLook, useDimensions(), isRefresh, isCompact);
  const styles = useStyles(createStyles, isRefresh);
  const scrollX = useSharedValue(0);
  const [TrackedScrollView] = useState(() => createTrackedScrollView(scrollX));
  return (
    <View style={styles.section}>
      {isRefresh ? (
        <EarlyAccessBackdrop series={series} scrollX={scrollX} pitch={look.size.width + look.size.gap} />
      ) : (
        <GradientView colors={GOLDEN_GROUND} style={StyleSheet.absoluteFill} />
      )}
      <SeriesHorizontalList
        row={row}
        header={<GoldenHeader />}
        look={look}
        series={series}
        RowScroll={TrackedScrollView}
      />
    </View>
  );
}

const createGoldenLook = (
  {effectiveWidth}: DimensionsInfo,
  isRefresh: boolean,
  isCompact: boolean,
): RowLook => ({
  renderCard: card => (isRefresh ? <RefreshGoldenItem {...card} /> : <GoldenSeriesBlock {...card} />),
  size: {
    ...(isRefresh ? getHomePosterSize() : getGoldenBlockSizes(effectiveWidth, isCompact)),
    gap: horizontalScale(8),
    borderRadius: moderateScale(isRefresh ? 8 : 6),
  },
  leadingInset: horizontalScale(16),
});

const createStyles = (isRefresh: boolean) =>
  StyleSheet.create({
    section: {paddingTop: verticalScale(16), paddingBottom: verticalScale(isRefresh ? 0 : 6)},
  });
