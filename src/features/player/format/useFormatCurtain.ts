import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {isLandscapeLockAvailable} from '#/features/playback/landscape/landscapeLock';
import {clock} from '#/platform/clock/clock';
import {
  selectorIsHorizontalFinishPending,
  selectorIsHorizontalFormat,
} from '#/state/playback/playerSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

type Phase = 'idle' | 'dimming' | 'revealing';

export const REVEAL_MS = 200;
const LONGEST_TURN_MS = 1_500;
/** Where the window stays as it is, only the picture changes. */
const HOLD_WITHOUT_TURN_MS = 400;
const REST_AFTER_TURN_MS = 200;

/** Follows the player's format: the curtain falls with each switch, and rises once the device has turned. */
export function useFormatCurtain(): Phase {
  const {width, height, isLandscape} = useDimensions();
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  // A player that is left in landscape has a cover of its own.
  const isFinishing = useAppSelector(selectorIsHorizontalFinishPending);
  const isFocused = useIsFocused();
  const [last, setLast] = useState({isHorizontal, isFinishing});
  const [{phase, switches, turns}, setCurtain] = useState({
    phase: 'idle' as Phase,
    switches: 0,
    turns: false,
  });

  if (last.isHorizontal !== isHorizontal || last.isFinishing !== isFinishing) {
    setLast({isHorizontal, isFinishing});
    if (last.isHorizontal !== isHorizontal && !last.isFinishing && !isFinishing)
      setCurtain({
        phase: 'dimming',
        switches: switches + 1,
        turns: isLandscapeLockAvailable(width, height),
      });
  }
  const moveOn = (next: Phase) => setCurtain(curtain => ({...curtain, phase: next}));
  const isTurned = turns && isLandscape === isHorizontal;

  useEffect(() => {
    if (phase === 'revealing') return clock.after(REVEAL_MS, () => moveOn('idle'));
    if (phase === 'dimming')
      return clock.after(turns ? LONGEST_TURN_MS : HOLD_WITHOUT_TURN_MS, () => moveOn('revealing'));
    return undefined;
  }, [phase, switches, turns]);
  useEffect(() => {
    if (phase !== 'dimming' || (isFocused && !isTurned)) return;
    return clock.after(isFocused ? REST_AFTER_TURN_MS : 0, () => moveOn('revealing'));
  }, [phase, switches, isTurned, isFocused]);
  return phase;
}
