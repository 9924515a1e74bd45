import {renderHook} from '@testing-library/react-native';
import {type ReactNode} from 'react';
import {Provider} from 'react-redux';

import {createAppStore} from '#/shell/store/createAppStore';
import {setPlaybackSpeed} from '#/state/playback/playerSlice';

import {usePlayerVisit} from './usePlayerVisit';

test('what was set for one series doesn’t meet the next, in whatever order the screens change', () => {
  const {store} = createAppStore();
  const wrapper = ({children}: {children: ReactNode}) => <Provider store={store}>{children}</Provider>;
  const visit = () => renderHook(usePlayerVisit, {wrapper});
  const player = () => store.getState().Player;

  const first = visit();
  store.dispatch(setPlaybackSpeed(2));
  const second = visit();
  expect(player().playbackSpeed).toBe(1);
  store.dispatch(setPlaybackSpeed(1.5));
  first.unmount();
  expect(player()).toMatchObject({playbackSpeed: 1.5, isCheckingFirstPlaybackTime: true});
  second.unmount();
  expect(player()).toMatchObject({playbackSpeed: 1, isCheckingFirstPlaybackTime: false});
});
