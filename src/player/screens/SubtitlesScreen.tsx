/*
 * Offers "off" and the languages of the given subtitles, and stores the chosen key. Opening,
 * choosing and going back are each logged, and both ways out run the callback of whoever opened
 * the screen.
 */
import {useEffect, useEffectEvent} from 'react';
import {useTranslation} from 'react-i18next';

import {type ModalParams} from '#/app/navigation/RouteParams';
import {selectorLanguage} from '#/core/state/languageSelectors';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorSubtitlesLang} from '#/playback/state/playerSelectors';
import {setSubtitlesLang} from '#/playback/state/playerSlice';

import {LanguageListScreen} from '../sheets/languages/LanguageListScreen';
import {getLanguageOptions} from '../sheets/languages/languageOptions';
import {logMoreAnswer, logMoreQuestion} from '../sheets/more/moreMenuEvents';

type Props = {route: {params: ModalParams['SUBTITLES_SCREEN']}};

/** The language of the subtitles, or none. */
export function SubtitlesScreen({route}: Props) {
  // Without params there are no subtitle languages to pass on and no callback to run.
  const {subs = {}, callback} = route.params ?? {};
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const setting = useAppSelector(selectorSubtitlesLang);
  const appLanguage = useAppSelector(selectorLanguage);
  // With the setting `default` and the app in `es`, `es` is the wanted entry; a setting of `off`
  // stays `off`.
  const wanted = setting === 'default' ? appLanguage : setting;

  // Logged once per mount, with the option wanted at that moment; a later choice doesn't log the
  // question again.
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
