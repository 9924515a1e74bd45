import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {type TextInput} from 'react-native';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {Login} from '#/navigation/Navigators';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';

import {BusyButton} from '../BusyButton';
import {announceSuccess} from '../signIn/leaveSignIn';
import {useSocialSignIn} from '../signIn/useSocialSignIn';
import {EmailField} from './EmailField';
import {PasswordField} from './PasswordField';
import {SignInForm} from './SignInForm';
import {TextLink} from './TextLink';

type Props = {route: {params?: LoginStackParams['EMAIL_SIGN_IN']}};

export function SignInWithEmailScreen({route}: Props) {
  const {t} = useTranslation();
  const {fromOnboarding, email = '', place = 'Me Tab'} = route.params ?? {};
  const navigation = useNavigation();
  const {handleEmailLogin, isInProgress} = useSocialSignIn(place, {fromOnboarding});
  const passwordInput = useRef<TextInput>(null);
  const {control, getValues, handleSubmit, setError} = useForm({
    defaultValues: {email, password: ''},
    mode: 'onTouched',
  });
  const logAnswer = useScreenQuestion(
    {place, id: 'Login with email', type: 'Login'},
    {shown: {option: 'login/close'}},
  );

  async function logIn(typed: {email: string; password: string}) {
    logAnswer({option: 'login'});
    softKeyboard.dismiss();
    hapticFeedbackLight();
    const outcome = await handleEmailLogin(typed.email.trim(), typed.password, () =>
      announceSuccess('signInSuccessful'),
    );
    if (outcome.kind === 'refused') setError('password', {message: 'wrongCredentials'});
  }

  function goBack() {
    logAnswer({option: 'close'});
    navigation.goBack();
  }
  const submit = () => void handleSubmit(logIn)();
  return (
    <SignInForm title={t('signIn')} text={t('signInWithEmailMessage')} testID="email_sign_in" onBack={goBack}>
      <EmailField control={control} name="email" onSubmitEditing={() => passwordInput.current?.focus()} />
      <PasswordField
        ref={passwordInput}
        control={control}
        name="password"
        autoComplete="current-password"
        onSubmitEditing={submit}
      />
      <TextLink
        text={t('forgotPassword')}
        testID="email_sign_in_forgot_password_btn"
        onPress={() => navigation.navigate(Login.RESET_PASSWORD, {place, email: getValues('email').trim()})}
      />
      <BusyButton
        text={t('signIn')}
        isBusy={isInProgress}
        disabled={isInProgress}
        testID="email_sign_in_submit_btn"
        onPress={submit}
      />
    </SignInForm>
  );
}
