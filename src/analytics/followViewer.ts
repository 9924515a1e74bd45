import {getState, subscribe} from '#/core/store/appStore';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorUser} from '#/state/profile/userSelectors';

import {AnalyticsModule} from './AnalyticsModule';

/** Lets every sink know whose events and errors follow, before anybody else hears of the viewer. */
export function followViewer() {
  let known: string | undefined;
  function follow() {
    const userId = selectorUser(getState())?.userId;
    if (userId === known) return;
    known = userId;
    if (!userId) return;
    AnalyticsModule.getInstance().setUserId(userId);
    crashReporter.setUserId(userId);
  }
  follow();
  return subscribe(follow);
}
