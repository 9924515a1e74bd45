import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

import {OnboardingOverlay} from './OnboardingOverlay';

export const onboardingFeature: Feature = {
  stacks: {ROOT_ONBOARDING: lazyScreen(async () => (await import('./OnboardingStack')).OnboardingStack)},
  Overlay: OnboardingOverlay,
};
