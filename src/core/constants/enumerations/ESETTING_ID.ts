export const ESETTING_ID = {
  NOTIFICATION: 'notification',
  SMS_MARKETING_CONSENT: 'sms_marketing_consent',
  WHATSAPP_MARKETING_CONSENT: 'whatsapp_marketing_consent',
} as const;
export type ESETTING_ID = (typeof ESETTING_ID)[keyof typeof ESETTING_ID];
