import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type ModalParams} from '#/navigation/RouteParams';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorSubtitlesLang} from '#/state/playback/playerSelectors';
import {setSubtitlesLang} from '#/state/playback/playerSlice';

import {logMoreAnswer, logMoreQuestion} from '../more/moreMenuEvents';
import {LanguageListScreen} from './LanguageListScreen';
import {getLanguageOptions} from './languageOptions';

type Props = {route: {params: ModalParams['SUBTITLES_SCREEN']}};

/** The language of the subtitles, or none. */
export function SubtitlesScreen({route}: Props) {
  const {subs = {}, callback} = route.params ?? {};
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const setting = useAppSelector(selectorSubtitlesLang);
  const appLanguage = useAppSelector(selectorLanguage);
  const wanted = setting === 'default' ? appLanguage : setting;

  const logQuestion = useEffectEvent(() => logMoreQuestion('player_subtitles', {option: wanted}));
  useEffect(() => logQuestion(), []);

  return (
    <LanguageListScreen
      name="subtitles"
      title={t('subtitles')}
      options={[{key: 'off', title: t('off')}, ...getLanguageOptions(Object.keys(subs))]}
      wanted={wanted}
      onChoose={key => {
        dispatch(setSubtitlesLang(key));
        logMoreAnswer('player_subtitles', {option: key});
        callback?.();
      }}
      onLeave={() => {
        callback?.();
        logMoreAnswer('player_subtitles', {type: 'back'});
      }}
    />
  );
}
