import {type RefObject, useEffect, useState} from 'react';
import {Easing, type SharedValue, useSharedValue} from 'react-native-reanimated';

import {clock} from '#/platform/clock/clock';
import {type CarouselRef} from '#/ui/lists/Carousel';
import {isAtRest} from '#/ui/lists/carouselLayout';

const PAUSE_MS = 2_600;
const TURN_MS = 1_100;
const VIEWER_MOVE_MS = 600;

const turns = Easing.bezierFn(0.4, 0, 0.2, 1);
const followsFinger = Easing.bezierFn(0.25, 1, 0.5, 1);

type Options = {
  carousel: RefObject<CarouselRef | null>;
  /** In slides. */
  progress: SharedValue<number>;
  /** Whether the carousel moves on by itself. */
  isTurning: boolean;
};

/**
 * How the channel's carousels move: calmly by themselves, at once for the viewer. A carousel has one animation for both,
 * whose curve looks who has started the move.
 */
export function useSlideMotion({carousel, progress, isTurning}: Options) {
  const movesByItself = useSharedValue(false);
  const [touches, setTouches] = useState(0);

  useEffect(() => {
    if (!isTurning) return undefined;
    let cancel = clock.after(PAUSE_MS, turn);
    function turn() {
      // Not from under a finger.
      const canTurn = isAtRest(progress.get());
      if (canTurn) {
        movesByItself.set(true);
        carousel.current?.next();
      }
      cancel = clock.after(canTurn ? TURN_MS + PAUSE_MS : PAUSE_MS, turn);
    }
    return () => cancel();
    // A touch begins the pause anew.
  }, [carousel, isTurning, movesByItself, progress, touches]);

  function easing(time: number) {
    'worklet';
    return movesByItself.value ? turns(time) : followsFinger(Math.min(1, (time * TURN_MS) / VIEWER_MOVE_MS));
  }
  return {
    animation: {duration: TURN_MS, easing},
    /** Before the viewer moves the carousel in any way. */
    markUserMove() {
      movesByItself.set(false);
      setTouches(count => count + 1);
    },
  };
}
