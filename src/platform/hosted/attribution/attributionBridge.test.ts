import {DeviceEventEmitter, NativeModules} from 'react-native';

import {type AttributionBridge, attributionEvents} from '#/platform/attribution/AttributionBridge';
import {linksControls} from '#/platform/links/links';

const native = {
  initSdkWithPromise: jest.fn(async () => 'started'),
  logEventWithPromise: jest.fn(async () => 'logged'),
  stop: () => undefined,
  performOnAppAttribution: jest.fn(),
  getAppsFlyerUID: (listener: (error: unknown, id: string) => void) => listener(null, 'af-1'),
  addListener: () => undefined,
  removeListeners: () => undefined,
};
// The package's own half runs on a stand-in of its native one.
Object.assign(NativeModules, {RNAppsFlyer: native, PCAppsFlyer: native});
const {attributionBridge}: {attributionBridge: AttributionBridge} = jest.requireActual('./attributionBridge');

const told: [event: string, payload: unknown][] = [];
for (const event of Object.values(attributionEvents))
  attributionBridge.subscribe(event, payload => told.push([event, JSON.parse(payload)]));

const settle = () => new Promise(resolve => setTimeout(resolve));

async function emit(event: string, content: object) {
  DeviceEventEmitter.emit(event, JSON.stringify(content));
  await settle();
  return told.splice(0);
}

const LOADED = 'onInstallConversionDataLoaded';

test('the client starts only for viewers who let it; links of the app open for all', async () => {
  attributionBridge.stop(true);
  attributionBridge.notifyListenersReady();
  attributionBridge.logEvent('app_opened');
  linksControls.open('https://go.example/a');
  linksControls.open('lumvexa://series/a');
  await settle();
  expect(told.splice(0)).toMatchObject([
    [attributionEvents.DEEP_LINK, {status: 'FOUND', deepLinkValue: 'lumvexa://series/a'}],
  ]);
  for (const ask of [native.initSdkWithPromise, native.logEventWithPromise, native.performOnAppAttribution])
    expect(ask).not.toHaveBeenCalled();

  attributionBridge.stop(false);
  attributionBridge.stop(false);
  expect(native.initSdkWithPromise).toHaveBeenCalledTimes(1);
});

test('what the native half tells arrives in the app’s own words', async () => {
  attributionBridge.notifyListenersReady();
  const conversion = {type: LOADED, data: {af_status: 'Organic', is_first_launch: true, campaign: null}};
  const install = (isFirst: string) => [
    attributionEvents.CONVERSION_DATA_SUCCESS,
    {afId: 'af-1', data: {af_status: 'Organic', is_first_launch: isFirst}},
  ];
  expect(await emit(LOADED, conversion)).toEqual([install('true')]);
  expect(await emit(LOADED, {type: 'onAttributionFailure', data: 'no link'})).toEqual([
    [attributionEvents.APP_OPEN_ATTRIBUTION_FAILURE, {afId: 'af-1', error: 'no link'}],
  ]);

  const clickEvent = {deep_link_value: 'lumvexa://series/a', media_source: 'ads'};
  const link = {deepLinkStatus: 'FOUND', isDeferred: false, data: clickEvent};
  expect(await emit('onDeepLinking', link)).toMatchObject([
    [attributionEvents.DEEP_LINK, {status: 'FOUND', deepLinkValue: 'lumvexa://series/a', clickEvent}],
  ]);
  linksControls.open('https://go.example/a?c=x|ü%20y');
  expect(native.performOnAppAttribution.mock.lastCall?.[0]).toBe('https://go.example/a?c=x%7C%C3%BC%20y');
  const nothing = {deepLinkStatus: 'NOT_FOUND', isDeferred: false, data: 'deep link not found'};
  expect(await emit('onDeepLinking', nothing)).toMatchObject([
    [attributionEvents.DEEP_LINK, {status: 'NOT_FOUND', deepLinkValue: '', clickEvent: {}}],
  ]);

  // What the SDK finds out about the app's own addresses is known already.
  const own = 'lumvexa://app?series_id=a&campaign=spring';
  linksControls.open(own);
  expect(await emit('onDeepLinking', {...link, data: {link: own}})).toMatchObject([
    [
      attributionEvents.DEEP_LINK,
      {status: 'FOUND', deepLinkValue: own, campaign: 'spring', clickEvent: {series_id: 'a'}},
    ],
  ]);
  expect(native.performOnAppAttribution).toHaveBeenCalledTimes(1);

  // The app has started anew; the SDK hasn't.
  attributionBridge.notifyListenersReady();
  await settle();
  expect(told).toEqual([install('false')]);
  expect(native.initSdkWithPromise).toHaveBeenCalledTimes(1);
});
