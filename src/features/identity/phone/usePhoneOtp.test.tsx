import {act, renderHook, waitFor} from '@testing-library/react-native';

import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {inStore} from '#tests/inStore';

import {EPhoneStep} from './EPhoneStep';
import {usePhoneOtp} from './usePhoneOtp';

const {clock, http, phone} = localServices;
const {store} = createAppStore();

const sentCodes = () => http.requests().filter(({path}) => path === 'phoneApi/verifyCode').length;
let lastNumber = 1234560;

async function start() {
  await authService.signOut();
  await authService.signInAnonymously();
  http.reset();
  const setStep = jest.fn();
  const completeVerification = jest.fn();
  const fullNumber = `+49171${++lastNumber}`;
  const {result} = renderHook(
    () =>
      usePhoneOtp({
        entryPoint: 'my_account',
        consents: {whatsapp: true, sms: false},
        countryIso: 'DE',
        fullNumber,
        setStep,
        completeVerification,
      }),
    inStore(store),
  );
  const enter = async (code: string) => {
    act(() => result.current.changeSmsCode(code));
    await waitFor(() => expect(result.current.isVerifying).toBe(false));
  };
  await act(async () => expect(await result.current.requestCode()).toBe('sent'));
  expect(setStep).toHaveBeenLastCalledWith(EPhoneStep.EnterCode);
  return {result, enter, setStep, completeVerification, code: phone.messages().at(-1)!.code};
}

test('a code that arrives whole is sent once, and links the number with its consents', async () => {
  const {result, enter, completeVerification, code} = await start();
  act(() => {
    result.current.changeSmsCode(code);
    result.current.changeSmsCode(code);
  });
  await enter(code);
  await waitFor(() => expect(completeVerification).toHaveBeenCalledTimes(1));
  expect(sentCodes()).toBe(1);
});

test('a wrong code can be mended until there were too many; an old one asks for another', async () => {
  const {result, enter, completeVerification, code} = await start();
  for (let attempt = 0; attempt < 5; attempt++) {
    await enter(`00000${attempt}`);
    await waitFor(() => expect(result.current.verifyError).toBe('incorrectVerificationCode'));
  }
  await enter(code);
  await waitFor(() => expect(result.current.verifyError).toBe('tooManyAttempts'));

  await clock.advance(ONE_MINUTE_IN_MS);
  await act(() => result.current.resendCode());
  expect(result.current.verifyError).toBeUndefined();
  await clock.advance(11 * ONE_MINUTE_IN_MS);
  await enter(phone.messages().at(-1)!.code);
  await waitFor(() => expect(result.current.verifyError).toBe('codeExpiredRequestNew'));
  expect(completeVerification).not.toHaveBeenCalled();
});

test('an answer for a step that was left changes nothing', async () => {
  const {result, setStep, completeVerification, code} = await start();
  act(() => result.current.changeSmsCode(code));
  act(() => result.current.goBackToNumber());
  await waitFor(() => expect(result.current.isVerifying).toBe(false));
  expect(completeVerification).not.toHaveBeenCalled();
  expect(setStep).toHaveBeenLastCalledWith(EPhoneStep.EnterPhone);
});
