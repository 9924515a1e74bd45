import {namesAsTexts} from '../namesAsTexts';

export const EGlobalModals = namesAsTexts(
  'ContactUsModal',
  'NewRateUsModal',
  'FeedbackRatingModal',
  'FeedbackReasonsModal',
  'PqSatisfactionModal',
  'WhatsAppMarketingConsentModal',
  'ShareModal',
);
export type EGlobalModals = (typeof EGlobalModals)[keyof typeof EGlobalModals];
