import i18next from 'i18next';

import {AppConstants} from '#/core/constants/AppConstants';
import {getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {clipboard} from '#/platform/clipboard/clipboard';
import {links} from '#/platform/links/links';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {toast} from '#/ui/toasts/toast';

import {getFaqUri} from './helpLinks';

/** So that the viewer can write it down. */
const showContact = (contact: string) =>
  void showSystemAlert({title: i18next.t('somethingWentWrong'), message: contact});

export function writeToSupport() {
  const {SUPPORT_EMAIL} = AppConstants;
  const body = `User ID: ${selectorUser(getState())?.userId ?? ''}`;
  links
    .open(`mailto:${SUPPORT_EMAIL}?body=${encodeURIComponent(body)}`)
    .catch(() => showContact(SUPPORT_EMAIL));
}

export async function copyContact(contact: string) {
  try {
    await clipboard.write(contact);
    toast.show({type: 'success', text1: i18next.t('contactCopied'), visibilityTime: 2000});
  } catch {
    showContact(contact);
  }
}

export const openFaq = (onClosed: () => void) =>
  Navigation.navigate({
    routeName: Modal.WEB_VIEW_SCREEN,
    params: {
      uri: getFaqUri(selectorLanguage(getState())),
      title: i18next.t('contactSupportFaq'),
      callback: onClosed,
    },
  });
