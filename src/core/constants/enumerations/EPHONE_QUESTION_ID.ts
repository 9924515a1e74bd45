export const EPHONE_QUESTION_ID = {
  PHONE_REMOVAL_CONFIRMATION: 'phone_removal_confirmation',
  WHATSAPP_MARKETING_CONSENT: 'whatsapp_marketing_consent',
} as const;
export type EPHONE_QUESTION_ID = (typeof EPHONE_QUESTION_ID)[keyof typeof EPHONE_QUESTION_ID];
