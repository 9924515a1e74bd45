import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type PhoneState} from '#/core/records/PhoneState';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {
  deleteLinkedPhoneRequest,
  fetchPhoneStateRequest,
  updateMessagingConsentRequest,
} from '#/state/profile/userRequests';

import {CONSENT_SETTING_ID, CONSENT_USER_PROPERTY, toSettingValue} from './messagingConsents';
import {phoneApi} from './phoneApi';
import {getPhoneErrorCode} from './phoneErrors';

/** `phoneApi` has recorded the failure; the rejection says the service's code. */
async function withCode<Answer>(answer: Promise<Answer>) {
  try {
    return await answer;
  } catch (error) {
    throw new RequestRefused(getPhoneErrorCode(error) ?? String(error));
  }
}

export const fetchPhoneState = createRequest<void, PhoneState>(fetchPhoneStateRequest, () =>
  withCode(phoneApi.getPhone()),
);

export const deleteLinkedPhone = createRequest<void, PhoneState>(deleteLinkedPhoneRequest, () =>
  withCode(phoneApi.deletePhone()),
);

export const updateMessagingConsent = createRequest(
  updateMessagingConsentRequest,
  async ({key, value, place}) => {
    const preferences = key === 'whatsapp' ? {isAcceptWhatsapp: value} : {isAcceptSms: value};
    const answer = await withCode(phoneApi.setPreferences(preferences));
    const analytics = AnalyticsModule.getInstance();
    analytics.logEvent('setting_updated', {
      id: CONSENT_SETTING_ID[key],
      value: toSettingValue(value),
      place,
    });
    analytics.setUserProperty(CONSENT_USER_PROPERTY[key], value);
    return answer;
  },
);
