import {useTranslation} from 'react-i18next';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {useAppSelector} from '#/core/store/hooks';
import {resolveSubtitleLanguage} from '#/features/playback/rules/resolveSubtitleLanguage';
import {getAvailableAudioLanguages, resolveAudioLanguage} from '#/features/playback/source/audioLanguages';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorAudioLang, selectorSubtitlesLang} from '#/state/playback/playerSelectors';

import {getLanguageOptions, type LanguageOption} from '../languages/languageOptions';

/** In which languages an episode is heard and read, and in which it could be. */
export function useEpisodeLanguages(video: EpisodeRecord) {
  const {t} = useTranslation();
  const appLanguage = useAppSelector(selectorLanguage);
  const audioLanguages = getAvailableAudioLanguages(video);
  const audio = resolveAudioLanguage(useAppSelector(selectorAudioLang), appLanguage, audioLanguages);
  const subtitles = resolveSubtitleLanguage(video, useAppSelector(selectorSubtitlesLang), appLanguage);
  const off = {key: 'off', title: t('off')};
  return {
    audio: toChoice(getLanguageOptions(audioLanguages), audio),
    subtitles: toChoice([off, ...getLanguageOptions(Object.keys(video.subs ?? {}))], subtitles ?? off.key),
  };
}

const toChoice = (options: readonly LanguageOption[], selectedKey: string) => ({
  options,
  selectedKey,
  title: options.find(({key}) => key === selectedKey)?.title ?? selectedKey,
});
