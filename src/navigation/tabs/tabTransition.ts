import {Animated, Easing} from 'react-native';
import {type BottomTabNavigationOptions} from '@react-navigation/bottom-tabs';
import {Easing as WorkletEasing, makeMutable, withTiming} from 'react-native-reanimated';

import {type CancelTimer, clock} from '#/platform/clock/clock';
import {createSignal} from '#/platform/signal';

const DURATION = 327;
const CURVE = [0.25, 0, 0.18, 1] as const;
const LONGEST_TRANSITION = 2000;
const SETTLE_SCALE = 0.97;
const LONGEST_SETTLE_WAIT = 600;

/** Design units by which a tab's scene moves aside. */
export const TAB_TRANSITION_SHIFT = 28;

/** Of the tabs when they come back after the recommendations. */
export const RECS_CLOSE_FADE_SCREEN_OPTIONS = {
  animation: 'ios_from_left',
  animationDuration: DURATION,
} as const;

/** What a modal that waited for the series stack to go away leaves for its exit. */
export const ACE_EXIT_ANIMATION_DELAY_MS = 500;

// A scene's opacity over the share of the way that lies behind it.
const STEPS = [0, 0.069, 0.295, 0.541, 0.708, 0.824, 0.9, 0.968, 1];
const LEAVING = [1, 0.87, 0.51, 0.22, 0.1, 0.04, 0.02, 0, 0];
const ARRIVING = [0, 0.05, 0.24, 0.47, 0.65, 0.78, 0.86, 0.94, 1];

/** The same on both sides of the scene's place, which lies at 0. */
function mirror(distances: number[], opacities: number[]) {
  return {
    inputRange: [...distances.toReversed().map(distance => -distance), ...distances.slice(1)],
    outputRange: [...opacities.toReversed(), ...opacities.slice(1)],
  };
}
const LEAVING_OPACITY = mirror(STEPS, LEAVING);
const ARRIVING_OPACITY = mirror(STEPS.map(step => 1 - step).toReversed(), ARRIVING.toReversed());

type TabScene = {isActiveTab: boolean; isVertical: boolean; shift: number};

/** One scene's part in a change of tabs: a short cross-fade in which both scenes slide a little. */
export const getTabTransitionOptions = ({isActiveTab, isVertical, shift}: TabScene) =>
  ({
    transitionSpec: {animation: 'timing', config: {duration: DURATION, easing: Easing.bezier(...CURVE)}},
    sceneStyleInterpolator: ({current: {progress}}) => {
      const offset = Animated.multiply(progress, shift);
      return {
        sceneStyle: {
          opacity: progress.interpolate(isActiveTab ? ARRIVING_OPACITY : LEAVING_OPACITY),
          transform: [isVertical ? {translateY: offset} : {translateX: offset}],
        },
      };
    },
  }) satisfies BottomTabNavigationOptions;

const runningChanged = createSignal();
let isRunning = false;
let cancelLongest: CancelTimer | undefined;

function setRunning(runs: boolean) {
  cancelLongest?.();
  cancelLongest = runs ? clock.after(LONGEST_TRANSITION, markTabTransitionEnded) : undefined;
  if (isRunning === runs) return;
  isRunning = runs;
  runningChanged.emit();
}

/** While it runs, screens hold back what would cost it frames. It ends by itself if nobody says so. */
export const markTabTransitionStarted = () => setRunning(true);
export const markTabTransitionEnded = () => setRunning(false);
export const getIsTabTransitionRunning = () => isRunning;
export const subscribeToTabTransition = (listener: () => void) => runningChanged.subscribe(listener);

/** The scale of all tab scenes. */
export const tabSceneScale = makeMutable(1);
let cancelSettleWait: CancelTimer | undefined;

/** The tabs are about to show again: they grow back to their size as soon as they do. */
export function playTabSceneSettle() {
  tabSceneScale.value = SETTLE_SCALE;
  cancelSettleWait?.();
  cancelSettleWait = clock.after(LONGEST_SETTLE_WAIT, startPendingTabSceneSettle);
}

export function startPendingTabSceneSettle() {
  if (!cancelSettleWait) return;
  cancelSettleWait();
  cancelSettleWait = undefined;
  tabSceneScale.value = withTiming(1, {duration: DURATION, easing: WorkletEasing.bezier(...CURVE)});
}
