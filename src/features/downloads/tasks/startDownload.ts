import {Image} from 'expo-image';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type DownloadSeriesMeta} from '#/core/records/DownloadEpisode';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {resolveDownloadSource} from '#/features/playback/source/resolveDownloadSource';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorDownloadEpisodesBySeriesId,
  selectorIsSeriesPaused,
  selectorSeriesQuality,
} from '#/state/downloads/downloadSelectors';
import {addEpisodesToQueue, saveSeriesMeta} from '#/state/downloads/downloadSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorAudioLang} from '#/state/playback/playerSelectors';

import {describeDownload} from './describeDownload';
import {createAndStartTask, resumeSeriesDownload, retryFailedById} from './downloadTasks';
import {isSafeName} from './isSafeName';
import {showDownloadError} from './showDownloadError';
import {completeSubtitles, findSubtitleSource} from './subtitleFiles';

function toDownload(seriesId: string, episode: EpisodeRecord) {
  const state = getState();
  const {url, vid} = resolveDownloadSource(episode, {
    quality: selectorSeriesQuality(state, seriesId),
    audioLang: selectorAudioLang(state),
    appLanguage: selectorLanguage(state),
    isConfigReady: selectorIsRemoteConfigInit(state),
  });
  const {chapterId: id, position, bytePosterUrl} = episode;
  return {
    id,
    seriesId,
    vid,
    position,
    bytePosterUrl,
    videoUrl: url,
    status: 'queued',
    progress: 0,
    downloadedBytes: 0,
    totalBytes: 0,
    subtitleSource: findSubtitleSource(episode),
    subtitleLang: null,
    subtitlePath: null,
  } as const;
}

/** Begins with new episodes and tries failed ones again; the rest is here or on its way. Tells whether any is due. */
export function startDownload(
  seriesId: string,
  episodes: readonly EpisodeRecord[],
  meta: DownloadSeriesMeta,
): boolean {
  const held = selectorDownloadEpisodesBySeriesId(getState(), seriesId);
  const failed = episodes.filter(({chapterId}) => held[chapterId]?.status === 'failed');
  const wanted = episodes.filter(({chapterId}) => !held[chapterId] && isSafeName(chapterId));
  const downloads = isSafeName(seriesId)
    ? wanted.map(episode => toDownload(seriesId, episode)).filter(({videoUrl}) => videoUrl !== '')
    : [];
  if (downloads.length + failed.length === 0) {
    showDownloadError();
    return false;
  }
  if (downloads.length > 0) dispatch(addEpisodesToQueue(downloads));
  dispatch(saveSeriesMeta({seriesId, ...meta}));
  AnalyticsModule.getInstance().logEvent('download_start', {
    ...describeDownload(getState(), seriesId),
    action: downloads.length > 0 ? 'start' : 'restart',
    episode_number: String(downloads.length + failed.length),
  });

  // Who asks for more of a series wants its downloads to go on.
  if (downloads.length > 0 && selectorIsSeriesPaused(getState(), seriesId))
    void resumeSeriesDownload(seriesId);
  for (const download of downloads) void createAndStartTask(download);
  for (const {chapterId} of failed) void retryFailedById(seriesId, chapterId);
  for (const download of downloads) void completeSubtitles(download);
  // An empty address among them would end the loading of all.
  const pictures = [meta.coverUrl, ...episodes.map(({bytePosterUrl}) => bytePosterUrl)].flatMap(
    url => url || [],
  );
  if (pictures.length > 0) void Image.prefetch([...new Set(pictures)]).catch(() => false);
  return true;
}
