import {type RootState} from '#/core/store/RootState';
import {
  selectorHasSavedAfterTooltip,
  selectorIsSeriesSaved,
  selectorSaveTooltipDismissedSeriesIds,
} from '#/state/library/savedSelectors';

/** The viewer has saved the series, or has seen the invitation to it. */
export const isSaveTooltipSettled = (state: RootState, seriesId: string) =>
  selectorIsSeriesSaved(state, seriesId) ||
  selectorHasSavedAfterTooltip(state) ||
  selectorSaveTooltipDismissedSeriesIds(state).includes(seriesId);
