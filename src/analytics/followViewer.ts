import {getState, subscribe} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {messaging, tracing} from '#/platform/services';
import {selectorRemoveUserInProgress} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {AnalyticsModule} from './AnalyticsModule';
import {nameViewer} from './nameViewer';

/** Lets every sink know the viewer whom the store holds, before anybody else hears of them. */
export function followViewer() {
  let known: {userId?: string; email?: string | null} = {};
  function follow() {
    const state = getState();
    const {userId, email} = selectorUser(state) ?? {};
    if (userId === known.userId && email === known.email) return;
    // While an account is being left, events stay with it.
    if (!userId && selectorRemoveUserInProgress(state)) return;
    known = {userId, email};
    if (userId) nameViewer({userId, email});
    else forgetViewer();
  }
  follow();
  return subscribe(follow);
}

/** Without a network nobody may follow for hours, in whose name the messages would change. */
function forgetViewer() {
  messaging.clearIdentity();
  tracing.setUser(null);
  AnalyticsModule.getInstance().setUserId(undefined);
  crashReporter.setUserId('');
}
