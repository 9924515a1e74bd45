import {act, renderHook} from '@testing-library/react-native';

import {setupI18n} from '#/core/languages/setupI18n';
import {type EngagementModalOptions} from '#/features/engagement/sheets/EngagementModalOptions';
import {registerModal} from '#/navigation/modals/registeredModals';
import {clock} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorModalData} from '#/state/app/modalsSelectors';
import {selectorExclusiveTeaserRelease} from '#/state/catalogue/exclusiveTeaserSelectors';
import {setExclusiveTeaser} from '#/state/catalogue/exclusiveTeaserSlice';
import {inStore} from '#tests/inStore';

import {useExclusiveTeaserRemind} from './useExclusiveTeaserRemind';

const {analytics, notifications} = localServices;
const series = {id: 's', videoId: 's', name: 'Series', coverUrl: '', status: 'prod'} as const;

function start() {
  const {store} = createAppStore();
  registerModal('PushNotificationsModal');
  const release = {finishedAt: 0, releaseAt: clock.now() + 1000};
  store.dispatch(
    setExclusiveTeaser({group: 'test', assignedAt: 0, assignedSeriesId: 's', releases: {s: release}}),
  );
  const onDone = jest.fn();
  const {result} = renderHook(
    () => useExclusiveTeaserRemind({series, release, typeLabel: 'Ending', onDone}),
    inStore(store),
  );
  return {
    onDone,
    remind: () => act(() => result.current.remind()),
    getSheet: () => selectorModalData('PushNotificationsModal')(store.getState()) as EngagementModalOptions,
    isReminded: () => selectorExclusiveTeaserRelease(store.getState(), 's')?.remindedAt !== undefined,
  };
}
const close = (sheet: EngagementModalOptions, isRefused: boolean) =>
  act(async () => {
    sheet.onModalCloseCallback?.();
    if (isRefused) sheet.onCloseButtonPress?.();
  });

beforeAll(() => setupI18n('en'));
beforeEach(() => analytics.clear());
afterAll(() => localServices.reset());

test('who allows notifications in the sheet is reminded, and goes on', async () => {
  notifications.setPermission('denied');
  const {remind, getSheet, isReminded, onDone} = start();
  await remind();
  expect([isReminded(), onDone.mock.calls.length]).toEqual([false, 0]);
  notifications.setPermission('granted');
  await close(getSheet(), false);
  expect([isReminded(), onDone.mock.calls.length]).toEqual([true, 1]);
  expect(analytics.events().filter(({name}) => name === 'teaser_remind_tapped')).toHaveLength(1);
});

test('who closes the sheet with its cross stays, and may ask again', async () => {
  notifications.setPermission('denied');
  const {remind, getSheet, isReminded, onDone} = start();
  await remind();
  await close(getSheet(), true);
  expect([isReminded(), onDone.mock.calls.length]).toEqual([false, 0]);
  notifications.setPermission('granted');
  await remind();
  expect([isReminded(), onDone.mock.calls.length]).toEqual([true, 1]);
});
