import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type PhoneState} from '#/core/records/PhoneState';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {isKnownErrorCode} from '#/platform/phoneNumbers/mobileNumbersClient';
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

/** What the service refuses it will refuse again. */
async function readPhoneState() {
  try {
    return await phoneApi.getPhone();
  } catch (error) {
    const code = getPhoneErrorCode(error) ?? '';
    throw isKnownErrorCode(code) && code !== 'NetworkError' ? new RequestRefused(code) : error;
  }
}

export const fetchPhoneState = createRequest<void, PhoneState>(fetchPhoneStateRequest, readPhoneState, {
  errorId: ErrorIds.phoneGetPhoneFailed,
  retries: true,
});

export const deleteLinkedPhone = createRequest<void, PhoneState>(
  deleteLinkedPhoneRequest,
  () => withCode(phoneApi.deletePhone()),
  {retries: false},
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
  {retries: false},
);
