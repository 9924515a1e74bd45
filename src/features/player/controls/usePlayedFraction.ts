import {useEffect} from 'react';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';

/** A larger step is a jump. */
const LONGEST_STEP = 1.5;

/** The played part of the episode, from 0 to 1. It flows between the positions that the player tells. */
export function usePlayedFraction(progress: PlaybackProgress) {
  const fraction = useSharedValue(0);
  useEffect(() => {
    let last = 0;
    function follow() {
      const {position, duration} = progress.get();
      const next = duration > 0 ? Math.min(1, position / duration) : 0;
      const step = position - last;
      last = position;
      const isFlowing = step > 0 && step < LONGEST_STEP;
      fraction.value = isFlowing ? withTiming(next, {duration: step * 1000, easing: Easing.linear}) : next;
    }
    follow();
    return progress.subscribe(follow);
  }, [progress, fraction]);
  return fraction;
}
