import {useEffect, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {type TextInput} from 'react-native';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {useAutoFocusTextInput} from '#/ui/text/useAutoFocusTextInput';

import {showToast} from '../showToast';
import {getSubmitErrorToastText} from './getSubmitErrorToastText';
import {formatTvCode, getTvCodeDigits, TV_CODE_LENGTH} from './tvCode';
import {signInOnTv, signOutAllTvs} from './tvLinks';

export type ETvSignInState = 'Idle' | 'Loading' | 'Success' | 'Error';

const BACK_DELAY_MS = 1.5 * ONE_SECOND_IN_MS;
const LONG_TOAST = {visibilityTime: 4 * ONE_SECOND_IN_MS};

/** The code of a TV from the first digit to the way back. `routeCode` comes with a link. */
export function useTvSignIn(routeCode?: string) {
  const {t} = useTranslation();
  const [state, setState] = useState<ETvSignInState>('Idle');
  const [digits, setDigits] = useState('');
  const [isAtDeviceLimit, setIsAtDeviceLimit] = useState(false);
  const [isSigningOutTvs, setIsSigningOutTvs] = useState(false);
  const inputRef = useRef<TextInput>(null);
  /** An answer for a code that was replaced, or for a screen that has gone, changes nothing. */
  const generation = useRef(0);
  const cancelBack = useRef<CancelTimer>(undefined);

  const linkedDigits = getTvCodeDigits(routeCode ?? '');
  const [takenDigits, setTakenDigits] = useState('');
  if (linkedDigits && linkedDigits !== takenDigits) {
    setTakenDigits(linkedDigits);
    setDigits(linkedDigits);
    setState('Idle');
  }
  useEffect(
    () => () => {
      generation.current += 1;
      cancelBack.current?.();
    },
    [takenDigits],
  );
  const isSplashHidden = useAppSelector(selectorIsSplashScreenHidden);
  useAutoFocusTextInput(inputRef, isSplashHidden && state === 'Idle' ? takenDigits : '');

  const isLoading = state === 'Loading';
  const isEditable = !isLoading && state !== 'Success';
  const isSubmitDisabled = digits.length !== TV_CODE_LENGTH || !isEditable;

  async function onSubmit() {
    if (isSubmitDisabled) return;
    softKeyboard.dismiss();
    setState('Loading');
    const asked = generation.current;
    const result = await signInOnTv(digits);
    if (asked !== generation.current) return;
    setIsAtDeviceLimit(!result.ok && result.reason === 'deviceLimit');
    if (result.ok) {
      setState('Success');
      showToast('success', t('codeAccepted'), {text2: t('signingYouInOnYourTv')});
      cancelBack.current = clock.after(BACK_DELAY_MS, leave);
      return;
    }
    setState(result.reason === 'invalidCode' ? 'Error' : 'Idle');
    const {text1, text2} = getSubmitErrorToastText(result, t);
    const isLong = result.reason === 'rateLimited' || result.reason === 'deviceLimit';
    showToast('error', text1, {text2, ...(isLong && LONG_TOAST)});
  }

  async function onSignOutAllTvs() {
    if (isSigningOutTvs) return;
    setIsSigningOutTvs(true);
    const asked = generation.current;
    const isDone = await signOutAllTvs();
    setIsSigningOutTvs(false);
    if (asked !== generation.current) return;
    if (isDone) {
      setIsAtDeviceLimit(false);
      showToast('success', t('allTvsSignedOut'), {text2: t('enterTheCodeAgainToSignIn')});
    } else showToast('error', t('somethingWentWrongTryAgain'));
  }

  return {
    code: formatTvCode(digits),
    onChangeCode(text: string) {
      setDigits(getTvCodeDigits(text));
      if (state === 'Error') setState('Idle');
    },
    onSubmit,
    onSignOutAllTvs,
    isAtDeviceLimit,
    isSigningOutTvs,
    isLoading,
    isSubmitDisabled,
    isEditable,
    hasError: state === 'Error',
    inputRef,
  };
}

/** A screen that a link opened over this one stays. */
function leave() {
  if (Navigation.getCurrentRouteName() === Modal.TV_SIGN_IN) Navigation.goBack();
}
