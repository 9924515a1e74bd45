import {ErrorIds} from '#/core/constants/ErrorIds';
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
export function resolveSubtitleLang(subs: EpisodeRecord['subs'], setting: string, appLanguage: string) {
  if (setting === 'off') return undefined;
  return [setting, appLanguage, 'en'].find(language => subs?.[language]);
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

export async function downloadAndSaveSubtitle(seriesId: string, {chapterId: id, subs}: EpisodeRecord) {
  const state = getState();
  const language = resolveSubtitleLang(subs, selectorSubtitlesLang(state), selectorLanguage(state));
  const address = language && subs?.[language];
  if (!address) return;
  const path = await downloadSubtitleFile(address, seriesId, id);
  if (!path) return;
  // The viewer may have deleted the episode meanwhile.
  if (selectorDownloadEpisodesBySeriesId(getState(), seriesId)[id])
    dispatch(updateEpisodeSubtitle({seriesId, id, subtitleLang: language, subtitlePath: path}));
  else await files.delete(path);
}
