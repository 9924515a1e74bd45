import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {actionSavedSeries} from './actionSavedSeries';

export type MyListToggle = {
  /** Without it `toggle` does nothing. */
  videoId?: string;
  seriesName?: string;
  /** What the events say. */
  option?: string;
  place?: string;
};

/** Puts a series on My List and takes it away again. */
export function useMyListToggle({videoId = '', seriesName = '', option = 'user', place}: MyListToggle) {
  const dispatch = useAppDispatch();
  const isSaved = useAppSelector(state => selectorIsSeriesSaved(state, videoId));
  const userId = useAppSelector(selectorUser)?.userId;

  function toggle() {
    if (!videoId || !userId) return;
    AnalyticsModule.getInstance().logEvent(isSaved ? 'series_remove_favourite' : 'series_add_favourite', {
      series_id: videoId,
      series_name: seriesName,
      ...(!isSaved && {option}),
      ...(place && {place}),
    });
    void dispatch(actionSavedSeries({isDelete: isSaved, id: videoId, userId}));
  }
  return {isSaved, toggle};
}
