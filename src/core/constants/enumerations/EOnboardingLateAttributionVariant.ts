import {namesAsTexts} from '../namesAsTexts';

export const EOnboardingLateAttributionVariant = namesAsTexts('A', 'B', 'C');
export type EOnboardingLateAttributionVariant =
  (typeof EOnboardingLateAttributionVariant)[keyof typeof EOnboardingLateAttributionVariant];
