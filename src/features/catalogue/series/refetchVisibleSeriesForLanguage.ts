import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorMostLikedSeriesIds, selectorSavedSeriesIds} from '#/state/library/savedSelectors';
import {selectorWatchHistoryIds} from '#/state/library/watchHistorySelectors';

import {getSeriesByIdsList} from './getSeriesByIdsList';

/** The language changed and the cache was emptied: the viewer's own lists need their series again. */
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
