import {useNavigation} from '@react-navigation/native';
import {useForm} from 'react-hook-form';
import {useTranslation} from 'react-i18next';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {ELinkProviderType} from '#/core/constants/enumerations/ELinkProviderType';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {Login} from '#/navigation/Navigators';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';

import {BusyButton} from '../BusyButton';
import {showErrorAlert} from '../signIn/attempt';
import {announceSuccess} from '../signIn/leaveSignIn';
import {useSocialSignIn} from '../signIn/useSocialSignIn';
import {EmailField} from './EmailField';
import {SignInForm} from './SignInForm';

type Props = {route: {params?: LoginStackParams['EMAIL_VERIFY']}};

/** Finds out which way in an e-mail has, and leads there. */
export function SignInEmailVerifyScreen({route}: Props) {
  const {t} = useTranslation();
  const {fromOnboarding, place = 'Me Tab'} = route.params ?? {};
  const navigation = useNavigation();
  const signIn = useSocialSignIn(place, {fromOnboarding});
  const {control, handleSubmit, formState} = useForm({defaultValues: {email: ''}, mode: 'onTouched'});
  const logAnswer = useScreenQuestion(
    {place, id: 'Email check', type: 'Login'},
    {shown: {option: 'continue/close'}},
  );

  const providers = new Map([
    ['google.com', signIn.handleGoggleSignIn],
    ['facebook.com', signIn.handleFacebookSignIn],
    ['apple.com', signIn.handleAppleSignIn],
  ]);

  async function findWay({email: typed}: {email: string}) {
    const email = typed.trim();
    hapticFeedbackLight();
    logAnswer({option: 'continue', user_email: email});
    const answer = await signIn.handleCheckUserEmailExists(email);
    if (!answer || !navigation.isFocused()) return;
    const params = {place, email, ...(fromOnboarding && {fromOnboarding})};
    const askProvider = providers.get(answer.provider);
    if (!answer.isExists) navigation.navigate(Login.EMAIL_SIGN_UP, params);
    else if (answer.provider === 'password') navigation.navigate(Login.EMAIL_SIGN_IN, params);
    else if (askProvider)
      void askProvider(() => announceSuccess('signInSuccessful'), ELinkProviderType.EMAIL_VERIFY_SUCCESS);
    else {
      crashReporter.recordError(
        new Error('Invalid provider'),
        ErrorIds.SignInEmailVerifyScreenInvalidProvider,
      );
      showErrorAlert();
    }
  }

  function goBack() {
    logAnswer({option: 'close'});
    navigation.goBack();
  }
  const submit = () => void handleSubmit(findWay)();
  return (
    <SignInForm
      title={t('continueWithEmail')}
      text={t('emailCheckMessage')}
      testID="email_verify"
      onBack={goBack}
    >
      <EmailField control={control} name="email" returnKeyType="go" onSubmitEditing={submit} />
      <BusyButton
        text={t('continue')}
        isBusy={signIn.isInProgress}
        disabled={signIn.isInProgress || !formState.isValid}
        testID="email_verify_continue_btn"
        onPress={submit}
      />
    </SignInForm>
  );
}
