/*
 * Runs the attribution start against an app store and local services, and checks both the state
 * and what analytics received. Events emitted before a launch are received once it listens; later
 * ones reach the running app. Routing is dispatched by hand where a test wants to see the
 * redirect.
 */
import {markDeferredNavConsumed} from '#/navigation/links/deferredNavLedger';
import {attributionEvents} from '#/platform/attribution/AttributionBridge';
import {attributionBridge} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsAppsflyerInit, selectorPendingPlayerRedirect} from '#/state/app/appSelectors';
import {
  selecterConversionData,
  selectorAppsFlyerUID,
  selectorIsOrganic,
  selectorMediaSource,
} from '#/state/profile/userSelectors';
import {setIsOrganic, setUser} from '#/state/profile/userSlice';

import {tryAppsflyerFetcher} from '../clickLookup/appsflyerFetcher';
import {handleAdditionalAttribution} from '../late/handleAdditionalAttribution';
import {routeConversionData} from '../routing/routeConversionData';
import {startNativeAttribution} from './startNativeAttribution';
import {isUdlDeferredMismatch, type UdlDeepLinkPayload} from './udlDeepLink';

const {analytics, attribution, http, links} = localServices;
const {CONVERSION_DATA_SUCCESS, CONVERSION_DATA_FAILURE, DEEP_LINK} = attributionEvents;

/**
 * Does nothing at first, so the clean-up can call it even when no test has launched yet.
 */
let stop = () => {};
function launch() {
  // The store comes first because startNativeAttribution may already dispatch before it returns.
  const {store} = createAppStore();
  stop = startNativeAttribution();
  return store;
}
const errors = () =>
  analytics.events().flatMap(({name, parameters}) => (name === 'attribution_error' ? [parameters] : []));

/**
 * A found link for the running app that names nothing; each test changes just what it is about.
 */
const link = (changes: Partial<UdlDeepLinkPayload>): UdlDeepLinkPayload => ({
  status: 'FOUND',
  isDeferred: false,
  afId: 'af',
  deepLinkValue: '',
  mediaSource: '',
  campaign: '',
  campaignId: '',
  clickEvent: {},
  ...changes,
});

afterEach(() => {
  // Listeners go first, so that resetting the services can't reach a launch that is over.
  stop();
  analytics.clear();
  localServices.reset();
});

test("a campaign's install leads to its series once, and describes the viewer at every start", () => {
  attribution.emit(CONVERSION_DATA_SUCCESS, {
    afId: 'af',
    data: {
      af_status: 'Non-organic',
      is_first_launch: 'true',
      media_source: 'ads',
      deep_link_value: 'data?series_id=one&custom_token=SECRET',
    },
  });
  const first = launch();
  const record = selecterConversionData(first.getState())!;
  expect(record).toMatchObject({series_id: 'one', isInstallConversion: true});
  expect(selectorIsAppsflyerInit(first.getState())).toBe(true);
  first.dispatch(routeConversionData(record));
  expect(selectorPendingPlayerRedirect(first.getState())).toMatchObject({videoId: 'one', deferred: true});
  expect(analytics.userProperties()).toMatchObject({app_media_source: 'ads', current_series_id: 'one'});
  // The whole set is searched, since the token could show up in a property of its own or inside
  // the data stored as text.
  expect(JSON.stringify(analytics.userProperties())).not.toContain('SECRET');
  stop();

  const second = launch();
  // Null instead of undefined shows that a record is there but no longer names the series, so the
  // second start leads nowhere.
  expect(selecterConversionData(second.getState())?.series_id).toBeNull();
  expect(selectorIsOrganic(second.getState())).toBe(false);
  expect(selectorMediaSource(second.getState())).toBe('ads');
});

test('whom a campaign brought after all is not called organic at the next start', () => {
  const {dispatch, getState} = launch();
  expect(selectorIsOrganic(getState())).toBe(true);
  // Plays the part of a later lookup that found a campaign.
  dispatch(setIsOrganic(false));
  // The launch has already stored a UID, so this isn't taken for a first start, and "Organic"
  // can't overrule the false flag.
  attribution.emit(CONVERSION_DATA_SUCCESS, {afId: 'af', data: {af_status: 'Organic'}});
  expect(selectorIsOrganic(getState())).toBe(false);
  expect(analytics.userProperties()).toMatchObject({app_af_status: 'Non-organic'});
});

