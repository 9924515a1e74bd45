import {namesAsTexts} from '../namesAsTexts';

export const EOnboardingLoaderVariant = namesAsTexts('A', 'B');
export type EOnboardingLoaderVariant =
  (typeof EOnboardingLoaderVariant)[keyof typeof EOnboardingLoaderVariant];
