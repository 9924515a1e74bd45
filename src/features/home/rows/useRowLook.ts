import {type ComponentType} from 'react';

import {EListType} from '#/core/constants/enumerations/EListType';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {type CardSize, getSeriesCardGap, getSeriesCardWidth} from '#/features/catalogue/cards/cardSizes';
import {HomePoster} from '#/features/catalogue/cards/HomePoster';
import {getHomePosterSize} from '#/features/catalogue/cards/posterBox';
import {RefreshTopChartItem} from '#/features/catalogue/cards/RefreshTopChartItem';
import {SeriesBlock} from '#/features/catalogue/cards/SeriesBlock';
import {getSeriesBlockHeight} from '#/features/catalogue/cards/seriesBlockSizes';
import {
  getTopChartItemHeight,
  getTopChartItemWidth,
  SeriesBlockTopChart,
} from '#/features/catalogue/cards/SeriesBlockTopChart';
import {type SeriesCardProps} from '#/features/catalogue/cards/SeriesCardProps';
import {
  getRefreshTopChartGlowOverhang,
  REFRESH_TOP_CHART_GAP,
  REFRESH_TOP_CHART_ITEM_WIDTH,
  REFRESH_TOP_CHART_LEADING_INSET,
} from '#/features/catalogue/cards/topChartArt';
import {useIsCompactHome} from '#/features/catalogue/cards/useIsCompactHome';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

type RowLook = {
  Card: ComponentType<SeriesCardProps & {type: EListType; coverWidth: number}>;
  size: CardSize;
  leadingInset: number;
  topInset: number;
};

const createRefreshPosters = (): RowLook => ({
  Card: HomePoster,
  size: {...getHomePosterSize(), gap: horizontalScale(8), borderRadius: moderateScale(8)},
  leadingInset: horizontalScale(12),
  topInset: 0,
});

const createRefreshChart = (): RowLook => ({
  Card: RefreshTopChartItem,
  size: {
    width: horizontalScale(REFRESH_TOP_CHART_ITEM_WIDTH),
    height: getHomePosterSize().height,
    gap: horizontalScale(REFRESH_TOP_CHART_GAP),
    borderRadius: moderateScale(8),
  },
  leadingInset: REFRESH_TOP_CHART_LEADING_INSET,
  topInset: getRefreshTopChartGlowOverhang(),
});

const createClassicChart = ({effectiveWidth}: DimensionsInfo): RowLook => ({
  Card: SeriesBlockTopChart,
  size: {
    width: getTopChartItemWidth(effectiveWidth),
    height: getTopChartItemHeight(effectiveWidth),
    gap: 0,
    borderRadius: moderateScale(16),
  },
  leadingInset: horizontalScale(28),
  topInset: verticalScale(8),
});

function createClassicBlocks(
  {effectiveWidth, screenSize}: DimensionsInfo,
  type: EListType,
  isCompact: boolean,
): RowLook {
  const width = getSeriesCardWidth(effectiveWidth, screenSize, isCompact);
  return {
    Card: SeriesBlock,
    size: {
      width,
      height: getSeriesBlockHeight(width, type),
      gap: getSeriesCardGap(isCompact),
      borderRadius: moderateScale(8),
    },
    leadingInset: horizontalScale(16),
    topInset: 0,
  };
}

function createRowLook(dimensions: DimensionsInfo, type: EListType, isRefresh: boolean, isCompact: boolean) {
  const isChart = type === EListType.TOP_CHART_LIST || type === EListType.TOP_CHART_LIST_2ROWS;
  if (isRefresh) return isChart ? createRefreshChart() : createRefreshPosters();
  return isChart ? createClassicChart(dimensions) : createClassicBlocks(dimensions, type, isCompact);
}

/** Which card a section's row shows, and how much room each takes. */
export const useRowLook = (type: EListType, isRefresh: boolean) =>
  useStyles(createRowLook, useDimensions(), type, isRefresh, useIsCompactHome());
