import {type ComponentProps, type ReactElement} from 'react';

import {EListType} from '#/core/constants/enumerations/EListType';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {type CardSize, getSeriesCardGap, getSeriesCardWidth} from '#/features/catalogue/cards/cardSizes';
import {HomePoster} from '#/features/catalogue/cards/HomePoster';
import {type CardTexts} from '#/features/catalogue/cards/NewSeriesBlockFooter';
import {getHomePosterSize} from '#/features/catalogue/cards/posterBox';
import {
  getRefreshTopChartGlowOverhang,
  getRefreshTopChartItemSize,
  REFRESH_TOP_CHART_GAP,
  REFRESH_TOP_CHART_LEADING_INSET,
  RefreshTopChartItem,
} from '#/features/catalogue/cards/RefreshTopChartItem';
import {getSeriesBlockSize, SeriesBlock} from '#/features/catalogue/cards/SeriesBlock';
import {getTopChartItemSize, SeriesBlockTopChart} from '#/features/catalogue/cards/SeriesBlockTopChart';
import {isTopChartType} from '#/state/home/topChart';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type DimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {useStyles} from '#/ui/styles/useStyles';

import {useHomeLook} from '../frame/useHomeLook';

/** Whatever the look, a card can have something drawn over its cover. */
type RowCard = ComponentProps<typeof HomePoster>;

export type RowLook = {
  renderCard: (card: RowCard) => ReactElement;
  size: CardSize;
  leadingInset: number;
  topInset?: number;
};

const createRefreshPosters = (): RowLook => ({
  renderCard: card => <HomePoster {...card} />,
  size: {...getHomePosterSize(), gap: horizontalScale(8), borderRadius: moderateScale(8)},
  leadingInset: horizontalScale(16),
});

const createRefreshChart = (): RowLook => ({
  renderCard: card => <RefreshTopChartItem {...card} />,
  size: {...getRefreshTopChartItemSize(), gap: horizontalScale(REFRESH_TOP_CHART_GAP)},
  leadingInset: REFRESH_TOP_CHART_LEADING_INSET,
  topInset: getRefreshTopChartGlowOverhang(),
});

const createClassicChart = (windowWidth: number, type: EListType, isFramed: boolean): RowLook => ({
  renderCard: card => (
    <SeriesBlockTopChart
      {...card}
      isFramed={isFramed}
      lightChartType={type === EListType.TOP_CHART_LIST_2ROWS}
    />
  ),
  size: getTopChartItemSize(windowWidth),
  leadingInset: horizontalScale(28),
  topInset: verticalScale(8),
});

/** What classic cards say below their covers; all other sections' cards have tags, too. */
const texts: Partial<Record<EListType, CardTexts>> = {
  [EListType.LIST]: 'smallName',
  [EListType.TOP_RATED]: 'name',
  // The viewer knows these series.
  [EListType.CONTINUE_WATCHING]: 'smallName',
};

function createClassicBlocks(
  {effectiveWidth, screenSize}: DimensionsInfo,
  type: EListType,
  isCompact: boolean,
): RowLook {
  const width = getSeriesCardWidth(effectiveWidth, screenSize, isCompact);
  return {
    renderCard: card => <SeriesBlock {...card} texts={texts[type]} coverWidth={width} isFramed={isCompact} />,
    size: {...getSeriesBlockSize(width, texts[type]), gap: getSeriesCardGap(isCompact)},
    leadingInset: horizontalScale(16),
  };
}

function createRowLook(dimensions: DimensionsInfo, type: EListType, isRefresh: boolean, isCompact: boolean) {
  const isChart = isTopChartType(type);
  if (isRefresh) return isChart ? createRefreshChart() : createRefreshPosters();
  return isChart
    ? createClassicChart(dimensions.effectiveWidth, type, isCompact)
    : createClassicBlocks(dimensions, type, isCompact);
}

/** Which card a section's row shows, and how much room each takes. */
export function useRowLook(type: EListType) {
  const {isRefresh, isCompact} = useHomeLook();
  return useStyles(createRowLook, useDimensions(), type, isRefresh, isCompact);
}
