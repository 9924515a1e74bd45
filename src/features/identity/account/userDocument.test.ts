import {waitFor} from '@testing-library/react-native';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clockControls} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorUser} from '#/state/profile/userSelectors';

import {setFinishedEpisodesEvents} from './finishedEpisodesEvents';
import {updateLastAttribution} from './updateLastAttribution';
import {createUser, getUser, updateUser} from './userDocument';

const {analytics, documents, network} = localServices;

async function launch() {
  localServices.reinstall();
  const {store} = createAppStore();
  const {uid: userId} = await authService.signInAnonymously();
  return {store, userId, user: () => selectorUser(store.getState())};
}
const anonymous = (userId: string) => ({userId, displayName: null, email: null, isAnonymousCreate: true});

beforeEach(() => analytics.clear());
afterAll(() => localServices.reset());

test('a profile keeps what an update does not name, in the document and in the store', async () => {
  const {store, userId, user} = await launch();
  await store.dispatch(createUser(anonymous(userId)));
  await documents.set(`users/${userId}`, {
    userId,
    hasOptedOutOfSaleOrSharing: true,
    photoUrl: 'p',
    email: 'a@b.c',
  });
  await store.dispatch(getUser({userId}));
  await store.dispatch(updateUser({userId, displayName: 'Ann', email: null, photoUrl: ''}));
  await store.dispatch(updateUser({userId, avatarUrl: 'avatar'}));

  const expected = {
    userId,
    hasOptedOutOfSaleOrSharing: true,
    photoUrl: 'p',
    email: 'a@b.c',
    displayName: 'Ann',
    avatarUrl: 'avatar',
  };
  expect(await documents.get(`users/${userId}`)).toEqual(expected);
  expect(user()).toMatchObject({...expected, signInHistory: {app: expect.any(Number)}});
  await store.dispatch(updateUser({userId, displayName: null}));
  expect(user()?.displayName).toBeNull();
});

test('what a guest changes while the server is away is written later: nobody waits for it', async () => {
  const {store, userId} = await launch();
  await store.dispatch(createUser(anonymous(userId)));
  network.setOnline(false);
  const end = store.dispatch(updateUser({userId, displayName: 'Ann'}));
  // Each write is given its own time.
  for (const _write of ['profile', 'history']) {
    await new Promise(resolve => setImmediate(resolve));
    await clockControls.advance(5 * ONE_SECOND_IN_MS);
  }
  expect(updateUser.fulfilled.match(await end)).toBe(true);
  network.setOnline(true);
  await waitFor(async () =>
    expect(await documents.get(`users/${userId}`)).toMatchObject({displayName: 'Ann'}),
  );
});

test('a missing document is made anew, under the account that the store knows', async () => {
  const {store, userId, user} = await launch();
  await store.dispatch(createUser(anonymous(userId)));
  await documents.set(`users/${userId}`, null);
  await store.dispatch(getUser({userId}));
  expect(await documents.get(`users/${userId}`)).toMatchObject({userId});
  expect(user()?.userId).toBe(userId);

  await documents.set(`users/${userId}`, {displayName: 'Ann'});
  await store.dispatch(getUser({userId}));
  expect(user()).toMatchObject({userId, displayName: 'Ann'});
});

test('an account that returns after a reinstall is reported, one without a document is not', async () => {
  const {store, userId} = await launch();
  const returned = {userId, trackQuestionAnswered: true, loginMethod: 'anonymous'} as const;
  expect(getUser.rejected.match(await store.dispatch(getUser(returned)))).toBe(true);
  await store.dispatch(createUser(anonymous(userId)));
  await store.dispatch(getUser(returned));
  const answers = analytics.events().filter(({name}) => name === 'question_answered');
  expect(answers).toMatchObject([{parameters: {type: 'Reinstall'}}]);
});

test('an answer for an account that was left meanwhile changes nothing', async () => {
  const {store, userId, user} = await launch();
  const answer = store.dispatch(createUser(anonymous(userId)));
  await authService.signOut();
  await answer;
  expect(user()).toBeNull();
});

test('only another campaign counts as a return', async () => {
  const {store, userId, user} = await launch();
  await store.dispatch(createUser(anonymous(userId)));
  const arrive = (media_source: string | undefined, campaign: string) =>
    store.dispatch(updateLastAttribution({attributionData: {media_source, campaign}}));
  await arrive('ads', 'spring');
  await arrive('ads', 'spring');
  await arrive(undefined, 'summer');
  await arrive('organic', 'summer');
  expect(user()?.retargetingCount).toBeUndefined();
  await arrive('ads', 'summer');
  await arrive('ads', 'autumn');
  expect(user()?.retargetingCount).toBe(2);
  expect(await documents.get(`users/${userId}`)).toMatchObject({retargetingCount: 2});
});

test('a milestone is added to those that other devices sent', async () => {
  const {store, userId} = await launch();
  const path = `users/${userId}/finishedEpisodesEvents/${userId}`;
  await documents.set(path, {finished_5_episodes: true});
  const event = {userId, eventName: 'finished_20_episodes', eventStatus: true};
  await store.dispatch(setFinishedEpisodesEvents(event));
  expect(await documents.get(path)).toEqual({finished_5_episodes: true, finished_20_episodes: true});
});

test('whoever signs up keeps the name that they chose as a guest', async () => {
  const {store, userId, user} = await launch();
  await store.dispatch(createUser({...anonymous(userId), displayName: 'Ann'}));
  await store.dispatch(createUser({userId, displayName: null, email: 'ann@example.com', isSignUp: true}));
  await waitFor(() => expect(user()).toMatchObject({displayName: 'Ann', email: 'ann@example.com'}));
});
