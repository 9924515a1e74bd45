import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {getState} from '#/core/store/appStore';
import {messaging} from '#/platform/services';
import {selectorIsCustomerIOIdentified} from '#/state/app/appSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/** An answer that the messaging service doesn't have yet, by the id of the user who gave it. */
const keyOf = (userId: string) => `marketingConsent_${userId}` as const;

/** Sends the viewer's answer, if one waits, once the service knows the viewer. */
export function sendMarketingConsent() {
  const userId = selectorUser(getState())?.userId;
  if (!userId || !selectorIsCustomerIOIdentified(getState()) || !LocalStorage.contains(keyOf(userId))) return;
  const consents = LocalStorage.getBoolean(keyOf(userId));
  messaging.setProfileAttributes({[ECUSTOMER_IO_USER_ATTRIBUTES.MARKETING_CONSENT]: consents});
  LocalStorage.removeItemFromStorage(keyOf(userId));
}

export function answerMarketingConsent(consents: boolean) {
  const userId = selectorUser(getState())?.userId;
  if (!userId) return;
  LocalStorage.saveToStorage(keyOf(userId), consents);
  sendMarketingConsent();
}
