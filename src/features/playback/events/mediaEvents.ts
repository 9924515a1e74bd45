import {dispatch, getState} from '#/core/store/appStore';
import {getSeriesProgressPercentage} from '#/features/library/history/getSeriesProgressPercentage';
import {selectorAiUserAttributes} from '#/features/library/recommendations/aiSelectors';
import {logAiUserEvent} from '#/features/library/recommendations/logAiUserEvent';
import {selectorAiSeriesAttribution} from '#/state/library/recommendedSeriesSelectors';

import {type PlayedEpisode} from './PlayedEpisode';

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
  void dispatch(
    logAiUserEvent({
      ...describeMedia('media-complete', episode),
      mediaProgressDurationSeconds: Math.max(0, Math.round(duration)),
      mediaProgressPercentage: getSeriesProgressPercentage(video.position, series.totalEpisodes),
    }),
  );
}
