import {useEffect, useEffectEvent} from 'react';

import {markServiceInitEnd, markServiceInitStart} from '#/analytics/spans/marks';
import {type ELanguage} from '#/core/constants/enumerations/ELanguage';
import {findLanguage} from '#/core/languages/languages';
import {getLanguageKeyFromDeepLink} from '#/core/languages/linkLanguage';
import {showLanguage} from '#/core/languages/showLanguage';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {
  selectorIsAppsflyerInit,
  selectorIsRemoteConfigInit,
  selectorNetworkAvailable,
} from '#/state/app/appSelectors';
import {languageChanged} from '#/state/language/languageActions';
import {
  selectorFormerLanguage,
  selectorLanguage,
  selectorOnboardingLanguageFinished,
} from '#/state/language/languageSelectors';
import {setLanguage, setOnboardingLanguageFinished} from '#/state/language/languageSlice';
import {selecterConversionData} from '#/state/profile/userSelectors';

import {getLanguageFromPhone} from './getLanguageFromPhone';

const STEP = 'onboarding_language';

/** The language that a pending link or campaign asks for. */
const useLinkLanguage = () => {
  const link = useAppSelector(selecterConversionData);
  return link ? (getLanguageKeyFromDeepLink(link) ?? findLanguage(link.lang ?? '')?.key) : undefined;
};

/**
 * Settles the language on the first start, shows its texts, and gives up what was loaded in another one.
 * The series that lists still need are loaded again by the catalogue, which hands in how.
 */
export function useAppLocalization(refetchVisibleSeries: () => void) {
  useLanguageChoice();
  const language = useAppSelector(selectorLanguage);
  useEffect(() => void showLanguage(language), [language]);
  useLanguageBoundData(refetchVisibleSeries);
}

function useLanguageChoice() {
  const dispatch = useAppDispatch();
  const isSettled = useAppSelector(selectorOnboardingLanguageFinished);
  const isAttributionStarted = useAppSelector(selectorIsAppsflyerInit);
  const isRemoteConfigInit = useAppSelector(selectorIsRemoteConfigInit);
  const language = useAppSelector(selectorLanguage);
  const linkLanguage = useLinkLanguage();

  // Analytics learns the device's locale in every start.
  useEffect(() => void getLanguageFromPhone(), []);

  useEffect(() => {
    function settle(chosen: ELanguage) {
      if (!isSettled) markServiceInitStart(STEP);
      dispatch(setLanguage(chosen));
      dispatch(setOnboardingLanguageFinished(true));
      markServiceInitEnd(STEP);
    }
    if (appLaunchParamsUtils.language && !isSettled) settle(appLaunchParamsUtils.language);
    else if (!isAttributionStarted || !isRemoteConfigInit) return;
    // While a link is pending its language wins, also over a later choice of the viewer.
    else if (linkLanguage) settle(linkLanguage);
    else if (!isSettled) settle(getLanguageFromPhone());
  }, [dispatch, isAttributionStarted, isRemoteConfigInit, isSettled, language, linkLanguage]);
}

function useLanguageBoundData(refetchVisibleSeries: () => void) {
  const dispatch = useAppDispatch();
  // Without a network nothing would take their place.
  const isOutdated = useAppSelector(
    state =>
      selectorFormerLanguage(state) !== null &&
      selectorOnboardingLanguageFinished(state) &&
      selectorNetworkAvailable(state),
  );

  const giveUp = useEffectEvent(() => {
    dispatch(languageChanged());
    refetchVisibleSeries();
  });

  useEffect(() => {
    if (isOutdated) giveUp();
  }, [isOutdated]);
}
