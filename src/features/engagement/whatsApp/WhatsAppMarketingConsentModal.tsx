import {useRef} from 'react';
import {useTranslation} from 'react-i18next';

import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EPHONE_CONSENT_PLACE} from '#/core/constants/enumerations/EPHONE_CONSENT_PLACE';
import {EPHONE_QUESTION_ID} from '#/core/constants/enumerations/EPHONE_QUESTION_ID';
import {useAppDispatch} from '#/core/store/hooks';
import {updateMessagingConsent} from '#/features/identity/phone/phoneRequests';
import {PromptSheet} from '#/navigation/modals/PromptSheet';
import {type ModalComponentProps} from '#/navigation/modals/RegisteredModal';
import {useSheetHandle} from '#/navigation/modals/useSheetHandle';
import {toast} from '#/ui/toasts/toast';

import {WhatsAppConsentSheetContent} from './WhatsAppConsentSheetContent';

const ID = EPHONE_QUESTION_ID.WHATSAPP_MARKETING_CONSENT;
const CONSENT = {key: 'whatsapp', value: true, place: EPHONE_CONSENT_PLACE.WHATSAPP_OPTIN_MODAL} as const;

/** Asks who has just verified a phone number for their consent to marketing by WhatsApp. */
export function WhatsAppMarketingConsentModal({
  ref,
  onDismissCb,
  place,
}: ModalComponentProps & {place?: string}) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const {sheet, close} = useSheetHandle(ref);
  const hasContinued = useRef(false);
  const question = useQuestion({place, id: ID, type: ID});

  function handleContinue() {
    hasContinued.current = true;
    question.answer({option: 'Continue'});
    close();
  }
  async function settle() {
    onDismissCb();
    if (!hasContinued.current) return question.leave({option: 'Close'});
    hasContinued.current = false;
    const end = await dispatch(updateMessagingConsent(CONSENT));
    if (updateMessagingConsent.rejected.match(end))
      toast.show({type: 'error', text1: t('somethingWentWrongTryAgain'), visibilityTime: 2000});
  }
  return (
    <PromptSheet
      ref={sheet}
      title={t('linkWhatsApp')}
      testID="whatsapp_consent_modal"
      onShown={() => question.show({option: 'Continue / Close'})}
      onDismiss={settle}
    >
      <WhatsAppConsentSheetContent
        description={t('marketingMessagesConsent', {0: 'WhatsApp'})}
        onContinue={handleContinue}
        onClose={close}
      />
    </PromptSheet>
  );
}
