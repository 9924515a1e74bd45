import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {EPHONE_CONSENT_PLACE} from '#/core/constants/enumerations/EPHONE_CONSENT_PLACE';
import {type EPHONE_ENTRY_POINT} from '#/core/constants/enumerations/EPHONE_ENTRY_POINT';
import {type MessagingConsents, toPhoneMirror} from '#/core/records/PhoneState';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {MobileNumbersError} from '#/platform/phoneNumbers/mobileNumbersClient';
import {selectorMessagingConsents} from '#/state/profile/userSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';

import {showToast} from '../showToast';
import {EPhoneStep} from './EPhoneStep';
import {CONSENT_USER_PROPERTY, getConsentUpdates} from './messagingConsents';
import {phoneApi} from './phoneApi';
import {getPhoneErrorCode, getPhoneErrorToastKey, getPhoneErrorType} from './phoneErrors';

export const SMS_CODE_LENGTH = 6;

/** They are shown under the code itself. */
const CODE_ERRORS = ['CodeIncorrect', 'CodeExpired', 'TooManyAttempts'];

type Options = {
  entryPoint: EPHONE_ENTRY_POINT;
  /** As chosen with the number. */
  consents: MessagingConsents;
  countryIso: string;
  fullNumber: string;
  setStep: (step: EPhoneStep) => void;
  completeVerification: () => void;
};

/** Asks for codes and has them checked. */
export function usePhoneOtp(options: Options) {
  const {entryPoint, consents, countryIso, fullNumber, setStep, completeVerification} = options;
  const {t} = useTranslation();
  const consentsBefore = useAppSelector(selectorMessagingConsents);
  const [smsCode, setSmsCode] = useState('');
  const [verifyError, setVerifyError] = useState<TranslationKey>();
  const [resendDeadline, setResendDeadline] = useState<number>();
  const [isRequesting, setIsRequesting] = useState(false);
  const [isVerifying, setIsVerifying] = useState(false);
  const isInFlight = useRef(false);
  const attempts = useRef(0);
  /** An answer for a code step that the viewer has left changes nothing. */
  const generation = useRef(0);
  useEffect(
    () => () => {
      generation.current += 1;
    },
    [],
  );

  const showError = (error: unknown) => showToast('error', t(getPhoneErrorToastKey(error)));

  function expectCode(resendAfterMs: number) {
    setSmsCode('');
    setVerifyError(undefined);
    setResendDeadline(clock.now() + resendAfterMs);
  }

  async function submitNumber() {
    const asked = generation.current;
    try {
      const {resendAfterMs} = await phoneApi.submitPhone({
        phone: fullNumber,
        isAcceptWhatsapp: consents.whatsapp,
        isAcceptSms: consents.sms,
      });
      if (asked !== generation.current) return 'failed';
      expectCode(resendAfterMs);
      attempts.current = 0;
      setStep(EPhoneStep.EnterCode);
      return 'sent';
    } catch (error) {
      if (asked !== generation.current) return 'failed';
      const code = getPhoneErrorCode(error);
      if (code === 'InvalidPhoneNumber' || code === 'MissingCountryCode') return 'invalidNumber';
      if (error instanceof MobileNumbersError && code === 'ResendTooSoon' && error.retryAfterMs) {
        // The viewer went back and on again: the code that was sent still counts.
        expectCode(error.retryAfterMs);
        setStep(EPhoneStep.EnterCode);
        return 'sent';
      }
      showError(error);
      return 'failed';
    }
  }
  async function requestCode() {
    if (isRequesting) return 'failed';
    setIsRequesting(true);
    const outcome = await submitNumber();
    setIsRequesting(false);
    return outcome;
  }

  function goBackToNumber() {
    generation.current += 1;
    setStep(EPhoneStep.EnterPhone);
  }

  async function resendCode() {
    const asked = generation.current;
    try {
      const {resendAfterMs} = await phoneApi.resendCode();
      if (asked === generation.current) expectCode(resendAfterMs);
    } catch (error) {
      if (asked !== generation.current) return;
      if (getPhoneErrorCode(error) === 'PhoneNotFound') return goBackToNumber();
      showError(error);
    }
  }

  async function verifyCode(code: string) {
    if (isInFlight.current) return;
    isInFlight.current = true;
    const asked = generation.current;
    attempts.current += 1;
    const attempt = {place: entryPoint, attempts_count: attempts.current};
    AnalyticsModule.getInstance().logEvent('phone_code_submitted', attempt);
    softKeyboard.dismiss();
    setIsVerifying(true);

    const chosen = {whatsapp_consent_checked: consents.whatsapp, sms_consent_checked: consents.sms};
    try {
      const answer = await phoneApi.verifyCode(code);
      endVerification();
      if (asked !== generation.current) return;
      keepConsents(toPhoneMirror(answer).consents, consents);
      AnalyticsModule.getInstance().logEvent('phone_code_validated', {
        ...attempt,
        result: 'success',
        ...chosen,
      });
      logVerified();
      completeVerification();
    } catch (error) {
      endVerification();
      if (asked !== generation.current) return;
      const errorCode = getPhoneErrorCode(error) ?? '';
      AnalyticsModule.getInstance().logEvent('phone_code_validated', {
        ...attempt,
        result: 'fail',
        error_type: getPhoneErrorType(error),
        ...chosen,
      });
      if (CODE_ERRORS.includes(errorCode)) setVerifyError(getPhoneErrorToastKey(error));
      else if (errorCode === 'PhoneNotFound') goBackToNumber();
      else showError(error);
    }
  }

  function endVerification() {
    isInFlight.current = false;
    setIsVerifying(false);
  }

  function logVerified() {
    const analytics = AnalyticsModule.getInstance();
    for (const update of getConsentUpdates(consentsBefore, consents))
      analytics.logEvent('setting_updated', {...update, place: EPHONE_CONSENT_PLACE.ENTER_PHONE_CHECKBOX});
    analytics.setUserProperties({
      has_phone_number: true,
      phone_country_iso: countryIso,
      [CONSENT_USER_PROPERTY.whatsapp]: consents.whatsapp,
      [CONSENT_USER_PROPERTY.sms]: consents.sms,
    });
  }

  return {
    requestCode,
    isRequesting,
    resendCode,
    resendDeadline,
    smsCode,
    /** A whole code is sent at once, however it came. */
    changeSmsCode(code: string) {
      if (code === smsCode || isVerifying) return;
      setSmsCode(code);
      setVerifyError(undefined);
      if (code.length === SMS_CODE_LENGTH) void verifyCode(code);
    },
    verifyCode,
    isVerifying,
    verifyError,
    goBackToNumber,
  };
}

/** They may have been changed after the code was sent. */
function keepConsents(held: MessagingConsents, chosen: MessagingConsents) {
  const ignore = () => undefined;
  if (held.whatsapp !== chosen.whatsapp)
    phoneApi.setPreferences({isAcceptWhatsapp: chosen.whatsapp}).catch(ignore);
  if (held.sms !== chosen.sms) phoneApi.setPreferences({isAcceptSms: chosen.sms}).catch(ignore);
}
