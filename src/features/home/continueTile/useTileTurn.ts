import {startTransition, useEffect, useState} from 'react';
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

const COMES_AFTER_MS = 400;
const COLLAPSES_AFTER_MS = 5_000;

/**
 * The tile comes once the top of Home, where the begun series are, has been scrolled away. It says what it is for, then
 * it makes itself small. Where it would cover buttons it stays away, and comes back small.
 */
export function useTileTurn(scrollY: SharedValue<number>, isWanted: boolean, isInTheWay: boolean) {
  const {height} = useDimensions();
  const [isTopAway, setIsTopAway] = useState(false);
  const [isVisible, setIsVisible] = useState(false);
  const [isExpanded, setIsExpanded] = useState(true);
  useAnimatedReaction(
    () => scrollY.value > height,
    (isAway, wasAway) => {
      if (isAway !== wasAway) scheduleOnRN(setIsTopAway, isAway);
    },
  );

  const isDue = isWanted && isTopAway && !isInTheWay;
  if (isInTheWay && isExpanded) setIsExpanded(false);
  useEffect(
    () => clock.after(isDue ? COMES_AFTER_MS : 0, () => startTransition(() => setIsVisible(isDue))),
    [isDue],
  );
  useEffect(() => {
    if (!isVisible || !isExpanded) return;
    const time = appLaunchParamsUtils.continueWatchingCollapseTimeMs ?? COLLAPSES_AFTER_MS;
    return clock.after(time, () => setIsExpanded(false));
  }, [isExpanded, isVisible]);
  // Skipped, it goes at once, whatever else is being drawn.
  return {isVisible: isVisible && isDue, isExpanded};
}
