import {LocalStorage} from '#/core/storage/LocalStorage';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsOrganic} from '#/state/profile/userSelectors';
import {setAppsFlyerUID, setIsOrganic} from '#/state/profile/userSlice';

import {handleAdditionalAttribution} from './handleAdditionalAttribution';

const {analytics, campaigns, clock, http} = localServices;
const asked = () => http.requests().filter(({path}) => path === 'lateAttribution').length;

async function launch() {
  const {store} = createAppStore();
  await authService.signInAnonymously();
  store.dispatch(setAppsFlyerUID('af'));
  store.dispatch(setIsOrganic(true));
  return store;
}

afterEach(() => {
  analytics.clear();
  localServices.reset();
  http.reset();
  clock.reset();
});

test.each([
  ['a campaign', {media_source: 'ads'}, false, {app_media_source: 'ads', current_app_media_source: 'ads'}],
  [
    'a campaign for returning viewers',
    {media_source: 'ads', is_retargeting: ' YES', deep_link_value: 'data?a=1&custom_token=SECRET'},
    false,
    {current_app_media_source: 'ads', current_a: '1'},
  ],
  ['no campaign', {media_source: 'organic'}, true, {}],
  ['a link that signs a TV in', {media_source: 'ads', data: {screen: 'TV_SIGN_IN'}}, true, {}],
  ['nothing', null, true, {}],
])('a viewer who was brought by %s', async (_, record, isOrganic, expected) => {
  const store = await launch();
  campaigns.attributeLate(record);
  await handleAdditionalAttribution();
  expect(selectorIsOrganic(store.getState())).toBe(isOrganic);
  const properties = analytics.userProperties();
  const sources = Object.entries(properties).filter(([name]) =>
    /app_media_source$|^(current_)?a$/.test(name),
  );
  expect(Object.fromEntries(sources)).toEqual(expected);
  expect(JSON.stringify(properties)).not.toContain('SECRET');
});

test('after twenty answers it is asked once in half an hour, for three days', async () => {
  await launch();
  const start = Date.UTC(2026, 4, 1);
  const askAt = async (seconds: number) => {
    clock.set(start + seconds * 1000);
    const before = asked();
    await handleAdditionalAttribution();
    return asked() - before;
  };
  LocalStorage.saveToStorage('installDate', start / 1000);
  LocalStorage.saveToStorage('attrFetchedCount', 19);
  http.fail('lateAttribution', 500);
  const askings = [];
  for (const time of [0, 1, 2, 3, 1802, 1803, 259_199, 259_200]) askings.push(await askAt(time));
  expect(askings).toEqual([1, 1, 1, 0, 0, 1, 1, 0]);
});
