import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {useForm, useWatch} from 'react-hook-form';
import {useTranslation} from 'react-i18next';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {AuthError} from '#/platform/auth/AuthService';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {authService} from '#/platform/services';
import {LOCAL_SERVICES_ORIGIN, setting} from '#/platform/settings/settings';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';
import {ScreenWithSheets} from '#/ui/sheets/ScreenWithSheets';

import {BusyButton} from '../BusyButton';
import {CheckInboxModal} from '../sheets/CheckInboxModal';
import {EmailField} from './EmailField';
import {SignInForm} from './SignInForm';

type Props = {route: {params?: LoginStackParams['RESET_PASSWORD']}};

/** Where the service's page leads once the password is changed. */
const RESET_MAIL = {
  handleCodeInApp: false,
  url: setting('PASSWORD_RESET_CONTINUE_URL', `${LOCAL_SERVICES_ORIGIN}/open`),
} as const;

export function ResetPasswordScreen({route}: Props) {
  const {t} = useTranslation();
  const {place = 'Me Tab', email: givenEmail = ''} = route.params ?? {};
  const navigation = useNavigation();
  const inbox = useRef<ModalHandle>(null);
  const [isSending, setIsSending] = useState(false);
  /** What the service has refused. */
  const [refusedEmail, setRefusedEmail] = useState<string>();
  const {control, formState} = useForm({defaultValues: {email: givenEmail}, mode: 'all'});
  const email = useWatch({control, name: 'email'}).trim();
  const isDisabled = !email || !formState.isValid || email === refusedEmail || isSending;
  const logAnswer = useScreenQuestion(
    {place, id: 'Reset password', type: 'Reset password'},
    {shown: {option: 'email/close'}},
  );

  async function send() {
    if (isDisabled) return;
    softKeyboard.dismiss();
    setIsSending(true);
    try {
      await authService.sendPasswordResetEmail(email, RESET_MAIL);
      inbox.current?.present();
      logAnswer({option: 'success', user_email: email});
    } catch (error) {
      logAnswer({option: 'failed', user_email: email});
      const isInvalid = error instanceof AuthError && error.code === 'auth/invalid-email';
      if (isInvalid) setRefusedEmail(email);
      void showSystemAlert({
        title: t('error'),
        message: t(isInvalid ? 'invalidEmail' : 'somethingWentWrong'),
      });
    }
    setIsSending(false);
  }

  function goBack() {
    logAnswer({option: 'close'});
    softKeyboard.dismiss();
    navigation.goBack();
  }
  return (
    <ScreenWithSheets sheets={<CheckInboxModal ref={inbox} onClosing={() => navigation.goBack()} />}>
      <SignInForm
        title={t('forgotPassword')}
        subtitle={t('resetPasswordMessage3')}
        text={t('resetPasswordMessage2')}
        testID="reset_password"
        onBack={goBack}
      >
        <EmailField control={control} name="email" onSubmitEditing={() => void send()} />
        <BusyButton
          text={t('send')}
          isBusy={isSending}
          disabled={isDisabled}
          testID="reset_password_send_btn"
          onPress={() => void send()}
        />
      </SignInForm>
    </ScreenWithSheets>
  );
}
