import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {
  selectorMostLikedSeriesIds,
  selectorMyListMergedSeries,
  selectorSavedSeriesIds,
} from '#/state/library/savedSelectors';
import {removeMostLikedSeries} from '#/state/library/savedSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {batchDeleteSavedSeries} from '../batchDeleteSavedSeries';

/** Takes the series off My List, all or none. Resolves with whether they are gone. */
export const removeFromMyList =
  (seriesIds: readonly string[]) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const isSaved = (id: string) => selectorSavedSeriesIds(state).some(entry => entry.id === id);
    const names = new Map(selectorMyListMergedSeries(state).map(({videoId, name}) => [videoId, name]));
    const savedIds = seriesIds.filter(isSaved);
    AnalyticsModule.getInstance().logEvent('series_remove_favourite', {
      series_id: seriesIds.join(),
      series_name: seriesIds.map(id => names.get(id) ?? '').join(),
      source: 'edit_mode',
      bulk_delete: seriesIds.length > 1,
      variant: savedIds.length < seriesIds.length ? 'recommended' : 'my_list',
      deleted_count: seriesIds.length,
    });

    const userId = selectorUser(state)?.userId;
    if (savedIds.length) {
      if (!userId) return false;
      const end = await dispatch(batchDeleteSavedSeries({userId, ids: savedIds}));
      if (!end || !batchDeleteSavedSeries.fulfilled.match(end)) return false;
    }
    for (const id of seriesIds)
      if (selectorMostLikedSeriesIds(state).includes(id)) dispatch(removeMostLikedSeries(id));
    return true;
  };
