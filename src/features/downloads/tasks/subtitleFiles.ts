import {ErrorIds} from '#/core/constants/ErrorIds';
import {waitForNetwork} from '#/core/network/waitForNetwork';
import {type DownloadEpisode, type SubtitleSource} from '#/core/records/DownloadEpisode';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {dispatch, getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {files} from '#/platform/files/files';
import {readSubtitleFile} from '#/platform/video/readSubtitleFile';
import {selectorDownloadEpisodesBySeriesId} from '#/state/downloads/downloadSelectors';
import {updateEpisodeSubtitle} from '#/state/downloads/downloadSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorSubtitlesLang} from '#/state/playback/playerSelectors';

import {isSafeName} from './isSafeName';

const ATTEMPTS = 3;
const BYTE_ORDER_MARK = /^\uFEFF/;

export const getSubtitleFolder = (seriesId: string) => `${files.documentsPath}/subtitles/${seriesId}`;

/** Of one language; nothing when the viewer wants none or there is no fitting one. */
export function findSubtitleSource({subs}: EpisodeRecord): SubtitleSource | undefined {
  const setting = selectorSubtitlesLang(getState());
  if (setting === 'off') return undefined;
  const language = [setting, selectorLanguage(getState()), 'en'].find(candidate => subs?.[candidate]);
  const address = language && subs?.[language];
  return address ? {language, address} : undefined;
}

/** Gives the path of the saved file. The download is worth having without it. */
export async function downloadSubtitleFile(
  address: string,
  seriesId: string,
  episodeId: string,
  attempt = 0,
): Promise<string | undefined> {
  try {
    if (!isSafeName(seriesId) || !isSafeName(episodeId)) throw new Error('The id is no name of a file');
    const text = await readSubtitleFile(address);
    if (!text.replace(BYTE_ORDER_MARK, '').startsWith('WEBVTT'))
      throw new Error(`Subtitle fetch returned non-WebVTT content for ${address}`);
    const path = `${getSubtitleFolder(seriesId)}/${episodeId}.vtt`;
    await files.write(path, text);
    return path;
  } catch (error) {
    if (attempt + 1 < ATTEMPTS) return downloadSubtitleFile(address, seriesId, episodeId, attempt + 1);
    crashReporter.recordError(error, ErrorIds.downloadSubtitleFailed);
    return undefined;
  }
}

const underWay = new Set<string>();

/** An episode whose subtitles are still missing gets them, as soon as there is a network. */
export async function completeSubtitles({seriesId, id}: Pick<DownloadEpisode, 'seriesId' | 'id'>) {
  const findEpisode = () => selectorDownloadEpisodesBySeriesId(getState(), seriesId)[id];
  const episode = findEpisode();
  if (underWay.has(id) || !episode?.subtitleSource || episode.subtitlePath) return;
  underWay.add(id);
  try {
    await new Promise<void>(waitForNetwork);
    const source = findEpisode()?.subtitleSource;
    const path = source && (await downloadSubtitleFile(source.address, seriesId, id));
    if (!path) return;
    // The viewer may have deleted the episode meanwhile.
    if (findEpisode())
      dispatch(updateEpisodeSubtitle({seriesId, id, subtitleLang: source.language, subtitlePath: path}));
    else await files.delete(path);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.downloadSubtitleFailed);
  } finally {
    underWay.delete(id);
  }
}
