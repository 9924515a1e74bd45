import {useNavigation} from '@react-navigation/native';
import {useRef} from 'react';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {EPHONE_QUESTION_ID} from '#/core/constants/enumerations/EPHONE_QUESTION_ID';
import {type MessagingConsents} from '#/core/records/PhoneState';
import {useAppDispatch} from '#/core/store/hooks';
import {openModal} from '#/state/app/modalsSlice';
import {setPhoneState} from '#/state/profile/userSlice';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {EPhoneStep} from './EPhoneStep';
import {type CloseWithToast} from './useCloseWithToast';

const PLACE = 'post_verify_modal';
const QUESTION = {
  place: PLACE,
  id: EPHONE_QUESTION_ID.WHATSAPP_MARKETING_CONSENT,
  type: EPHONE_QUESTION_ID.WHATSAPP_MARKETING_CONSENT,
};

type Options = {
  consents: MessagingConsents;
  setStep: (step: EPhoneStep) => void;
  closeWithToast: CloseWithToast;
};

/** What follows an accepted code: the way out, or first an offer to get messages. */
export function useAddPhoneFlow({consents, setStep, closeWithToast}: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const verifiedModalRef = useRef<ModalHandle>(null);
  const question = useQuestion(QUESTION);
  const answer = useRef<'Subscribe' | 'Maybe_later'>(undefined);

  function give(given: 'Subscribe' | 'Maybe_later') {
    answer.current = given;
    verifiedModalRef.current?.dismiss();
  }

  return {
    verifiedModalRef,
    completeVerification() {
      dispatch(setPhoneState({hasPhoneNumber: true, consents}));
      setStep(EPhoneStep.Verified);
      if (consents.whatsapp) return closeWithToast('youAreVerified');
      answer.current = undefined;
      verifiedModalRef.current?.present();
      question.show({option: 'Subscribe / Maybe_later / Close'});
    },
    onSubscribePress: () => give('Subscribe'),
    onLaterPress: () => give('Maybe_later'),
    onModalDismiss() {
      question.answer({option: answer.current ?? 'Close'});
      navigation.goBack();
      if (answer.current === 'Subscribe')
        dispatch(openModal({name: EGlobalModals.WhatsAppMarketingConsentModal, data: {place: PLACE}}));
    },
  };
}
