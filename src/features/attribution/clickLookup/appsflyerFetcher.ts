import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {HttpFailure} from '#/platform/http/httpClient';

import {readLaunchClick} from '../native/launchAttribution';
import {findClick} from './findClick';
import {takeClick} from './takeClick';

const LONG_ABSENCE_MS = 15 * ONE_SECOND_IN_MS;

// They belong to the process, not to the app's tree: a lookup serves one launch.
let run: Promise<void> | undefined;
let isRunning = false;
let isAttributed = false;

/** Looks once a launch whether a tapped link or advertisement belongs to this device. Never fails. */
export const tryAppsflyerFetcher = () => (run ??= runAppsflyerFetcher());

/** Whether a click was found in this launch that counted for the first time. */
export const hasAppsflyerFetcherAttributed = () => isAttributed;

/** After a long absence the viewer may come back by another link. Tells whether the lookup may run again. */
export function rearmAppsflyerFetcherAfterBackground(absenceMs: number) {
  if (absenceMs < LONG_ABSENCE_MS || !run || isRunning) return false;
  run = undefined;
  return true;
}

async function runAppsflyerFetcher() {
  const analytics = AnalyticsModule.getInstance();
  isRunning = true;
  try {
    const {found, click_event: click} = readLaunchClick() ?? (await findClick());
    analytics.setUserProperty('af_fetcher_found', String(found === true));
    if (found === true && click)
      takeClick(click, () => {
        isAttributed = true;
      });
  } catch (error) {
    analytics.logEvent('attribution_error', {type: 'appsflyer_fetcher'});
    if (!(error instanceof HttpFailure)) crashReporter.recordError(error, ErrorIds.useAppsflyerFetcherFailed);
  } finally {
    isRunning = false;
  }
}
