import {ESETTING_ID} from '#/core/constants/enumerations/ESETTING_ID';
import {ESETTING_VALUE} from '#/core/constants/enumerations/ESETTING_VALUE';
import {type MessagingConsents} from '#/core/records/PhoneState';

/** How analytics name each consent. */
export const CONSENT_SETTING_ID = {
  whatsapp: ESETTING_ID.WHATSAPP_MARKETING_CONSENT,
  sms: ESETTING_ID.SMS_MARKETING_CONSENT,
} as const;

export const CONSENT_USER_PROPERTY = {
  whatsapp: 'whatsapp_communications_consent',
  sms: 'sms_communications_consent',
} as const;

export const toSettingValue = (isGiven: boolean) =>
  isGiven ? ESETTING_VALUE.GRANTED : ESETTING_VALUE.DENIED;

/** What has changed, each as a setting for analytics. */
export const getConsentUpdates = (before: MessagingConsents, after: MessagingConsents) =>
  (['whatsapp', 'sms'] as const)
    .filter(channel => before[channel] !== after[channel])
    .map(channel => ({id: CONSENT_SETTING_ID[channel], value: toSettingValue(after[channel])}));
