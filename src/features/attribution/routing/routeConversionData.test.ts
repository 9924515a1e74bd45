import {waitFor} from '@testing-library/react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {type ConversionData} from '#/core/records/ConversionData';
import {createUser} from '#/features/identity/account/userDocument';
import {markDeferredNavConsumed} from '#/navigation/links/deferredNavLedger';
import {clipboard} from '#/platform/clipboard/clipboard';
import {tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {getPhKeysRequest} from '#/state/catalogue/seriesRequests';
import {setLoggedIn} from '#/state/identity/authSlice';
import {selecterConversionData, selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setConversionData, setOnboardingFinished, setSessionCounter} from '#/state/profile/userSlice';

import {toConversionData} from '../links/toConversionData';
import {routeConversionData} from './routeConversionData';

jest.setTimeout(60_000);

const SHORT_LINK = 'https://go.lumvexa.invalid/a?pid=fb&c=summer&deep_link_value=';

function launch({isNew = false} = {}) {
  const {store} = createAppStore();
  store.dispatch(getPhKeysRequest.fulfilled({mainscreen: 'main', orchardstreet: 'orchard'}, {}));
  store.dispatch(setRemoteConfigInit(true));
  store.dispatch(setSessionCounter(4));
  store.dispatch(setOnboardingFinished(!isNew));
  const follow = (record: ConversionData) => {
    store.dispatch(setConversionData(record));
    store.dispatch(routeConversionData(selecterConversionData(store.getState())!));
  };
  const left = () => {
    const {App} = store.getState();
    return {
      series: App.pendingPlayerRedirect?.videoId,
      screen: App.pendingScreenRedirect?.screen,
      genre: App.pendingHomeGenre,
    };
  };
  return {store, follow, left};
}

beforeAll(initRemoteConfigWithDefaults);
afterEach(() => {
  jest.restoreAllMocks();
  localServices.reset();
});

test.each<[string, ConversionData, object]>([
  ['a genre', {utmCampaign: 'us_asocategory_slow_burn', series_id: 'one'}, {genre: 'slow_burn'}],
  ['a genre in another field', {utmCampaign: 'x_ASOCATEGORY', ps: 'asocategory_mafia'}, {genre: 'mafia'}],
  ['a genre by an older name', {ps: 'us_wolfpack'}, {genre: 'werewolves'}],
  ['a collection', {deepLinkSeriesKey: 'wedlock'}, {genre: 'personal_collection'}],
  ['the series of a partner', {utmCampaign: 'x_partnercooperation', screen: 'ME'}, {series: 'clause_nine'}],
  ['a series by its key', {adName: 'ad_orchardstreet_3'}, {series: 'orchard'}],
  ['a screen before a series', {screen: 'ME', series_id: 'one'}, {screen: 'ME'}],
  ['a tab that is switched off', {screen: 'KELVORAN'}, {}],
  ['that tab, and a series', {screen: 'KELVORAN', series_id: 'one'}, {series: 'one'}],
  ['another such tab, and a series', {screen: 'EXPLORE', series_id: 'one'}, {series: 'one'}],
  ['a series of an intro campaign', {adSet: 'applovin_intro', series_id: 'one'}, {series: 'one'}],
  ['nothing but an intro', {adSet: 'applovin_intro', ps: 'asocategory_mafia'}, {}],
  ['Home', {utmCampaign: 'mainscreen'}, {}],
])('a link to %s', (_, record, expected) => {
  const {store, follow, left} = launch();
  follow(record);
  expect(left()).toEqual({series: undefined, screen: undefined, genre: null, ...expected});
  expect(selecterConversionData(store.getState())).toMatchObject({series_id: null, utmCampaign: null});
});

test('a link to a tab waits for the configuration that the start went on without', async () => {
  localServices.remoteConfig.hold();
  const answer = initRemoteConfigWithDefaults();
  const {store, follow, left} = launch();
  follow({screen: 'MOVIES'});
  expect(left().screen).toBeUndefined();
  localServices.remoteConfig.release();
  await answer;
  store.dispatch(routeConversionData(selecterConversionData(store.getState())!));
  expect(left().screen).toBe('MOVIES');
});

test('a collection told again at a later start is not opened twice; a new viewer picks from it', () => {
  const record = {deepLinkSeriesKey: 'wedlock', isInstallConversion: true};
  const first = launch({isNew: true});
  first.follow(record);
  expect(first.left().genre).toBeNull();
  expect(first.store.getState().User).toMatchObject({
    personalCollectionKey: 'wedlock',
    onboardingSeriesId: 'onboarding',
    onboardingFinished: false,
  });
  const second = launch();
  second.follow(record);
  expect(second.left().genre).toBeNull();
});

test.each([
  ['to the own account', 60_000, 'nina@example.com', false],
  ['that has expired', -1, null, true],
])("the web site's link %s opens its series at its episode", async (_, life, email, isNew) => {
  const {store, follow} = launch({isNew});
  const {uid: userId} = await authService.signInAnonymously();
  await store.dispatch(createUser({userId, displayName: null, email}));
  store.dispatch(setLoggedIn(email !== null));
  const token = tokens.createCustomToken('nina', life);
  const link = `data?email=nina%40example.com&custom_token=${token}&content_id=one&order=4`;
  follow(toConversionData({deep_link_value: link}));
  expect(JSON.stringify(store.getState().User)).not.toContain(token);
  const goOn = () => store.dispatch(routeConversionData(selecterConversionData(store.getState())!));
  // It is kept, should the app be closed meanwhile, but waits for the answer.
  expect(selecterConversionData(store.getState())?.series_id).toBe('one');
  goOn();
  expect(store.getState().App.pendingPlayerRedirect).toBeNull();
  const isOpened = () => {
    goOn();
    expect(store.getState().App.pendingPlayerRedirect).toMatchObject({videoId: 'one', order: 4});
  };
  await waitFor(isOpened, {timeout: 20_000});
  expect(selectorShowOnboarding(store.getState())).toBe(false);
  expect(authService.currentUser()?.uid).toBe(userId);
});

describe('an install that names nothing', () => {
  const install = {isInstallConversion: true};

  async function paste(text: string, change?: (app: ReturnType<typeof launch>) => void) {
    jest.spyOn(clipboard, 'read').mockResolvedValue(text);
    const write = jest.spyOn(clipboard, 'write').mockResolvedValue();
    const app = launch({isNew: true});
    localServices.http.hold('appsflyerFetcher');
    app.follow({...install});
    await localServices.clock.advance(1);
    change?.(app);
    localServices.http.release('appsflyerFetcher');
    await localServices.clock.advance(1000);
    return {record: selecterConversionData(app.store.getState()), isEmptied: write.mock.calls.length > 0};
  }

  test('follows a short link that was copied, which signs nobody in', async () => {
    const link = `${SHORT_LINK}lumvexa%3A%2F%2Fseries%2Forchardstreet%3Femail%3Da%26custom_token%3DT"`;
    const {record, isEmptied} = await paste(link);
    expect(record).toEqual({
      utmCampaign: 'summer',
      utmSource: 'fb',
      deepLinkSeriesKey: 'orchardstreet',
      isClipboardFallback: true,
    });
    expect(isEmptied).toBe(true);
  });

  test.each([
    ['https://go.lumvexa.invalid.evil.example/a?series_id=one'],
    ['https://go.lumvexa.invalid@evil.example/a?series_id=one'],
    [' https://go.lumvexa.invalid/a?series_id=one'],
    ['a password'],
  ])('leaves %s alone', async text => {
    expect(await paste(text)).toEqual({record: install, isEmptied: false});
  });

  test('forgets the copied link when another one comes, or had opened the same series', async () => {
    const link = `${SHORT_LINK}data%3Fseries_id%3Dcopied`;
    const newer = {series_id: 'tapped'};
    const {record} = await paste(link, ({store}) => store.dispatch(setConversionData(newer)));
    expect(record).toEqual(newer);
    markDeferredNavConsumed('copied', 'live');
    expect((await paste(link)).record).toEqual(install);
  });
});
