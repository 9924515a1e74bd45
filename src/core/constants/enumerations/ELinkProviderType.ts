import {namesAsTexts} from '../namesAsTexts';

export const ELinkProviderType = namesAsTexts(
  'LINK',
  'SIGN_IN',
  'EMAIL_VERIFY',
  'EMAIL_VERIFY_SKIP',
  'EMAIL_VERIFY_SUCCESS',
  'FORCE_EMAIL_LOGIN',
);
export type ELinkProviderType = (typeof ELinkProviderType)[keyof typeof ELinkProviderType];
