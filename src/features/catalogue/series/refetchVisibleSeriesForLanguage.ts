import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorMostLikedSeriesIds, selectorSavedSeriesIds} from '#/state/library/savedSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';

import {getSeriesByIdsList} from './getSeriesByIdsList';

/** The cache was emptied, as by a change of language: the viewer's own lists need their series again. */
export const refetchVisibleSeriesForLanguage =
  () => async (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const seriesIds = new Set([
      ...selectorWatchHistoryIds(state),
      ...selectorSavedSeriesIds(state).map(({id}) => id),
      ...selectorMostLikedSeriesIds(state),
    ]);
    if (seriesIds.size) await dispatch(getSeriesByIdsList({seriesIds: [...seriesIds]}));
  };
