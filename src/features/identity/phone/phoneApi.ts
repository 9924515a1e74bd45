import i18next from 'i18next';

import {getIdTokenWithTimeout} from '#/core/auth/getIdTokenWithTimeout';
import {AppConstants} from '#/core/constants/AppConstants';
import {type ErrorId, ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {getState} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {
  createMobileNumbersClient,
  isKnownErrorCode,
  type MobileNumbersClient,
  type PhonePreferences,
  type PhoneSubmission,
} from '#/platform/phoneNumbers/mobileNumbersClient';
import {selectorCountry, selectorRegion} from '#/state/profile/userSelectors';

import {getPhoneErrorCode} from './phoneErrors';

async function getIdToken() {
  const token = await getIdTokenWithTimeout();
  if (!token) throw new Error('No signed-in user');
  return token;
}

function getUsState() {
  const state = getState();
  return selectorCountry(state) === 'US' ? (selectorRegion(state) ?? '') : '';
}

let client: MobileNumbersClient | undefined;

const getClient = () =>
  (client ??= createMobileNumbersClient({
    baseUrl: AppConstants.PHONE_API_BASE_URL,
    project: 'lumvexa',
    getIdToken,
    getLang: () => i18next.language,
    getState: getUsState,
    fetchImpl: (url, options) =>
      sendHttpRequest({url, method: 'POST', ...options, timeoutMs: 15 * ONE_SECOND_IN_MS}),
  }));

/** What the service refuses is the viewer's matter; anything else is recorded. Callers get both. */
const operation =
  <Args extends unknown[], Answer>(
    errorId: ErrorId,
    run: (service: MobileNumbersClient, ...args: Args) => Promise<Answer>,
  ) =>
  async (...args: Args): Promise<Answer> => {
    try {
      return await run(getClient(), ...args);
    } catch (error) {
      if (!isKnownErrorCode(getPhoneErrorCode(error) ?? '')) crashReporter.recordError(error, errorId);
      throw error;
    }
  };

/** The one way to the phone-number service. */
export const phoneApi = {
  /** For `fetchPhoneState`, which records the failure itself. */
  getPhone: () => getClient().getPhone(),
  submitPhone: operation(ErrorIds.phoneSubmitPhoneFailed, (service, submission: PhoneSubmission) =>
    service.submitPhone(submission),
  ),
  resendCode: operation(ErrorIds.phoneResendCodeFailed, service => service.resendCode()),
  verifyCode: operation(ErrorIds.phoneVerifyCodeFailed, (service, code: string) => service.verifyCode(code)),
  deletePhone: operation(ErrorIds.phoneDeletePhoneFailed, service => service.deletePhone()),
  setPreferences: operation(ErrorIds.phoneSetPreferencesFailed, (service, preferences: PhonePreferences) =>
    service.setPreferences(preferences),
  ),
};
