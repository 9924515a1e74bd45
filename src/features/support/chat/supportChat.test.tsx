import {act, renderHook} from '@testing-library/react-native';

import {tokens} from '#/platform/local/auth/accounts';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {clearUserReducer} from '#/state/profile/accountActions';
import {setCountry, setUser} from '#/state/profile/userSlice';
import {inStore} from '#tests/inStore';

import {openPqSupportChat, openSupportChat, subscribeToSupportChatClosed} from './openSupportChat';
import {useInitIntercom} from './useInitIntercom';

const {clock, crashReports, http, supportChat} = localServices;

const signIn = (uid: string) => authService.signInWithCustomToken(tokens.createCustomToken(uid));

const settle = () =>
  act(async () => {
    for (let turn = 0; turn < 3; turn++) await clock.advance(1);
  });

function start() {
  const {store} = createAppStore();
  let {unmount} = renderHook(useInitIntercom, inStore(store));
  const isReady = () => store.getState().App.isIntercomInitialized;
  return {
    dispatch: (action: Parameters<typeof store.dispatch>[0]) => act(() => store.dispatch(action)),
    isReady,
    /** The component tree is built anew, as after each sign-out. */
    signOut() {
      unmount();
      store.dispatch(clearUserReducer());
      ({unmount} = renderHook(useInitIntercom, inStore(store)));
    },
    unmount: () => unmount(),
  };
}

beforeEach(() => {
  supportChat.reset();
  crashReports.clear();
});

test('the chat knows its viewer, and the next one sees nothing of the talks before', async () => {
  const {dispatch, isReady, signOut, unmount} = start();
  await signIn('ann');
  dispatch(setUser({userId: 'ann', email: 'ann@example.com'}));
  dispatch(setCountry('US'));
  await settle();
  expect(isReady()).toBe(false);

  dispatch(setRemoteConfigInit(true));
  await settle();
  expect(isReady()).toBe(true);
  expect(supportChat.user('ann')).toMatchObject({
    email: 'ann@example.com',
    languageOverride: 'en',
    customAttributes: {'Project name': 'lumvexa_app_rn', 'Custom country': 'US'},
  });

  const closed = jest.fn();
  expect(await openPqSupportChat('de', 'No issues')).toBe(true);
  subscribeToSupportChatClosed(closed);
  supportChat.send('Hello');
  expect(closed).not.toHaveBeenCalled();
  supportChat.close();
  expect(closed).toHaveBeenCalledTimes(1);
  expect(supportChat.user('ann').customAttributes).toMatchObject({PQ: true, 'PQ Issue': 'No issues'});

  signOut();
  expect(isReady()).toBe(false);
  await signIn('ben');
  dispatch(setUser({userId: 'ben'}));
  await settle();
  expect(isReady()).toBe(true);
  expect(supportChat.loggedInUser()).toBe('ben');
  expect(supportChat.user('ben')).toMatchObject({messages: []});
  expect(supportChat.user('ben')).not.toHaveProperty('email');
  expect(crashReports.errors()).toEqual([]);
  unmount();
});

test('a start that failed is made up for at the next door', async () => {
  const {dispatch, isReady, unmount} = start();
  dispatch(setRemoteConfigInit(true));
  supportChat.fail();
  await signIn('cleo');
  dispatch(setUser({userId: 'cleo'}));
  await settle();
  expect(isReady()).toBe(false);
  expect(crashReports.errors()).toHaveLength(1);

  expect(await act(openSupportChat)).toBe(true);
  expect(supportChat.isOpen()).toBe(true);
  supportChat.close();
  unmount();
});

test('without the word of the product a viewer is nobody known, until the chat is next opened', async () => {
  const {dispatch, isReady, unmount} = start();
  dispatch(setRemoteConfigInit(true));
  await settle();
  http.fail('supportChatIdentity', 500, 2);
  await signIn('dora');
  dispatch(setUser({userId: 'dora', email: 'dora@example.com'}));
  await settle();
  expect(isReady()).toBe(true);
  expect(await act(openSupportChat)).toBe(true);
  supportChat.send('Hello');
  supportChat.close();
  expect(supportChat.loggedInUser()).toBe('somebody');
  expect(JSON.stringify(supportChat.user('somebody'))).not.toContain('dora');

  expect(await act(openSupportChat)).toBe(true);
  expect(supportChat.loggedInUser()).toBe('dora');
  expect(supportChat.user('dora')).toMatchObject({email: 'dora@example.com', messages: [{text: 'Hello'}]});
  supportChat.close();
  unmount();
});
