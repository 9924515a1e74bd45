/*
 * Builds the play and completion events of an episode from the player's data and the current
 * store, then dispatches them without waiting. Both share one description, to which completion
 * adds how long and how far the viewer got.
 */
import {dispatch, getState} from '#/core/store/appStore';
import {logAiUserEvent} from '#/library/requests/logAiUserEvent';
import {selectorAiUserAttributes} from '#/library/rules/aiSelectors';
import {getSeriesProgressPercentage} from '#/library/rules/getSeriesProgressPercentage';
import {selectorAiSeriesAttribution} from '#/library/state/recommendedSeriesSelectors';

import {type PlayedEpisode} from './PlayedEpisode';

/**
 * The key joins event, series and chapter: a play of chapter `c1` in series `s1` gives
 * `media-play:s1:c1`, and its completion gets a different key.
 */
function describeMedia(eventType: 'media-play' | 'media-complete', {series, video}: PlayedEpisode) {
  const seriesId = series.videoId;
  return {
    eventType,
    seriesId,
    attributionToken: selectorAiSeriesAttribution(getState(), seriesId)?.token,
    attributes: selectorAiUserAttributes(getState()),
    dedupKey: `${eventType}:${seriesId}:${video.chapterId}`,
  };
}

/** For the recommendation service. */
export function logMediaPlay(episode: PlayedEpisode) {
  void dispatch(logAiUserEvent(describeMedia('media-play', episode)));
}

export function logMediaComplete(episode: PlayedEpisode, duration: number) {
  const {series, video} = episode;
  // The duration is rounded and kept from going below zero: 12.6 becomes 13, and -3 becomes 0.
  void dispatch(
    logAiUserEvent({
      ...describeMedia('media-complete', episode),
      mediaProgressDurationSeconds: Math.max(0, Math.round(duration)),
      mediaProgressPercentage: getSeriesProgressPercentage(video.position, series.totalEpisodes),
    }),
  );
}
