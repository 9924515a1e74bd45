import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {selectorIsSeriesSaved} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {actionSavedSeries} from './actionSavedSeries';

type Confirmation = Omit<Parameters<typeof actionSavedSeries>[0], 'isDelete' | 'id' | 'userId'>;

/** Puts a series on My List, or takes it away. `said` is what the event tells beside the series. */
export function toggleSaved(
  {videoId, name}: Pick<SeriesRecord, 'videoId' | 'name'>,
  said: EventParameters,
  confirmation?: Confirmation,
) {
  const userId = selectorUser(getState())?.userId;
  if (!userId) return;
  const isSaved = selectorIsSeriesSaved(getState(), videoId);
  AnalyticsModule.getInstance().logEvent(isSaved ? 'series_remove_favourite' : 'series_add_favourite', {
    series_id: videoId,
    series_name: name,
    ...said,
  });
  void dispatch(actionSavedSeries({...confirmation, isDelete: isSaved, id: videoId, userId}));
}
