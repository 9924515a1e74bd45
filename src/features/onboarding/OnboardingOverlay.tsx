import {lazy, Suspense} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsForceStartCurtainUp, selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';

// Loaded while onboarding shows: a curtain can't wait for its code.
const OnboardingCompanion = lazy(async () => ({
  default: (await import('./OnboardingCompanion')).OnboardingCompanion,
}));

export function OnboardingOverlay() {
  const isNeeded = useAppSelector(
    state =>
      selectorShowOnboarding(state) ||
      selectorIsLoadingModalVisible(state) ||
      selectorIsForceStartCurtainUp(state),
  );
  return (
    isNeeded && (
      <Suspense>
        <OnboardingCompanion />
      </Suspense>
    )
  );
}
