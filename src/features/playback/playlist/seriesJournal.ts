import {dispatch, getState} from '#/core/store/appStore';
import {
  findLastPlace,
  findPlaceElsewhere,
  forgetLastPlace,
  notePlace,
  toPlace,
} from '#/features/library/history/placeNotes';
import {type EpisodeProgress, saveEpisodeProgress} from '#/features/library/history/saveEpisodeProgress';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {setEpisodeFinishedTrackData} from '#/state/catalogue/seriesSlice';
import {
  selectorHistoryEpisode,
  selectorWatchHistoryById,
  selectorWatchHistoryTotalCount,
} from '#/state/library/watchHistorySelectors';
import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';

import {
  describeEpisodeExit,
  logBackgroundPause,
  logEpisodeFinish,
  logEpisodeStart,
  logForegroundStart,
  logToggle,
} from '../events/episodeEvents';
import {type PlayedEpisode} from '../events/PlayedEpisode';
import {reportEpisodeMilestone} from '../events/reportEpisodeMilestone';
import {endFirstPlaybackCheck, reportFirstFrame} from '../events/reportFirstFrame';
import {type PlaybackJournal} from './PlaybackJournal';

/** In seconds. */
const HISTORY_STARTS_AT = 3;

const save = ({series, video}: PlayedEpisode, time: number, end?: Partial<EpisodeProgress>) =>
  void dispatch(saveEpisodeProgress({series, episode: video, time, ...end}));

/** The app was closed while another series played. */
function keepPlaceElsewhere(seriesId: string) {
  // The viewer may have gone on with it on another device: only the history of this run tells.
  if (selectorWatchHistoryTotalCount(getState()) === null) return;
  const place = findPlaceElsewhere(getState(), seriesId);
  if (!place) return;
  const {seriesId: videoId, chapterId, episodeNumber, position} = place;
  const series = selectorSeriesById(getState(), videoId) ?? {videoId, name: '', coverUrl: ''};
  const episode = {chapterId, position: episodeNumber};
  void dispatch(saveEpisodeProgress({series, episode, time: position}));
}

/** Keeps the viewer's place, and reports what is watched. */
export const seriesJournal: PlaybackJournal = {
  onPicture: reportFirstFrame,
  onPlaying: endFirstPlaybackCheck,
  onArrival({series, video}, position) {
    const known =
      findLastPlace(getState(), series.videoId)?.episodeNumber ??
      selectorHistoryEpisode(getState(), series.videoId);
    // Who only opens a series hasn't watched it yet.
    if (known !== undefined && known !== video.position)
      notePlace(getState(), toPlace(series.videoId, video, position));
  },
  onStart: logEpisodeStart,
  onToggle: logToggle,
  onSecond(episode, position) {
    const {series, video} = episode;
    keepPlaceElsewhere(series.videoId);
    notePlace(getState(), toPlace(series.videoId, video, position));
    // Else a series that is new to the viewer would be missing there if the app ended without a word.
    if (Math.floor(position) === HISTORY_STARTS_AT && !selectorWatchHistoryById(getState(), series.videoId))
      save(episode, position);
  },
  save,
  onFinish(episode, {position, duration}, isLast) {
    forgetLastPlace(episode.series.videoId);
    logEpisodeFinish(episode, duration);
    const onFirstFinish = () => void reportEpisodeMilestone(episode.series, episode.video);
    save(episode, position, {finishedNow: true, isLast, onFirstFinish});
  },
  onBackground(episode, progress, wasPlaying) {
    if (progress) save(episode, progress.position);
    // A television plays on.
    if (progress && !selectorIsExternalPlaybackOwning(getState()))
      dispatch(setEpisodeFinishedTrackData(describeEpisodeExit(episode, progress)));
    if (wasPlaying) logBackgroundPause(episode);
  },
  onForeground(episode, playsOn) {
    dispatch(setEpisodeFinishedTrackData(null));
    if (playsOn) logForegroundStart(episode);
  },
};
