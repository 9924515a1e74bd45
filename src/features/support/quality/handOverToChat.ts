import {EPqIssue} from '#/analytics/remoteConfig/PqFormData';
import {dispatch, getState} from '#/core/store/appStore';
import {clock} from '#/platform/clock/clock';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {openPqSupportChat, subscribeToSupportChatClosed} from '../chat/openSupportChat';
import {updatePqSupportState} from './pqSupportState';

const OPENING_DELAY_MS = 300;

/** The support's agents read English, whatever the viewer's language. */
const ISSUE_TEXTS: Readonly<Record<EPqIssue, string>> = {
  [EPqIssue.NoIssues]: 'No issues',
  [EPqIssue.PoorSupport]: 'Poor customer support',
  [EPqIssue.NotAsAdvertised]: 'The product/content was not as described',
  [EPqIssue.LowQuality]: 'Low quality product or service',
  [EPqIssue.PrivacyConcerns]: 'Privacy or safety concerns',
  [EPqIssue.DifferentIssue]: 'I experienced a different issue',
};

/** Leads to the support chat. `onBack` is called once: when the viewer returns from it, or at once if it fails. */
export function handOverToChat(issue: EPqIssue | undefined, onBack: () => void) {
  const userId = selectorUser(getState())?.userId;
  if (userId) void dispatch(updatePqSupportState({userId, state: {chatOpenedAt: clock.now()}}));
  clock.after(OPENING_DELAY_MS, async () => {
    const stopWaiting = subscribeToSupportChatClosed(onBack);
    const issueText = issue ? ISSUE_TEXTS[issue] : 'not specified';
    if (await openPqSupportChat(selectorLanguage(getState()), issueText)) return;
    stopWaiting();
    onBack();
  });
}
