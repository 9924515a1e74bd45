import {useEffect, useEffectEvent, useRef, useState} from 'react';
import i18next from 'i18next';

import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {type ELanguage} from '#/core/constants/enumerations/ELanguage';
import {getLocalizationIdForCustomerIO} from '#/core/languages/getLocalizationIdForCustomerIO';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {messaging} from '#/platform/services';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {setLanguage} from '#/state/language/languageSlice';
import {setAudioLang, setSubtitlesLang} from '#/state/playback/playerSlice';

/** The player follows the app's language again. */
const LIKE_THE_APP = 'default';

function store(language: ELanguage) {
  messaging.setProfileAttributes({
    [ECUSTOMER_IO_USER_ATTRIBUTES.LOCALIZATION_ID]: getLocalizationIdForCustomerIO(language),
  });
  dispatch(setSubtitlesLang(LIKE_THE_APP));
  dispatch(setAudioLang(LIKE_THE_APP));
  dispatch(setLanguage(language));
}

/** Marks a language at once and applies it when the finger has left the row: all texts change then. */
export function useLanguageSelection() {
  const stored = useAppSelector(selectorLanguage);
  const [pending, setPending] = useState<ELanguage>();
  /** The stored language whose texts are there; a language without texts gets the English ones. */
  const [shown, setShown] = useState(stored);
  const press = useRef<{waiting?: ELanguage; isHeld: boolean}>({isHeld: false});

  useEffect(() => {
    const follow = () => setShown(selectorLanguage(getState()));
    i18next.on('languageChanged', follow);
    return () => i18next.off('languageChanged', follow);
  }, []);

  function apply() {
    const {waiting, isHeld} = press.current;
    if (!waiting || isHeld) return;
    press.current.waiting = undefined;
    requestAnimationFrame(() => {
      store(waiting);
      setPending(newest => (newest === waiting ? undefined : newest));
    });
  }
  const applyWhenLeft = useEffectEvent(() => {
    press.current.isHeld = false;
    apply();
  });
  useEffect(() => () => applyWhenLeft(), []);

  return {
    selectedLanguage: pending ?? stored,
    isApplying: (pending ?? stored) !== stored || shown !== stored,
    onPress(language: ELanguage) {
      hapticFeedbackLight();
      setPending(language);
      press.current.waiting = language;
      apply();
    },
    onPressIn() {
      press.current.isHeld = true;
    },
    onPressOut() {
      press.current.isHeld = false;
      apply();
    },
  };
}
