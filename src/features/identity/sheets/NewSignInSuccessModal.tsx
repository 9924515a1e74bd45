import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {SignedInPicture} from '#/assets/pictures/SignedInPicture';
import {useAppDispatch} from '#/core/store/hooks';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {setSignInSuccessModalVisible} from '#/state/app/appSlice';
import {setIsEmailConfirmationModalShown} from '#/state/profile/userSlice';
import {Button} from '#/ui/controls/Button';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {areBelongingsMissing} from '../moves/moveBelongings';
import {PictureSheet} from './PictureSheet';

const TEXTS = {
  signIn: {title: 'loginSuccessful', text: 'loginSuccessfulDesc'},
  signUp: {title: 'signUpSuccessful', text: 'signUpSuccessfulMessage'},
} as const;
export type SignInType = keyof typeof TEXTS;
export type SignInSuccessHandle = {present: (type: SignInType) => void};

/** Confirms a login or a new account, then hands over to the question for e-mails. */
export function NewSignInSuccessModal({ref}: {ref: Ref<SignInSuccessHandle>}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const sheet = useRef<ModalHandle>(null);
  const [type, setType] = useState<SignInType>('signIn');
  const [isMoving, setIsMoving] = useState(false);
  const {title, text} = TEXTS[type];

  useImperativeHandle(ref, () => ({
    present(wanted) {
      setType(wanted);
      setIsMoving(areBelongingsMissing());
      dispatch(setIsEmailConfirmationModalShown(false));
      dispatch(setSignInSuccessModalVisible(true));
      sheet.current?.present();
    },
  }));

  function handOver() {
    dispatch(setSignInSuccessModalVisible(false));
    deviceEvents.emit('emailConfirmationModalOpen', {type});
  }
  return (
    <PictureSheet
      ref={sheet}
      picture={SignedInPicture}
      title={t(title)}
      text={t(isMoving ? 'loginSuccessfulSoonDesc' : text)}
      testID="sign_in_success"
      onDismiss={handOver}
    >
      <Button
        text={t('continue')}
        testID="sign_in_success_continue_btn"
        onPress={() => sheet.current?.dismiss()}
      />
    </PictureSheet>
  );
}
