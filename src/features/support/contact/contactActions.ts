import i18next from 'i18next';

import {AppConstants} from '#/core/constants/AppConstants';
import {getState} from '#/core/store/appStore';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {showSystemAlert} from '#/platform/alert/systemAlert';
import {links} from '#/platform/links/links';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';
import {copyText} from '#/ui/toasts/copyText';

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

export const copyContact = (contact: string) =>
  void copyText(contact, 'contactCopied', {onRefused: () => showContact(contact)});

export const openFaq = (onClosed: () => void) =>
  Navigation.navigate({
    routeName: Modal.WEB_VIEW_SCREEN,
    params: {
      uri: getFaqUri(selectorLanguage(getState())),
      title: i18next.t('contactSupportFaq'),
      callback: onClosed,
    },
  });
