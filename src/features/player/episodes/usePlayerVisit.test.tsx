import {renderHook} from '@testing-library/react-native';

import {createAppStore} from '#/shell/store/createAppStore';
import {setPlaybackSpeed} from '#/state/playback/playerSlice';
import {inStore} from '#tests/inStore';

import {usePlayerVisit} from './usePlayerVisit';

test('what was set for one series doesn’t meet the next, in whatever order the screens change', () => {
  const {store} = createAppStore();
  const visit = () => renderHook(usePlayerVisit, inStore(store));
  const player = () => store.getState().Player;

  const first = visit();
  store.dispatch(setPlaybackSpeed(2));
  const second = visit();
  expect(player().playbackSpeed).toBe(1);
  store.dispatch(setPlaybackSpeed(1.5));
  first.unmount();
  expect(player()).toMatchObject({playbackSpeed: 1.5, isCheckingFirstPlaybackTime: true});
  const above = visit();
  above.unmount();
  store.dispatch(setPlaybackSpeed(1.5));
  second.unmount();
  expect(player()).toMatchObject({playbackSpeed: 1, isCheckingFirstPlaybackTime: false});
});
