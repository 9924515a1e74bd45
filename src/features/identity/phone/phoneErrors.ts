import {
  isKnownErrorCode,
  MobileNumbersError,
  type MobileNumbersErrorCode,
} from '#/platform/phoneNumbers/mobileNumbersClient';
import {type TranslationKey} from '#/translations/TranslationKey';

export const getPhoneErrorCode = (error: unknown) =>
  error instanceof MobileNumbersError ? error.code : undefined;

/** What the viewer reads; the others are nothing that they could mend. */
const toastKeys: Partial<Record<MobileNumbersErrorCode, TranslationKey>> = {
  CodeIncorrect: 'incorrectVerificationCode',
  CodeExpired: 'codeExpiredRequestNew',
  TooManyAttempts: 'tooManyAttempts',
  ResendTooSoon: 'resendTooSoon',
  DailySendLimitReached: 'dailySendLimitReached',
  NumberSendLimitReached: 'numberSendLimitReached',
  InvalidPhoneNumber: 'invalidPhoneNumber',
  MissingCountryCode: 'invalidPhoneNumber',
  AlreadyVerified: 'phoneAlreadyVerified',
  NetworkError: 'checkConnectionTryAgain',
};

export function getPhoneErrorToastKey(error: unknown): TranslationKey {
  const code = getPhoneErrorCode(error) ?? '';
  return (isKnownErrorCode(code) && toastKeys[code]) || 'somethingWentWrongTryAgain';
}

/** As analytics name the failure: "code_incorrect". */
export const getPhoneErrorType = (error: unknown) =>
  getPhoneErrorCode(error)
    ?.replace(/(?!^)[A-Z]/g, '_$&')
    .toLowerCase() ?? 'unknown';
