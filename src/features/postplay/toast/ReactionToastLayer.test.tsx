import {act, render} from '@testing-library/react-native';
import {type ComponentProps} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {setIsByteMoreModalOpen, setIsHorizontalFormat} from '#/state/playback/playerSlice';
import {inStore} from '#tests/inStore';

// The toast brings it: loaded here, it takes none of the test's time.
import '../postPlayScreens';
import {pendingReaction} from './pendingReaction';
import {ReactionToastLayer} from './ReactionToastLayer';

type Props = ComponentProps<typeof ReactionToastLayer>;

function ask() {
  setConfigOverride('post_play_variant', 'D');
  const {store} = createAppStore();
  store.dispatch(setRemoteConfigInit(true));
  const progress = new PlaybackProgress();
  // A player at double speed tells its last position half a second before the end.
  progress.set({position: 59.4, duration: 60});
  const draw = (controls: Partial<Props['controls']>) => (
    <SafeAreaInsetsContext value={{top: 0, right: 0, bottom: 0, left: 0}}>
      <ReactionToastLayer
        cell={{series: {videoId: 's'}, video: {chapterId: 'e'}, isLast: true} as Props['cell']}
        controls={{isInViewport: true, paused: true, showPoster: false, progress, ...controls}}
      />
    </SafeAreaInsetsContext>
  );
  const {rerender} = render(draw({}), inStore(store));
  return {store, change: (controls: Partial<Props['controls']>) => rerender(draw(controls))};
}

const isOpenAfterAnswerTime = async () => {
  await act(() => clockControls.advance(8_000));
  return pendingReaction.isOpen('s');
};

test('the question waits while the viewer pauses or has a menu open, and for nobody once the episode is over', async () => {
  const {store, change} = ask();
  expect(await isOpenAfterAnswerTime()).toBe(true);
  act(() => void store.dispatch(setIsByteMoreModalOpen(true)));
  change({showPoster: true});
  expect(await isOpenAfterAnswerTime()).toBe(true);
  act(() => void store.dispatch(setIsByteMoreModalOpen(false)));
  expect(await isOpenAfterAnswerTime()).toBe(false);
});

test('the question goes when the viewer turns to landscape, and what waits for it goes on', () => {
  const {store} = ask();
  const goOn = jest.fn();
  pendingReaction.whenSettled(goOn);
  act(() => void store.dispatch(setIsHorizontalFormat(true)));
  expect(pendingReaction.isOpen('s')).toBe(false);
  expect(goOn).toHaveBeenCalledTimes(1);
});
