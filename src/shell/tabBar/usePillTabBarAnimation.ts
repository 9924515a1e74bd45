import {useEffectEvent, useLayoutEffect, useRef} from 'react';
import {Gesture} from 'react-native-gesture-handler';
import {
  useAnimatedReaction,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import {scheduleOnUI} from 'react-native-worklets';

import {arrive, commit, isArriving, type PillMotion, snap, touchDown, touchUp} from './pillMotion';
import {getSpringState, TAB_PLATE_SLIDE_SPRING} from './spring';

type PillTabs = {
  /** The plate only slides. */
  isPlain: boolean;
  activeRouteKey: string;
  activeIndex: number;
  tabCount: number;
  slotWidth: number;
};

/** Moves the pill's plate with the navigator and with the fingers on its row. */
export function usePillTabBarAnimation(tabs: PillTabs) {
  const {isPlain, activeRouteKey, activeIndex, tabCount, slotWidth} = tabs;
  const motion: PillMotion = {
    isReduced: useReducedMotion(),
    isPlain,
    slide: useSharedValue({from: activeIndex, velocity: 0, to: activeIndex}),
    slideClock: useSharedValue(0),
    selectedIndex: useSharedValue(activeIndex),
    arrivingIndex: useSharedValue(-1),
    litIndex: useSharedValue(activeIndex),
    fingerIndex: useSharedValue(-1),
    pressedIndex: useSharedValue(-1),
    liftedIndex: useSharedValue(-1),
    lens: useSharedValue(0),
    plateLift: useSharedValue(1),
    glintProgress: useSharedValue(0),
    glintOpacity: useSharedValue(0),
    glintDirection: useSharedValue(1),
    liftTimer: useSharedValue(0),
    lensTimer: useSharedValue(0),
  };
  const {slide, slideClock, arrivingIndex} = motion;
  const slideState = useDerivedValue(() =>
    getSpringState(slide.value, slideClock.value, TAB_PLATE_SLIDE_SPRING),
  );
  useAnimatedReaction(
    () => isArriving(arrivingIndex.value, slideState.value.position),
    hasArrived => {
      if (hasArrived) arrive(motion);
    },
  );

  const moveTo = useEffectEvent((index: number, slides: boolean) =>
    scheduleOnUI(slides ? commit : snap, motion, index),
  );
  const lastRouteKey = useRef(activeRouteKey);
  useLayoutEffect(() => {
    moveTo(activeIndex, lastRouteKey.current !== activeRouteKey);
    lastRouteKey.current = activeRouteKey;
  }, [activeRouteKey, activeIndex, isPlain]);

  // Only looks on: the tabs themselves take the touches.
  const gesture = Gesture.Manual()
    .onTouchesDown(({allTouches}) => {
      const [touch] = allTouches;
      if (!touch || allTouches.length > 1) return;
      touchDown(motion, Math.min(tabCount - 1, Math.max(0, Math.floor(touch.x / slotWidth))));
    })
    .onTouchesUp(({numberOfTouches}, manager) => {
      if (numberOfTouches > 0) return;
      touchUp(motion);
      manager.fail();
    })
    .onTouchesCancelled(() => touchUp(motion));

  return {...motion, slideState, gesture};
}

export type PillAnimation = ReturnType<typeof usePillTabBarAnimation>;
