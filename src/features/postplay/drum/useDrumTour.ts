import {useEffect, useEffectEvent, useState} from 'react';
import {Easing, useSharedValue, withDelay, withSequence, withTiming} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {evenWhenReduced} from '#/ui/motion/springs';

import {useCountdown} from '../useCountdown';
import {getDrumSlots, getSeriesAt} from './drumMath';

type Phase = 'spinning' | 'scene' | 'trailer' | 'closing' | 'moving' | 'choice';

const SCENE_MS = 1_500;
const TRAILER_MS = 8_000;
/** A trailer that doesn't come by then has its time all the same: it may still come. */
const TRAILER_WAITS_MS = 4_000;
/** Who lets the drum rest on a series wants to see more of it. */
const DWELL_MS = 2_000;
const POSTERS_FADE_MS = 250;

const inOut = Easing.inOut(Easing.cubic);
const move = (duration: number, easing: typeof inOut) => ({duration, easing, ...evenWhenReduced});

/** Shows each series with its trailer, one after the other, and then leaves the choice to the viewer. */
export function useDrumTour(count: number, isPaused: boolean) {
  const {base, slotsCount} = getDrumSlots(count);
  const position = useSharedValue(count);
  const [phase, setPhase] = useState<Phase>('spinning');
  const [index, setIndex] = useState(0);
  const [hasEnded, setHasEnded] = useState(false);
  const [isReady, setIsReady] = useState(false);
  const [isDwelling, setIsDwelling] = useState(false);

  function arriveAt(next: number, isChoice: boolean) {
    position.set(base + next);
    setPhase(isChoice ? 'choice' : 'scene');
  }
  const arriveFirst = useEffectEvent(() => arriveAt(0, false));
  useEffect(() => {
    const end = () => arriveFirst();
    position.set(
      withDelay(
        POSTERS_FADE_MS,
        withSequence(
          withTiming(count - 0.15, move(250, Easing.out(Easing.quad))),
          withTiming(base + 0.12, {
            duration: 1_900,
            easing: Easing.bezier(0.45, 0, 0.2, 1),
            ...evenWhenReduced,
          }),
          withTiming(
            base,
            move(350, Easing.inOut(Easing.quad)),
            isFinished => isFinished && scheduleOnRN(end),
          ),
        ),
        evenWhenReduced.reduceMotion,
      ),
    );
  }, [position, base, count]);

  function openTrailer() {
    setIsReady(false);
    setIsDwelling(false);
    setPhase('trailer');
  }
  function moveTo(slot: number, isChoice: boolean) {
    const next = getSeriesAt(slot, count);
    setIndex(next);
    setPhase('moving');
    const end = () => arriveAt(next, isChoice);
    position.set(withTiming(slot, move(700, inOut), isFinished => isFinished && scheduleOnRN(end)));
  }

  const waits = {
    scene: SCENE_MS,
    trailer: isReady ? TRAILER_MS : TRAILER_WAITS_MS,
    choice: isDwelling ? DWELL_MS : 0,
    spinning: 0,
    closing: 0,
    moving: 0,
  }[phase];
  const progress = useCountdown({
    durationMs: waits,
    turn: index,
    isOff: waits === 0,
    isPaused,
    onEnd() {
      if (phase !== 'trailer') openTrailer();
      else if (isReady) setPhase('closing');
      else setIsReady(true);
    },
  });

  /** The viewer takes over. */
  function choose(slot: number) {
    setHasEnded(true);
    setIsDwelling(getSeriesAt(slot, count) !== index);
    moveTo(slot, true);
  }
  return {
    phase,
    index,
    isReady,
    position,
    progress,
    slotsCount,
    markReady: () => setIsReady(true),
    closeTrailer: () => setPhase('closing'),
    endTrailer() {
      if (!hasEnded && index + 1 < count) return moveTo(base + index + 1, false);
      setHasEnded(true);
      setPhase('choice');
    },
    stopDwelling: () => setIsDwelling(false),
    settleOn(slot: number) {
      const next = getSeriesAt(slot, count);
      position.set(base + next);
      setIsDwelling(next !== index);
      setIndex(next);
    },
    chooseSlot: choose,
    chooseSeries: (next: number) => choose(base + next),
  };
}
