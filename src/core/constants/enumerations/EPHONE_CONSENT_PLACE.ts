export const EPHONE_CONSENT_PLACE = {
  ACCOUNT_SETTINGS: 'account_settings',
  ENTER_PHONE_CHECKBOX: 'enter_phone_checkbox',
  PHONE_REMOVAL: 'phone_removal',
  WHATSAPP_OPTIN_MODAL: 'whatsapp_optin_modal',
} as const;
export type EPHONE_CONSENT_PLACE = (typeof EPHONE_CONSENT_PLACE)[keyof typeof EPHONE_CONSENT_PLACE];
