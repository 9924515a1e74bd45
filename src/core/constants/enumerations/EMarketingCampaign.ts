import {setting} from '#/platform/settings/settings';

/** Texts that a campaign's name carries to say what its links open. */
export const EMarketingCampaign = {
  ASO_CATEGORY: 'asocategory',
  APPLOVIN_INTRO: 'applovin_intro',
  PARTNER_COOPERATION: setting('PARTNER_COOPERATION_MARKER', 'partnercooperation'),
} as const;
