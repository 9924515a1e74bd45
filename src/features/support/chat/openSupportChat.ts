import i18next from 'i18next';

import {type ErrorId, ErrorIds} from '#/core/constants/ErrorIds';
import {getState} from '#/core/store/appStore';
import {appState} from '#/platform/appState/appState';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {supportChat} from '#/platform/services';
import {type ChatUserAttributes} from '#/platform/supportChat/SupportChat';
import {selectorIsIntercomInitialized} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {toast} from '#/ui/toasts/toast';

import {identifyLater, syncSupportChat} from './chatSession';

/** Tells whether the messenger opened. */
async function open(attributes: ChatUserAttributes, errorId: ErrorId) {
  try {
    await identifyLater();
    await supportChat.updateUser(attributes);
    await supportChat.present();
    return true;
  } catch (error) {
    crashReporter.recordError(error, errorId);
    return false;
  }
}

/** The issue stays with the viewer's record until the next one. */
const openWithIssue = (languageOverride: string, issue: string, errorId: ErrorId) =>
  open({languageOverride, customAttributes: {PQ: true, 'PQ Issue': issue}}, errorId);

export const openOneStarSupportChat = (language: string) =>
  openWithIssue(language, '1 star', ErrorIds.newRateOpenSupportChatFailed);

/** The issue is in English: the support's agents read it. */
export const openPqSupportChat = (language: string, issue: string) =>
  openWithIssue(language, issue, ErrorIds.pqFormOpenLiveChatFailed);

/** For every door to the chat. Says so when it can't be reached. */
export async function openSupportChat() {
  if (!selectorIsIntercomInitialized(getState())) await syncSupportChat();
  const languageOverride = selectorLanguage(getState());
  const isOpen =
    selectorIsIntercomInitialized(getState()) &&
    (await open({languageOverride}, ErrorIds.contactUsOpenSupportChatFailed));
  if (!isOpen) toast.show({type: 'error', text1: i18next.t('somethingWentWrongTryAgain')});
  return isOpen;
}

/** The messenger doesn't tell when it closes; but it covers the app, which comes to the front again. */
export function subscribeToSupportChatClosed(onClosed: () => void) {
  let wasCovered = appState.current() === 'background';
  const unsubscribe = appState.subscribe(state => {
    wasCovered ||= state === 'background';
    if (!wasCovered || state !== 'active') return;
    unsubscribe();
    onClosed();
  });
  return unsubscribe;
}
