import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {untilState} from '#/core/store/untilState';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {selectorUser} from '#/state/profile/userSelectors';

import {type AnalyticsEventName} from './AnalyticsEventNames';
import {AnalyticsModule} from './AnalyticsModule';

/** For what the app tells by itself at a start, when its viewer may still have to come. */
export async function logForViewer(name: AnalyticsEventName, parameters: EventParameters) {
  await untilState(state => selectorUser(state) !== null, ONE_MINUTE_IN_MS);
  AnalyticsModule.getInstance().logEvent(name, parameters);
}
