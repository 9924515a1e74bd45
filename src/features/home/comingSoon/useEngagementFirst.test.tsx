import {act, renderHook} from '@testing-library/react-native';

import {type EngagementModalOptions} from '#/features/engagement/sheets/EngagementModalOptions';
import {engagementModals} from '#/features/engagement/sheets/engagementModals';
import {registerModal} from '#/navigation/modals/registeredModals';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorModalData} from '#/state/app/modalsSelectors';
import {inStore} from '#tests/inStore';

import {useEngagementFirst} from './useEngagementFirst';

const {clock} = localServices;

test('what was pressed follows a refusal, not an agreement, and comes at once when nobody asks', async () => {
  const {store} = createAppStore();
  const {result} = renderHook(() => useEngagementFirst('test'), inStore(store));
  const goOn = jest.fn();
  const press = () => act(() => result.current(goOn));
  press();
  expect(goOn).toHaveBeenCalledTimes(1);

  const stop = registerModal('PushNotificationsModal');
  press();
  act(() => engagementModals.closePushNotificationsModal());
  await act(() => clock.advance(1_000));
  expect(goOn).toHaveBeenCalledTimes(1);

  // The last sheet was this one: now the other would come.
  const stopLogin = registerModal('LoginModal');
  press();
  const sheet = selectorModalData('LoginModal')(store.getState()) as EngagementModalOptions;
  act(() => sheet.onCloseButtonPress?.());
  expect(goOn).toHaveBeenCalledTimes(1);
  await act(() => clock.advance(350));
  expect(goOn).toHaveBeenCalledTimes(2);
  stop();
  stopLogin();
});
