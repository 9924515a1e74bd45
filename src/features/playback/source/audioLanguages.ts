import {type EpisodeRecord} from '#/core/records/EpisodeRecord';

const ENGLISH = 'en';

type Episode = Pick<EpisodeRecord, 'byteLocalizedVideoUrls'>;

/** Empty for an episode that isn't dubbed. Every dubbed one can be heard in English. */
export function getAvailableAudioLanguages({byteLocalizedVideoUrls = {}}: Episode) {
  const languages = Object.keys(byteLocalizedVideoUrls);
  return languages.length === 0 || languages.includes(ENGLISH) ? languages : [ENGLISH, ...languages];
}

export const hasAudioLanguageChoice = (episode: Episode) => getAvailableAudioLanguages(episode).length >= 2;

/** The setting is a language code or "default", which follows the app. */
export function resolveAudioLanguage(setting: string, appLanguage: string, available: readonly string[]) {
  const wanted = setting === 'default' ? appLanguage : setting;
  return available.includes(wanted) ? wanted : ENGLISH;
}

export type VideoTrack = {language: string; useLocalized: boolean};

/** An episode without a choice plays in the app's language, if `localizedByDefault` has it dubbed at all. */
export function resolveVideoTrack(
  episode: Episode,
  setting: string,
  appLanguage: string,
  isConfigReady: boolean,
  localizedByDefault: boolean,
): VideoTrack {
  if (!isConfigReady || !hasAudioLanguageChoice(episode))
    return {language: appLanguage, useLocalized: localizedByDefault};
  const language = resolveAudioLanguage(setting, appLanguage, getAvailableAudioLanguages(episode));
  return {language, useLocalized: true};
}
