import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type ConversionData} from '#/core/records/ConversionData';
import {dispatch, getState} from '#/core/store/appStore';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {untilState} from '#/core/store/untilState';
import {AppLink} from '#/platform/attribution/appLink';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorIsAppsflyerInit, selectorIsATTRequested} from '#/state/app/appSelectors';
import {selecterConversionData, selectorOnboardingFinished} from '#/state/profile/userSelectors';
import {setConversionData} from '#/state/profile/userSlice';

import {leaveToOnboarding} from '../routing/leaveToOnboarding';
import {getDeferredLinkSeriesKey} from './deferredLinkTarget';
import {fetchDeferredLinkWithRetries} from './fetchDeferredLinkWithRetries';

const HANDLED_KEY = 'facebookDeferredLinkHandled';
const PERMISSIONS_WAIT_MS = 60 * ONE_SECOND_IN_MS;
const ATTRIBUTION_WAIT_MS = 30 * ONE_SECOND_IN_MS;
const FETCH = {budgetMs: 10 * ONE_SECOND_IN_MS, maxAttempts: 3, retryDelayMs: 1.5 * ONE_SECOND_IN_MS};

/** Asks once an install whether an advertisement's link led to it, and has its series opened. Never fails. */
export async function runFacebookDeferredLink() {
  if (LocalStorage.getBoolean(HANDLED_KEY)) return;
  if (!selectorOnboardingFinished(getState())) await untilState(selectorIsATTRequested, PERMISSIONS_WAIT_MS);
  LocalStorage.saveToStorage(HANDLED_KEY, true);
  if (selectorOnboardingFinished(getState())) return;
  try {
    const link = await fetchDeferredLinkWithRetries({...FETCH, fetchLink: AppLink.fetchDeferredAppLink});
    const deepLinkSeriesKey = getDeferredLinkSeriesKey(link ?? '');
    if (!deepLinkSeriesKey) return;
    await untilState(selectorIsAppsflyerInit, ATTRIBUTION_WAIT_MS);
    const state = getState();
    const pending = selecterConversionData(state);
    if (selectorOnboardingFinished(state) || !canJoin(pending)) return;
    dispatch(leaveToOnboarding({deepLinkSeriesKey}));
    dispatch(setConversionData({...pending, deepLinkSeriesKey, isFacebookDeferredLink: true}));
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.facebookDeferredLinkFetchFailed);
  }
}

/** An install's record without a target keeps its campaign. Any other link goes first. */
const canJoin = (pending: ConversionData | null) =>
  !pending ||
  (pending.isInstallConversion &&
    !pending.isClipboardFallback &&
    !pending.isFetcherFallback &&
    !(
      pending.deepLinkSeriesKey ||
      pending.series_id ||
      pending.screen ||
      pending.custom_token ||
      pending.email
    ));
