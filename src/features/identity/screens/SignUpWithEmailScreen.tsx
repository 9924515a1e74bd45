import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';
import {type TextInput} from 'react-native';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {clock} from '#/platform/clock/clock';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';

import {BusyButton} from '../BusyButton';
import {UserWithemailExistModal} from '../sheets/UserWithemailExistModal';
import {announceSuccess} from '../signIn/leaveSignIn';
import {useSocialSignIn} from '../signIn/useSocialSignIn';
import {EmailField} from './EmailField';
import {PasswordField} from './PasswordField';
import {PolicyLinks} from './PolicyLinks';
import {SignInForm} from './SignInForm';

type Props = {route: {params?: LoginStackParams['EMAIL_SIGN_UP']}};

export function SignUpWithEmailScreen({route}: Props) {
  const {t} = useTranslation();
  const {fromOnboarding, email = '', place = 'Me Tab'} = route.params ?? {};
  const navigation = useNavigation();
  const {handleSignUpWithEmail, isInProgress} = useSocialSignIn(place, {fromOnboarding});
  const passwordInput = useRef<TextInput>(null);
  const existsSheet = useRef<ModalHandle>(null);
  const {control, handleSubmit} = useForm({defaultValues: {email, password: ''}, mode: 'onTouched'});
  const logAnswer = useScreenQuestion(
    {place, id: 'Sign Up', type: 'Sign Up'},
    {shown: {option: 'Create Account/close'}},
  );

  async function createAccount(typed: {email: string; password: string}) {
    const address = typed.email.trim();
    const createdAt = clock.now();
    logAnswer({option: 'Create Account', user_email: address, account_create_time: String(createdAt)});
    softKeyboard.dismiss();
    const outcome = await handleSignUpWithEmail(address, typed.password, createdAt, () =>
      announceSuccess('signUpSuccessful'),
    );
    if (outcome.kind === 'refused') existsSheet.current?.present();
  }

  function goBack() {
    logAnswer({option: 'close'});
    navigation.goBack();
  }
  const submit = () => void handleSubmit(createAccount)();
  return (
    <ScreenWithSheets sheets={<UserWithemailExistModal ref={existsSheet} place={place} />}>
      <SignInForm title={t('createAccount')} text={t('signUpMessage')} testID="email_sign_up" onBack={goBack}>
        <EmailField control={control} name="email" onSubmitEditing={() => passwordInput.current?.focus()} />
        <PasswordField
          ref={passwordInput}
          control={control}
          name="password"
          autoComplete="new-password"
          onSubmitEditing={submit}
        />
        <BusyButton
          text={t('createAccount')}
          isBusy={isInProgress}
          disabled={isInProgress}
          testID="email_sign_up_submit_btn"
          onPress={submit}
        />
        <PolicyLinks />
      </SignInForm>
    </ScreenWithSheets>
  );
}
