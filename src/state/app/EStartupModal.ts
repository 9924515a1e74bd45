import {namesAsTexts} from '#/core/constants/namesAsTexts';

/** The modals that may show at launch. Among equal priorities the first one opens first. */
export const EStartupModal = namesAsTexts(
  'UpdatedTermsOfUse',
  'ForYouIntro',
  'MoviePromotion',
  'NewSeries',
  'EmailConfirmation',
  'Engagement',
);
export type EStartupModal = (typeof EStartupModal)[keyof typeof EStartupModal];
