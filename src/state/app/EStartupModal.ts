import {namesAsTexts} from '#/core/constants/namesAsTexts';

/** The modals that may show at launch. */
export const EStartupModal = namesAsTexts(
  'UpdatedTermsOfUse',
  'ForYouIntro',
  'MoviePromotion',
  'NewSeries',
  'EmailConfirmation',
  'Engagement',
);
export type EStartupModal = (typeof EStartupModal)[keyof typeof EStartupModal];
