import {type EpisodeRecord} from '#/core/records/EpisodeRecord';

/** The language in which subtitles show; null: none do. */
export function resolveSubtitleLanguage(
  {subs = {}}: Pick<EpisodeRecord, 'subs'>,
  setting: string,
  appLanguage: string,
) {
  if (setting === 'off' || Object.keys(subs).length === 0) return null;
  const wanted = setting === 'default' ? appLanguage : setting;
  return subs[wanted] ? wanted : 'en';
}
