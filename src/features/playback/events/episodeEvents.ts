import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type EpisodeFinishedTrackData} from '#/core/records/EpisodeFinishedTrackData';
import {type EventParameters} from '#/platform/analytics/EventParameters';

import {type Progress} from '../controls/PlaybackProgress';
import {includesGifExtension} from '../rules/includesGifExtension';
import {describeEpisode, describeSeriesKind, toMilliseconds} from './describeEpisode';
import {logMediaComplete, logMediaPlay} from './mediaEvents';
import {type PlayedEpisode} from './PlayedEpisode';

const BACKGROUND = 'Background';
const WIDGET = 'widget';

const log = (name: 'episode_start' | 'episode_paused' | 'episode_finished', parameters: EventParameters) =>
  AnalyticsModule.getInstance().logEvent(name, parameters);

const describeStart = ({series, route}: PlayedEpisode) => ({
  is_gif: includesGifExtension(route.series.coverUrl),
  ...describeSeriesKind(series),
});

export function logEpisodeStart(episode: PlayedEpisode) {
  const {series, video, route} = episode;
  log('episode_start', {
    ...describeEpisode(series, video),
    place: route.place,
    ...describeStart(episode),
    ...(route.type && {type: route.type}),
    ...(route.option && {option: route.option}),
  });
  logMediaPlay(episode);
}

/** The viewer paused the episode or let it go on. */
export function logToggle(episode: PlayedEpisode, isStart: boolean, place: string) {
  const {series, video} = episode;
  log(isStart ? 'episode_start' : 'episode_paused', {
    ...describeEpisode(series, video),
    episode_id: video.chapterId,
    place,
    ...(isStart && describeStart(episode)),
  });
}

export function logBackgroundPause({series, video}: PlayedEpisode) {
  log('episode_paused', {
    ...describeEpisode(series, video),
    episode_id: video.chapterId,
    place: BACKGROUND,
  });
}

export function logForegroundStart(episode: PlayedEpisode) {
  const {series, video, route} = episode;
  const isFromWidget = route.place === WIDGET;
  log('episode_start', {
    ...describeEpisode(series, video),
    episode_id: video.chapterId,
    place: isFromWidget ? WIDGET : BACKGROUND,
    type: isFromWidget ? route.type : '',
    ...describeStart(episode),
  });
  logMediaPlay(episode);
}

export function logEpisodeFinish(episode: PlayedEpisode, duration: number) {
  const {series, video} = episode;
  log('episode_finished', {
    ...describeEpisode(series, video),
    millisecond_id: '-1',
    millisecond_default: toMilliseconds(duration),
    action: 'finish',
    ...describeSeriesKind(series),
    option: '',
  });
  logMediaComplete(episode, duration);
}

/** The "episode_finished" of an episode that the viewer leaves before its end. */
export const describeEpisodeExit = (
  {series, video}: Pick<PlayedEpisode, 'series' | 'video'>,
  {position, duration}: Progress,
): EpisodeFinishedTrackData => ({
  ...describeEpisode(series, video),
  millisecond_id: toMilliseconds(position),
  millisecond_default: toMilliseconds(duration),
  action: 'exit',
  ...describeSeriesKind(series),
});
