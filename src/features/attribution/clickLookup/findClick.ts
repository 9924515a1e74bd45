import {AppConstants} from '#/core/constants/AppConstants';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {getDeviceLocaleTag} from '#/core/languages/deviceLanguage';
import {getState} from '#/core/store/appStore';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {
  selectorAppsFlyerUID,
  selectorHasOptedOutOfSaleOrSharing,
  selectorSessionCounter,
} from '#/state/profile/userSelectors';

import {postAttributionRequest} from '../postAttributionRequest';
import {type Dls2sClickEvent} from './clickEvent';

export type Dls2sResponse = {found?: boolean; click_event?: Dls2sClickEvent | null};

const TIMEOUT_MS = 15 * ONE_SECOND_IN_MS;

/** Undefined where the viewer keeps it to themselves. */
async function getAdvertisingId() {
  const value = await deviceFacts.advertisingId().catch(() => undefined);
  return value ? {type: 'unhashed', value} : undefined;
}

/**
 * Asks the service whether an advertisement or a link was tapped on this device. It learns nothing of viewers who
 * opted out.
 */
export async function findClick(): Promise<Dls2sResponse> {
  const state = getState();
  if (selectorHasOptedOutOfSaleOrSharing(state)) return {};
  const gaid = await getAdvertisingId();
  const appsflyerId = selectorAppsFlyerUID(state);
  const device = {
    app_id: 'com.tornivelas',
    is_first: selectorSessionCounter(state) <= 1,
    lang: getDeviceLocaleTag(),
    os: deviceFacts.osVersion,
    platform: 'android',
    type: deviceFacts.model,
    ...(gaid && {gaid}),
    ...(appsflyerId && {request_id: appsflyerId}),
  };
  return postAttributionRequest<Dls2sResponse>(AppConstants.APPSFLYER_FETCHER_ENDPOINT, device, TIMEOUT_MS);
}
