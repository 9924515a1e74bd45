import {type OfflineWatchEvent} from '#/core/records/OfflineWatchEvent';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {handleSeriesFinishedEvent} from '#/features/catalogue/series/handleSeriesFinishedEvent';
import {getSeriesProgressPercentage} from '#/features/library/history/getSeriesProgressPercentage';
import {
  type AiUserAttributes,
  selectorAiUserAttributes,
} from '#/features/library/recommendations/aiSelectors';
import {logAiUserEvent} from '#/features/library/recommendations/logAiUserEvent';
import {selectorOfflineWatchEvents} from '#/state/downloads/downloadSelectors';
import {removeOfflineWatchEvents} from '#/state/downloads/downloadSlice';
import {selectorUser} from '#/state/profile/userSelectors';

import {OFFLINE_ANALYTICS_PLACE} from '../frame/myDownloads';

/** Refused for good: sent again it would only hold up the others. */
const isLastingRefusal = (reason: string) => /Status 4(?!01|08|29)\d\d/.test(reason);

const sendEvent =
  (event: OfflineWatchEvent, attributes: AiUserAttributes) => async (dispatch: AppDispatch) => {
    const {
      id,
      type,
      userId,
      seriesId,
      eventTime,
      episodePosition,
      totalEpisodes,
      durationSeconds = 0,
    } = event;
    const progress = type === 'media-complete' && {
      mediaProgressDurationSeconds: durationSeconds,
      mediaProgressPercentage: getSeriesProgressPercentage(episodePosition, totalEpisodes),
    };
    const end = await dispatch(
      logAiUserEvent({eventType: type, seriesId, eventTime, ...progress, attributes, dedupKey: id}),
    );
    if (end && logAiUserEvent.rejected.match(end) && !isLastingRefusal(end.payload)) return false;
    if (!event.isSeriesFinished) return true;
    const series = {videoId: seriesId};
    const marked = await dispatch(
      handleSeriesFinishedEvent({userId, series, place: OFFLINE_ANALYTICS_PLACE, data: []}),
    );
    return !marked || !handleSeriesFinishedEvent.rejected.match(marked);
  };

/** In their order, up to the first that doesn't get through. What is queued meanwhile goes, too. */
export const flushOfflineWatchEvents =
  (userId: string) => async (dispatch: AppDispatch, getState: () => RootState) => {
    const attributes = selectorAiUserAttributes(getState());
    // The account may change while an event is on its way.
    while (selectorUser(getState())?.userId === userId) {
      const [event] = selectorOfflineWatchEvents(getState());
      if (!event) return;
      // Nobody can tell it any more in the name of another account.
      if (event.userId === userId && !(await dispatch(sendEvent(event, attributes)))) return;
      dispatch(removeOfflineWatchEvents([event.id]));
    }
  };
