import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {isLandscapeLockAvailable} from '#/features/playback/landscape/landscapeLock';
import {useHasTurned} from '#/features/playback/landscape/useHasTurned';
import {clock} from '#/platform/clock/clock';
import {
  selectorIsHorizontalFinishPending,
  selectorIsHorizontalFormat,
} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

type Phase = 'idle' | 'dimming' | 'revealing';

export const REVEAL_MS = 200;
/** A rest follows, as after every turn. */
const LONGEST_TURN_MS = 1_300;
/** Where the window stays as it is, only the picture changes. */
const HOLD_WITHOUT_TURN_MS = 400;
const REST_AFTER_TURN_MS = 200;

/** Follows the player's format: the curtain falls with each switch, and rises once the device has turned. */
export function useFormatCurtain(): Phase {
  const {width, height} = useDimensions();
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  // A player that is left in landscape has a cover of its own.
  const isFinishing = useAppSelector(selectorIsHorizontalFinishPending);
  const isFocused = useIsFocused();
  const [last, setLast] = useState({isHorizontal, isFinishing});
  const [{phase, switches}, setCurtain] = useState({phase: 'idle' as Phase, switches: 0});

  if (last.isHorizontal !== isHorizontal || last.isFinishing !== isFinishing) {
    setLast({isHorizontal, isFinishing});
    if (last.isHorizontal !== isHorizontal && !last.isFinishing && !isFinishing)
      setCurtain({phase: 'dimming', switches: switches + 1});
  }
  const hasTurned = useHasTurned({
    isAwaited: phase === 'dimming',
    toLandscape: isHorizontal,
    withinMs: LONGEST_TURN_MS,
  });
  const rest = isLandscapeLockAvailable(width, height) ? REST_AFTER_TURN_MS : HOLD_WITHOUT_TURN_MS;
  useEffect(() => {
    const moveOn = (next: Phase, after: number) =>
      clock.after(after, () => setCurtain(curtain => ({...curtain, phase: next})));
    if (phase === 'revealing') return moveOn('idle', REVEAL_MS);
    if (phase === 'dimming' && !isFocused) return moveOn('revealing', 0);
    return hasTurned ? moveOn('revealing', rest) : undefined;
  }, [phase, switches, hasTurned, rest, isFocused]);
  return phase;
}
