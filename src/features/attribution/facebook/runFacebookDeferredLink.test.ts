import {type ConversionData} from '#/core/records/ConversionData';
import {createAppStore} from '#/shell/store/createAppStore';
import {setAppsflyerInit, setIsATTRequested} from '#/state/app/appSlice';
import {selecterConversionData} from '#/state/profile/userSelectors';
import {setConversionData, setOnboardingFinished} from '#/state/profile/userSlice';

import {getDeferredLinkSeriesKey} from './deferredLinkTarget';
import {fetchDeferredLinkWithRetries} from './fetchDeferredLinkWithRetries';
import {runFacebookDeferredLink} from './runFacebookDeferredLink';

const {appLink, clock} = localServices;
const link = 'lumvexa://series/abc';
const encode = (text: string, times: number): string =>
  times ? encodeURIComponent(encode(text, times - 1)) : text;

afterEach(() => localServices.reset());

test.each([
  [link, 'abc'],
  [encode(link, 2), 'abc'],
  [encode(link, 4), undefined],
  [`https://ad.example/?al_applink_data=${encode(JSON.stringify({target_url: link}), 1)}`, 'abc'],
  [`https://ad.example/?link=lumvexa://open&deeplink=${encode(link, 1)}`, 'abc'],
  ['lumvexa://open?deep_link_value=word', 'word'],
  ['https://evil.example/series/abc', undefined],
  ['', undefined],
])('the series of %s', (url, key) => expect(getDeferredLinkSeriesKey(url)).toBe(key));

test.each<[string, ConversionData | null, boolean]>([
  ['nothing else', null, true],
  ["the install's campaign", {isInstallConversion: true, utmCampaign: 'summer'}, true],
  ['another link', {isClipboardFallback: true, deepLinkSeriesKey: 'xyz'}, false],
  ['a link that was followed', {series_id: null}, false],
])('an advertisement counts once, beside %s', async (_, pending, isTaken) => {
  const {store} = createAppStore();
  appLink.defer(link, 3000);
  const run = runFacebookDeferredLink();
  store.dispatch(setIsATTRequested(true));
  await clock.advance(0);
  await clock.advance(3000);
  store.dispatch(setConversionData(pending));
  store.dispatch(setAppsflyerInit(true));
  await run;
  const joined = {...pending, deepLinkSeriesKey: 'abc', isFacebookDeferredLink: true};
  expect(selecterConversionData(store.getState())).toEqual(isTaken ? joined : pending);

  store.dispatch(setConversionData(null));
  await runFacebookDeferredLink();
  expect(selecterConversionData(store.getState())).toBeNull();
});

test('whoever has been here before came by no advertisement', async () => {
  const {store} = createAppStore();
  appLink.defer(link);
  store.dispatch(setOnboardingFinished(true));
  await runFacebookDeferredLink();
  store.dispatch(setOnboardingFinished(false));
  await runFacebookDeferredLink();
  expect(selecterConversionData(store.getState())).toBeNull();
});

test.each([
  ['none', async () => null, 3],
  ['no answer', () => new Promise<null>(() => {}), 1],
])('with %s the asking ends', async (_, answer, attempts) => {
  const fetchLink = jest.fn(answer);
  const asking = fetchDeferredLinkWithRetries({
    fetchLink,
    budgetMs: 10_000,
    maxAttempts: 3,
    retryDelayMs: 1500,
  });
  // The first answer starts the wait for the next.
  await clock.advance(0);
  await clock.advance(10_000);
  expect(await asking).toBeUndefined();
  expect(fetchLink).toHaveBeenCalledTimes(attempts);
});
