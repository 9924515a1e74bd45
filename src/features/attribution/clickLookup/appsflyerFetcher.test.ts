import {createAppStore} from '#/shell/store/createAppStore';
import {selecterConversionData} from '#/state/profile/userSelectors';
import {setConversionData, setSessionCounter} from '#/state/profile/userSlice';

import {
  hasAppsflyerFetcherAttributed,
  rearmAppsflyerFetcherAfterBackground,
  tryAppsflyerFetcher,
} from './appsflyerFetcher';
import {buildDls2sPayloadSignature, flattenDls2sClickEvent, parseDls2sClickTimestampMs} from './clickEvent';

const {analytics, campaigns, crashReports, http} = localServices;
const lookups = () => http.requests().filter(({path}) => path === 'appsflyerFetcher');
const click = {
  media_source: 'ads',
  timestamp: '2026-05-01T10:00:00',
  custom_params: {deep_link_value: 'lumvexa://series/abc?custom_token=SECRET', link: 'x?custom_token=SECRET'},
};

function launch(sessionCounter = 2) {
  rearmAppsflyerFetcherAfterBackground(15_000);
  const {store} = createAppStore();
  store.dispatch(setSessionCounter(sessionCounter));
  return store;
}

afterEach(() => {
  analytics.clear();
  crashReports.clear();
  localServices.reset();
  http.reset();
});

test('a click is looked up once a launch; it leads to its series and describes the viewer once', async () => {
  const store = launch();
  campaigns.findClick(click);
  await Promise.all([tryAppsflyerFetcher(), tryAppsflyerFetcher()]);
  expect(lookups()).toHaveLength(1);
  expect(hasAppsflyerFetcherAttributed()).toBe(true);
  expect(selecterConversionData(store.getState())).toEqual({
    deepLinkSeriesKey: 'abc',
    isFetcherFallback: true,
    clickTimestamp: Date.UTC(2026, 4, 1, 10),
  });
  expect(analytics.userProperties()).toMatchObject({app_media_source: 'ads', is_late_attributed: 'true'});

  store.dispatch(setConversionData(null));
  expect(rearmAppsflyerFetcherAfterBackground(14_999)).toBe(false);
  expect(rearmAppsflyerFetcherAfterBackground(15_000)).toBe(true);
  await tryAppsflyerFetcher();
  expect(lookups()).toHaveLength(2);
  expect(selecterConversionData(store.getState())).toBeNull();
  const kept = [analytics.userProperties(), analytics.events(), store.getState()];
  expect(JSON.stringify(kept)).not.toContain('SECRET');
});

test.each([
  ['an install that names nothing', {isInstallConversion: true, lang: 'de'}, true],
  ['an earlier click', {isFetcherFallback: true, deepLinkSeriesKey: 'old'}, true],
  ["an install's campaign", {isInstallConversion: true, utmCampaign: 'summer'}, false],
  ['a link', {series_id: 'one'}, false],
])('a click that comes late, after %s', async (_, pending, isTaken) => {
  const store = launch();
  campaigns.findClick(click);
  http.hold('appsflyerFetcher');
  const lookup = tryAppsflyerFetcher();
  store.dispatch(setConversionData(pending));
  http.release('appsflyerFetcher');
  await lookup;
  const record = selecterConversionData(store.getState());
  expect(record).toMatchObject(isTaken ? {...pending, deepLinkSeriesKey: 'abc'} : pending);
});

test.each([
  ['offline', []],
  [500, ['useAppsflyerFetcherFailed']],
] as const)('a lookup that fails (%s) harms nobody', async (outcome, errors) => {
  launch();
  http.fail('appsflyerFetcher', outcome);
  await tryAppsflyerFetcher();
  expect(analytics.events()).toMatchObject([
    {name: 'attribution_error', parameters: {type: 'appsflyer_fetcher'}},
  ]);
  expect(crashReports.errors().map(({id}) => id)).toEqual(errors);
});

test('what a click says', () => {
  const flat = flattenDls2sClickEvent({
    b: 1,
    a: null,
    timestamp: 't',
    custom_params: {b: 2, c: {d: 1}, e: ''},
  });
  expect(flat).toEqual({b: '1', c: '{"d":1}', timestamp: 't'});
  expect(buildDls2sPayloadSignature(flat)).toBe('b=1&c={"d":1}');
  expect(buildDls2sPayloadSignature({deep_link_value: 'x', timestamp: 't', b: '1'})).toBe('x&timestamp=t');
  const noon = Date.UTC(2026, 4, 1, 12);
  expect(parseDls2sClickTimestampMs('2026-05-01T14:00:00+02:00')).toBe(noon);
  expect(parseDls2sClickTimestampMs('2026-05-01T12:00:00')).toBe(noon);
  expect(parseDls2sClickTimestampMs('yesterday')).toBeUndefined();
});
