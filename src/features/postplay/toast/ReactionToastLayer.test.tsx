import {act, render} from '@testing-library/react-native';
import {type ComponentProps} from 'react';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';

import {setConfigOverride} from '#/core/storage/configOverrides';
import {PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {clockControls} from '#/platform/clock/clock';
import {createAppStore} from '#/shell/store/createAppStore';
import {setRemoteConfigInit} from '#/state/app/appSlice';
import {inStore} from '#tests/inStore';

// The toast brings it: loaded here, it takes none of the test's time.
import '../postPlayScreens';
import {pendingReaction} from './pendingReaction';
import {ReactionToastLayer} from './ReactionToastLayer';

type Props = ComponentProps<typeof ReactionToastLayer>;

test('the question waits while the viewer pauses, and for nobody once the episode is over', async () => {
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
  const isOpenAfterAnswerTime = async () => {
    await act(() => clockControls.advance(8_000));
    return pendingReaction.isOpen('s');
  };
  const {rerender} = render(draw({}), inStore(store));
  expect(await isOpenAfterAnswerTime()).toBe(true);
  rerender(draw({showPoster: true}));
  expect(await isOpenAfterAnswerTime()).toBe(false);
});
