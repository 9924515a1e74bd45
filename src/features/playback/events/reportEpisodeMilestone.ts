import {type AnalyticsEventName} from '#/analytics/AnalyticsEventNames';
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {getSeriesAnalyticsParams} from '#/analytics/seriesParameters';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {
  getFinishedEpisodesEvents,
  setFinishedEpisodesEvents,
} from '#/features/identity/account/finishedEpisodesEvents';
import {selectorFinishedEpisodesEvents, selectorUser} from '#/state/profile/userSelectors';

const MILESTONES: Partial<Record<number, AnalyticsEventName>> = {
  5: 'finished_5_episodes',
  20: 'finished_20_episodes',
  40: 'finished_40_episodes',
};

/** Tells once per viewer that the 5th, 20th or 40th episode of some series was watched to its end. */
export async function reportEpisodeMilestone(series: SeriesRecord, {position, chapterId}: EpisodeRecord) {
  const eventName = MILESTONES[position];
  if (!eventName) return;
  const userId = selectorUser(getState())?.userId;
  // What another device sent counts too.
  if (userId && !selectorFinishedEpisodesEvents(getState()))
    await dispatch(getFinishedEpisodesEvents({userId}));
  if (selectorFinishedEpisodesEvents(getState())?.[eventName]) return;

  const parameters = {
    ...getSeriesAnalyticsParams(series),
    episode_id: chapterId,
  };
  AnalyticsModule.getInstance().logEvent(eventName, parameters, false, false);
  if (userId) await dispatch(setFinishedEpisodesEvents({userId, eventName, eventStatus: true}));
}
