import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';

import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {resolveAudioLanguage} from '#/features/playback/source/audioLanguages';
import {type ModalParams} from '#/navigation/RouteParams';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorAudioLang} from '#/state/playback/playerSelectors';
import {setAudioLang} from '#/state/playback/playerSlice';

import {logMoreAnswer, logMoreQuestion} from '../more/moreMenuEvents';
import {LanguageListScreen} from './LanguageListScreen';
import {getLanguageOptions} from './languageOptions';

type Props = {route: {params: ModalParams['AUDIO_LANGUAGE_SCREEN']}};

/** The language in which the app's series are heard. */
export function AudioLanguageScreen({route: {params}}: Props) {
  const {availableLanguages = EMPTY_LIST, callback} = params;
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const setting = useAppSelector(selectorAudioLang);
  const appLanguage = useAppSelector(selectorLanguage);
  const describe = (option: string) => ({
    series_id: params.seriesId,
    series_name: params.seriesName,
    episode_id: params.episodeId,
    episode_number: params.episodeNumber,
    option,
  });

  const logQuestion = useEffectEvent(() =>
    logMoreQuestion('player_audio', describe(resolveAudioLanguage(setting, appLanguage, availableLanguages))),
  );
  useEffect(() => logQuestion(), []);

  return (
    <LanguageListScreen
      name="audio"
      title={t('audio')}
      options={getLanguageOptions(availableLanguages)}
      wanted={setting === 'default' ? appLanguage : setting}
      onChoose={key => {
        dispatch(setAudioLang(key));
        logMoreAnswer('player_audio', describe(key));
        callback?.();
      }}
      onLeave={() => {
        callback?.();
        logMoreAnswer('player_audio', describe('back'));
      }}
    />
  );
}
