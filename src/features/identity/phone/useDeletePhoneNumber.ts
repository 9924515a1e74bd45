import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useQuestion} from '#/analytics/hooks/useQuestion';
import {EPHONE_CONSENT_PLACE} from '#/core/constants/enumerations/EPHONE_CONSENT_PLACE';
import {EPHONE_LIST_ITEM} from '#/core/constants/enumerations/EPHONE_LIST_ITEM';
import {EPHONE_QUESTION_ID} from '#/core/constants/enumerations/EPHONE_QUESTION_ID';
import {toPhoneMirror} from '#/core/records/PhoneState';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorMessagingConsents} from '#/state/profile/userSelectors';
import {type ModalHandle} from '#/ui/sheets/ModalHandle';

import {showToast} from '../showToast';
import {CONSENT_USER_PROPERTY, getConsentUpdates} from './messagingConsents';
import {deleteLinkedPhone} from './phoneRequests';
import {type CloseWithToast} from './useCloseWithToast';

const QUESTION = {
  id: EPHONE_QUESTION_ID.PHONE_REMOVAL_CONFIRMATION,
  type: EPHONE_QUESTION_ID.PHONE_REMOVAL_CONFIRMATION,
};

/** Removes the linked number once the viewer has confirmed it. */
export function useDeletePhoneNumber(closeWithToast: CloseWithToast, place: string) {
  const {t} = useTranslation();
  const dispatch = useAppDispatch();
  const consentsBefore = useAppSelector(selectorMessagingConsents);
  const [isDeleting, setIsDeleting] = useState(false);
  const modalRef = useRef<ModalHandle>(null);
  const question = useQuestion({place, ...QUESTION});
  const analytics = AnalyticsModule.getInstance();

  async function onConfirmDelete() {
    if (isDeleting) return;
    question.answer({option: 'Delete'});
    setIsDeleting(true);
    const end = await dispatch(deleteLinkedPhone());
    setIsDeleting(false);
    if (!deleteLinkedPhone.fulfilled.match(end)) {
      showToast('error', t('somethingWentWrongTryAgain'));
      return;
    }
    const {consents} = toPhoneMirror(end.payload);
    analytics.logEvent('phone_removed', {removal_source: 'change_number_screen'});
    for (const update of getConsentUpdates(consentsBefore, consents))
      analytics.logEvent('setting_updated', {...update, place: EPHONE_CONSENT_PLACE.PHONE_REMOVAL});
    analytics.setUserProperties({
      has_phone_number: false,
      [CONSENT_USER_PROPERTY.whatsapp]: consents.whatsapp,
      [CONSENT_USER_PROPERTY.sms]: consents.sms,
    });
    closeWithToast('numberWasDeleted');
  }

  return {
    modalRef,
    isDeleting,
    onDeletePress() {
      analytics.logEvent('settings_list_item_pressed', {place, item: EPHONE_LIST_ITEM.DELETE_PHONE_NUMBER});
      question.show({option: 'Delete / Cancel'});
      modalRef.current?.present();
    },
    onCancelDelete: () => question.answer({option: 'Cancel'}),
    onConfirmDelete,
  };
}
