import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {SignedInPicture} from '#/assets/pictures/SignedInPicture';
import {useAppDispatch} from '#/core/store/hooks';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {setSignInSuccessModalVisible} from '#/state/app/appSlice';
import {setIsEmailConfirmationModalShown} from '#/state/profile/userSlice';
import {Button} from '#/ui/controls/Button';

import {PictureSheet} from './PictureSheet';
import {type SheetHandle} from './SheetHandle';

/** Translated; without them the sheet speaks of a login. */
type Texts = {title?: string; description?: string};
export type SignInSuccessHandle = {onOpen: (texts?: Texts) => void; onClose: () => void};

/** Confirms a login or a new account, then hands over to the question for e-mails. */
export function NewSignInSuccessModal({ref}: {ref: Ref<SignInSuccessHandle>}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const sheet = useRef<SheetHandle>(null);
  const [{title, description}, setTexts] = useState<Texts>({});

  useImperativeHandle(ref, () => ({
    onOpen(texts = {}) {
      setTexts(texts);
      dispatch(setIsEmailConfirmationModalShown(false));
      dispatch(setSignInSuccessModalVisible(true));
      sheet.current?.onOpen();
    },
    onClose: () => sheet.current?.onClose(),
  }));

  function handOver() {
    dispatch(setSignInSuccessModalVisible(false));
    const type = title === t('signUpSuccessful') ? 'signUp' : 'signIn';
    deviceEvents.emit('emailConfirmationModalOpen', {type});
  }
  return (
    <PictureSheet
      ref={sheet}
      picture={SignedInPicture}
      title={title || t('loginSuccessful')}
      text={description || t('loginSuccessfulDesc')}
      testID="sign_in_success"
      onClosed={handOver}
    >
      <Button
        text={t('continue')}
        testID="sign_in_success_continue_btn"
        onPress={() => sheet.current?.onClose()}
      />
    </PictureSheet>
  );
}
