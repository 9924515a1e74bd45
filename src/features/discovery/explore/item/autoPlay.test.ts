import {createAppStore} from '#/shell/store/createAppStore';
import {setIsNetworkAvailable} from '#/state/app/appSlice';

import {finishClip} from './autoPlay';

test('a clip leads into its series once, when it has been watched for long enough and there is a network', () => {
  const {store} = createAppStore();
  const leads = () => finishClip('clip', 8);
  expect(leads()).toBe(false);
  store.dispatch(setIsNetworkAvailable(false));
  expect(leads()).toBe(false);
  store.dispatch(setIsNetworkAvailable(true));
  expect([leads(), leads()]).toEqual([true, false]);
});
