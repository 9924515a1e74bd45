import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {lazyModal} from '#/navigation/lazyScreen';
import {Navigation} from '#/navigation/Navigation';
import {Tabs} from '#/navigation/Navigators';
import {clock} from '#/platform/clock/clock';
import {
  selectorHasStartedPlaybackThisSession,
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

/** The first lesson comes before. */
const TABS_AFTER_MS = 500;

export function OnboardingOverlay() {
  useEarlySeries();
  useTabsBeneath();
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

/** Nobody waits for Home before their first series: it is drawn beneath once an episode is seen. */
function useTabsBeneath() {
  const isDue = useAppSelector(
    state => !selectorShowOnboarding(state) && selectorHasStartedPlaybackThisSession(state),
  );
  useEffect(
    () => (isDue ? clock.after(TABS_AFTER_MS, () => Navigation.putBeneath(Tabs.ROOT)) : undefined),
    [isDue],
  );
}
