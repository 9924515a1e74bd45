import {act, renderHook} from '@testing-library/react-native';

import {setupI18n} from '#/core/languages/setupI18n';
import {engagementModals} from '#/features/engagement/sheets/engagementModals';
import {registerModal} from '#/navigation/modals/registeredModals';
import {createAppStore} from '#/shell/store/createAppStore';
import {setNotificationPermission} from '#/state/app/appSlice';
import {inStore} from '#tests/inStore';

import {useSeriesReminder} from './useSeriesReminder';

const {analytics, clock} = localServices;
const series = {videoId: 'kel_the_drowned_chapel', name: 'The Drowned Chapel'};

function start() {
  const {store} = createAppStore();
  registerModal('PushNotificationsModal');
  const {result} = renderHook(() => useSeriesReminder({series, place: 'test'}), inStore(store));
  const logged = () =>
    analytics
      .events()
      .flatMap(({name, parameters}) => (name === 'kelvoran_reminder_set' ? parameters?.action : []));
  return {
    toggle: () => act(() => result.current.toggleReminder()),
    allow: () => act(() => void store.dispatch(setNotificationPermission('granted'))),
    async closeSheet() {
      act(() => engagementModals.closePushNotificationsModal());
      await act(() => clock.advance(1));
    },
    isReminded: () => result.current.isReminded,
    logged,
  };
}
beforeAll(() => setupI18n('en'));
beforeEach(() => analytics.clear());
afterAll(() => localServices.reset());

test('a reminder waits for the permission, and is told once', async () => {
  const {toggle, allow, closeSheet, isReminded, logged} = start();
  toggle();
  expect(isReminded()).toBe(false);
  allow();
  await closeSheet();
  expect([isReminded(), logged()]).toEqual([true, ['set']]);
  toggle();
  expect([isReminded(), logged()]).toEqual([false, ['set', 'unset']]);
});

test('a refusal ends the wish: a later permission brings no reminder', async () => {
  const {toggle, allow, closeSheet, isReminded} = start();
  toggle();
  await closeSheet();
  allow();
  expect(isReminded()).toBe(false);
});