test('without an answer on the install the app starts all the same', () => {
  attribution.emit(CONVERSION_DATA_FAILURE, '');
  expect(selectorIsAppsflyerInit(launch().getState())).toBe(true);
  expect(errors()).toEqual([{type: 'onInstallConversionFailure'}]);
  stop();
  // Broken JSON makes the handler's parsing throw; the start must finish after that too.
  attribution.emit(CONVERSION_DATA_SUCCESS, '{');
  expect(selectorIsAppsflyerInit(launch().getState())).toBe(true);
});

test('a viewer who opted out is not measured, and starts all the same', async () => {
  // The store is made by hand because the opt-out has to be in the state before
  // startNativeAttribution reads it; launch() would do both in one go.
  const {dispatch, getState} = createAppStore().store;
  dispatch(setUser({userId: 'ann', hasOptedOutOfSaleOrSharing: true}));
  attributionBridge.stop(true);
  stop = startNativeAttribution();
  expect(selectorIsAppsflyerInit(getState())).toBe(true);
  // Neither lookup may send a request for such a viewer, which the empty list of requests proves.
  await handleAdditionalAttribution();
  await tryAppsflyerFetcher();
  expect(http.requests()).toEqual([]);
  expect(selectorAppsFlyerUID(getState())).toBeFalsy();

  // Opting out stops the measuring but not the links: this one still fills the record.
  links.open('lumvexa://app?series_id=one');
  expect(selecterConversionData(getState())).toMatchObject({series_id: 'one'});
  // Once the bridge runs again the install's answer comes in, and with it the UID.
  attributionBridge.stop(false);
  expect(selectorAppsFlyerUID(getState())).toBeTruthy();
});

test('a link opens in the running app each time; one that names nothing pushes none out', () => {
  const store = launch();
  // The series counts as already opened, yet a link tapped in the running app must open it again.
  markDeferredNavConsumed('one', 'live');
  links.open('lumvexa://app?series_id=one&screen=NOWHERE');
  // The number passes as the text "5", but the link has no target, so the record for "one" has to
  // survive it. The broken text after it must not disturb that record either.
  attribution.emit(DEEP_LINK, link({clickEvent: {n: 5}}));
  attribution.emit(DEEP_LINK, '{');
  store.dispatch(routeConversionData(selecterConversionData(store.getState())!));
  expect(selectorPendingPlayerRedirect(store.getState())).toEqual({
    videoId: 'one',
    place: 'Deeplink',
    deferred: false,
    isFirst: true,
  });
});

test("a link to the creator's tab opens it, and is counted", () => {
  const store = launch();
  // "kelvoran" holds neither pairs nor a series path, so the screen comes from the creator's
  // rules.
  attribution.emit(DEEP_LINK, link({deepLinkValue: 'kelvoran', campaign: 'spring'}));
  expect(selecterConversionData(store.getState())).toMatchObject({screen: 'KELVORAN'});
  expect(analytics.events()).toContainEqual(
    expect.objectContaining({
      name: 'kelvoran_link_opened',
      parameters: expect.objectContaining({campaign: 'spring', is_new_install: true}),
    }),
  );
});

test('a deferred link is only compared with what the install told', () => {
  const store = launch();
  // Launching already brought an install answer without a link or media source. This link is held,
  // compared with that answer and found to differ, but not opened.
  attribution.emit(DEEP_LINK, link({isDeferred: true, deepLinkValue: 'data?series_id=one'}));
  // The error is logged, cut to 100 characters. The deferred link is already held, so this one
  // causes no second comparison.
  attribution.emit(DEEP_LINK, link({status: 'ERROR', error: 'x'.repeat(200)}));
  expect(selecterConversionData(store.getState())?.series_id).toBeUndefined();
  expect(errors()).toEqual([
    {
      type: 'udlDeferredMismatch',
      udl_status: 'FOUND',
      media_source: 'null',
      gcd_has_dlv: 'false',
      udl_has_dlv: 'true',
    },
    {type: 'onDeepLinkingError', error: 'x'.repeat(100)},
  ]);
});

// The resolved link may add parameters after "&" to what the install told, but not lack any. Both
// sides are decoded first. With a status other than "FOUND" the link counts as empty, which
// matches an install that told of none.
test.each([
  ['data?a=1', 'data?a=1&b=2', 'FOUND', false],
  ['data?a=1&b=2', 'data?a=1', 'FOUND', true],
  ['data?a=/', 'data%3Fa%3D%2F', 'FOUND', false],
  ['', 'data?a=1', 'NOT_FOUND', false],
  ['data?a=1', '', 'ERROR', true],
])('install %s, link %s %s: mismatch %p', (told, deepLinkValue, status, isMismatch) =>
  expect(isUdlDeferredMismatch(told, link({deepLinkValue, status}))).toBe(isMismatch),
);
