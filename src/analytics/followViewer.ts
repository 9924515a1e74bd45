import {getState, subscribe} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {messaging, tracing} from '#/platform/services';
import {selectorRemoveUserInProgress} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {AnalyticsModule} from './AnalyticsModule';

/** Lets every sink know whose events and errors follow, before anybody else hears of the viewer. */
export function followViewer() {
  let known: string | undefined;
  function follow() {
    const state = getState();
    const userId = selectorUser(state)?.userId;
    // While an account is being left, events stay with it.
    if (userId === known || (!userId && selectorRemoveUserInProgress(state))) return;
    // Without a network nobody may follow for hours, in whose name the messages would change.
    if (!userId) {
      messaging.clearIdentity();
      tracing.setUser(null);
    }
    known = userId;
    AnalyticsModule.getInstance().setUserId(userId);
    crashReporter.setUserId(userId ?? '');
  }
  follow();
  return subscribe(follow);
}
