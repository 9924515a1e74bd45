import {type EpisodeRecord, type VideoQuality} from '#/core/records/EpisodeRecord';

import {getAvailableAudioLanguages, hasAudioLanguageChoice, resolveAudioLanguage} from './audioLanguages';
import {getByteVideoUrlForQuality} from './getByteVideoUrlForQuality';

type Settings = {quality: string; audioLang: string; appLanguage: string; isConfigReady: boolean};

/** The copy that a download fetches. */
export function resolveDownloadSource(
  episode: EpisodeRecord,
  {quality, audioLang, appLanguage, isConfigReady}: Settings,
) {
  const {videoUrl = '', vid = '', byteVideoUrls, byteLocalizedVideoUrls} = episode;
  if (!isConfigReady || !hasAudioLanguageChoice(episode))
    return {url: byteVideoUrls?.[quality as VideoQuality] || videoUrl, vid};
  const language = resolveAudioLanguage(audioLang, appLanguage, getAvailableAudioLanguages(episode));
  return {
    url: getByteVideoUrlForQuality(episode, language, quality, true) || videoUrl,
    vid: byteLocalizedVideoUrls?.[language]?.vid || vid,
  };
}
