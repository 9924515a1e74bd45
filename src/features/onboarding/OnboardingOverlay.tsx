import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {lazyModal} from '#/navigation/lazyScreen';
import {
  selectorIsForceStartCurtainUp,
  selectorIsLoadingModalVisible,
  selectorIsSplashScreenHidden,
  selectorPendingPlayerRedirect,
} from '#/state/app/appSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';

import {finishOnboarding} from './exit/heldSeries';

// Loaded while onboarding shows: a curtain can't wait for its code.
const OnboardingCompanion = lazyModal(
  async () => (await import('./OnboardingCompanion')).OnboardingCompanion,
);

export function OnboardingOverlay() {
  useEarlySeries();
  const isNeeded = useAppSelector(
    state =>
      selectorShowOnboarding(state) ||
      selectorIsLoadingModalVisible(state) ||
      selectorIsForceStartCurtainUp(state),
  );
  return isNeeded && <OnboardingCompanion />;
}

/** Whoever comes for a series sees it first, when that is known before the welcome screen is in view. */
function useEarlySeries() {
  const dispatch = useAppDispatch();
  const isEarly = useAppSelector(
    state =>
      selectorShowOnboarding(state) &&
      selectorPendingPlayerRedirect(state) !== null &&
      !selectorIsSplashScreenHidden(state),
  );
  useEffect(() => {
    if (isEarly) dispatch(finishOnboarding());
  }, [dispatch, isEarly]);
}
