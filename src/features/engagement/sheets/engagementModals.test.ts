import {registerModal} from '#/navigation/modals/registeredModals';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorIsEngagementModalVisible} from '#/state/app/appSelectors';
import {selectorLastEngagementModalOpenedSession} from '#/state/profile/userSelectors';
import {setSessionCounter} from '#/state/profile/userSlice';

import {ENGAGEMENT_MODAL_NAMES, engagementModals} from './engagementModals';
import {selectEngagementModal} from './selectEngagementModal';

test('a sheet that nobody hosts leaves no trace; one that closes tells its opener and unblocks the app', () => {
  const {store} = createAppStore();
  store.dispatch(setSessionCounter(4));
  const isVisible = () => selectorIsEngagementModalVisible(store.getState());
  const onModalCloseCallback = jest.fn();
  const options = {place: 'Home', trackSessionDedup: true, onModalCloseCallback};

  expect(engagementModals.openLoginModal(options)).toBe(false);
  expect(isVisible()).toBe(false);
  expect(selectorLastEngagementModalOpenedSession(store.getState())).toBeNull();

  const stops = Object.values(ENGAGEMENT_MODAL_NAMES).map(registerModal);
  expect(engagementModals.openLoginModal(options)).toBe(true);
  expect(engagementModals.openPushNotificationsModal()).toBe(true);
  expect(selectorLastEngagementModalOpenedSession(store.getState())).toBe(4);
  engagementModals.closePushNotificationsModal();
  expect(isVisible()).toBe(true);
  engagementModals.closeLoginModal();
  engagementModals.closeLoginModal();
  expect(isVisible()).toBe(false);
  expect(onModalCloseCallback).toHaveBeenCalledTimes(1);
  for (const stop of stops) stop();
});

const push = 'pushNotifications';

test.each([
  // Allowed already, signed in, the last sheet: the one for this session, and the one for a press.
  ['denied', false, null, push, push],
  ['denied', false, 'login', push, push],
  ['denied', false, push, 'login', 'login'],
  ['denied', true, push, undefined, push],
  ['denied', true, 'login', push, push],
  [null, true, null, push, push],
  ['granted', false, push, 'login', 'login'],
  ['granted', false, 'login', 'login', 'login'],
  ['granted', true, null, undefined, undefined],
] as const)(
  'permission %s, signed in %s, last %s: %s or %s',
  (notificationPermission, loggedIn, lastOpenedEngagementModal, once, many) => {
    const facts = {notificationPermission, loggedIn, lastOpenedEngagementModal, autoLoginInProgress: false};
    const select = (changes: Partial<Parameters<typeof selectEngagementModal>[0]>) =>
      selectEngagementModal({
        ...facts,
        engagementModalAvailable: true,
        allowMultipleShowsPerSession: false,
        ...changes,
      });
    expect(select({})).toBe(once);
    expect(select({allowMultipleShowsPerSession: true})).toBe(many);
    expect(select({forceSpecificModal: push})).toBe(notificationPermission === 'granted' ? undefined : push);
    expect(select({engagementModalAvailable: false})).toBeUndefined();
  },
);
