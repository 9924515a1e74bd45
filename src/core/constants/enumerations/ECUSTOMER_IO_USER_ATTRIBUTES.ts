export const ECUSTOMER_IO_USER_ATTRIBUTES = {
  CRM_AB_GROUP: 'crm_ab_group',
  TIMEZONE: 'timezone',
  LOCALIZATION_ID: 'localization_id',
  FOREGROUND: 'foreground',
  MARKETING_CONSENT: 'marketing_consent',
  PUSH_NEW_RELEASES: 'push_new_releases',
  PUSH_NEWS_AND_UPDATES: 'push_news_and_updates',
} as const;
export type ECUSTOMER_IO_USER_ATTRIBUTES =
  (typeof ECUSTOMER_IO_USER_ATTRIBUTES)[keyof typeof ECUSTOMER_IO_USER_ATTRIBUTES];
