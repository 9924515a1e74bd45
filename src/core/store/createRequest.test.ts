import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {sendHttpRequest} from '#/platform/http/httpClient';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {setLanguage} from '#/state/language/languageSlice';
import {setUser} from '#/state/profile/userSlice';

import {createRequest, RequestRefused} from './createRequest';
import {defineRequest} from './defineRequest';

/** A request that answers when told to. */
function createHeldRequest(...boundTo: Parameters<typeof defineRequest>[1][]) {
  const answers: ((text: string) => void)[] = [];
  const definition = defineRequest<string, string>('test/held', ...boundTo);
  const request = createRequest(definition, () => new Promise<string>(resolve => answers.push(resolve)), {
    retries: false,
  });
  return {request, answer: (text: string) => answers.shift()?.(text)};
}

beforeEach(() => crashReports.clear());

test.each([
  ['the same viewer', 'user', () => setUser({userId: 'A'}), 'fulfilled'],
  ['another viewer', 'user', () => setUser({userId: 'B'}), 'dropped'],
  ['no viewer any more', 'user', () => setUser(null), 'dropped'],
  ['another language', 'language', () => setLanguage('de'), 'dropped'],
  ['another language that does not matter', 'user', () => setLanguage('de'), 'fulfilled'],
] as const)('an answer that meets %s', async (_, boundTo, change, expected) => {
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'A'}));
  const {request, answer} = createHeldRequest(boundTo);
  const ending = store.dispatch(request('question'));
  store.dispatch(change());
  answer('answer');
  expect(await ending).toMatchObject({type: `test/held/${expected}`, meta: {arg: 'question'}});
});

test('what must come is asked for again in the new language', async () => {
  const {store} = createAppStore();
  const languages: string[] = [];
  const request = createRequest(
    defineRequest<void, string | undefined>('test/asked', 'language'),
    async (_, {getState}) => {
      const {language} = getState().Language;
      languages.push(language);
      return language;
    },
    {asksAgain: true, retries: false},
  );
  const ending = store.dispatch(request());
  store.dispatch(setLanguage('de'));
  expect(await ending).toMatchObject({type: 'test/asked/fulfilled', payload: 'de'});
  expect(languages).toHaveLength(2);
});

test('what was asked before there was a viewer is for the first one', async () => {
  const {store} = createAppStore();
  const {request, answer} = createHeldRequest('user');
  const ending = store.dispatch(request('question'));
  store.dispatch(setUser({userId: 'A'}));
  answer('answer');
  expect(request.fulfilled.match(await ending)).toBe(true);
});

test('failures are recorded and become a text, refusals are only told', async () => {
  const {store} = createAppStore();
  const failWith = (error: Error) =>
    store.dispatch(
      createRequest(
        defineRequest<void>('test/failing'),
        () => {
          throw error;
        },
        {errorId: 'persistHealthReadFailed', retries: false},
      )(),
    );
  expect(await failWith(new RequestRefused('No auth user'))).toMatchObject({payload: 'No auth user'});
  expect(crashReports.errors()).toHaveLength(0);
  expect(await failWith(new TypeError('broken'))).toMatchObject({payload: 'TypeError: broken'});
  expect(crashReports.errors()).toHaveLength(1);
});

test('a request whose condition fails leaves no trace', async () => {
  const {store} = createAppStore();
  const run = jest.fn();
  const request = createRequest(defineRequest<void>('test/conditional'), run, {
    condition: () => false,
    retries: false,
  });
  const before = store.getState();
  expect(await store.dispatch(request())).toBeUndefined();
  expect(run).not.toHaveBeenCalled();
  expect(store.getState()).toBe(before);
});

test('what the app needs is asked for again: with the network back, after longer waits, only for this viewer', async () => {
  const {store} = createAppStore();
  const asked: string[] = [];
  let isServerDown = false;
  const definition = defineRequest<{userId: string}>('test/needed', 'user');
  const request = createRequest(
    definition,
    ({userId}) => {
      asked.push(userId);
      if (isServerDown || !networkControls.isOnline) throw new Error('unavailable');
    },
    {retries: true, errorId: 'persistHealthReadFailed'},
  );
  store.dispatch(setUser({userId: 'A'}));

  networkControls.setOnline(false);
  await store.dispatch(request({userId: 'A'}));
  await store.dispatch(request({userId: 'A'}));
  await clockControls.advance(60_000);
  expect(asked).toHaveLength(2);
  isServerDown = true;
  networkControls.setOnline(true);
  await clockControls.advance(0);
  expect(asked).toHaveLength(3);

  await clockControls.advance(3000);
  expect(asked).toHaveLength(3);
  await clockControls.advance(1000);
  expect(asked).toHaveLength(4);
  expect(crashReports.errors()).toHaveLength(1);

  store.dispatch(setUser({userId: 'B'}));
  await clockControls.advance(60_000);
  expect(asked).toHaveLength(4);
});

test('of a row of failures the first is recorded, whoever asks again', async () => {
  const {store} = createAppStore();
  let isServerDown = true;
  const page = createRequest(
    defineRequest<number>('test/page'),
    () => {
      if (isServerDown) throw new Error('unavailable');
    },
    {errorId: 'persistHealthReadFailed', retries: false},
  );
  for (const number of [1, 1, 2, 1]) await store.dispatch(page(number));
  expect(crashReports.errors()).toHaveLength(2);
  isServerDown = false;
  await store.dispatch(page(1));
  isServerDown = true;
  await store.dispatch(page(1));
  expect(crashReports.errors()).toHaveLength(3);
});

test('a service that the build lacks is asked once, and is no failure', async () => {
  const {store} = createAppStore();
  const ask = jest.fn(async () => void (await sendHttpRequest({url: ''})));
  const request = createRequest(defineRequest<void>('test/off'), ask, {
    errorId: 'persistHealthReadFailed',
    retries: true,
  });
  expect(request.rejected.match(await store.dispatch(request()))).toBe(true);
  await clockControls.advance(60_000);
  expect(ask).toHaveBeenCalledTimes(1);
  expect(crashReports.errors()).toHaveLength(0);
});

test('a request that names its viewer is dropped when another has come', async () => {
  const {store} = createAppStore();
  const request = createRequest(defineRequest<{userId: string}>('test/named', 'user'), () => undefined, {
    retries: false,
  });
  const ending = store.dispatch(request({userId: 'left'}));
  store.dispatch(setUser({userId: 'next'}));
  expect(request.dropped.match(await ending)).toBe(true);
});
