export const EPHONE_ENTRY_POINT = {
  CHANGE_PHONE: 'change_phone',
  DEEPLINK: 'deeplink',
  MY_ACCOUNT: 'my_account',
  UNKNOWN: 'unknown',
} as const;
export type EPHONE_ENTRY_POINT = (typeof EPHONE_ENTRY_POINT)[keyof typeof EPHONE_ENTRY_POINT];
