import {useEffect, useState} from 'react';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppSelector} from '#/core/store/hooks';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {clock} from '#/platform/clock/clock';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

const INTERVAL = 10_000;
/** How long one name takes to give way to the next. */
export const ROLL = 600;

/** Counts on from name to name while Home is seen. */
export function useRollingNames(names: readonly string[]) {
  const [turn, setTurn] = useState(0);
  const isSplashHidden = useAppSelector(selectorIsSplashScreenHidden);
  const isRunning = useFocusAfterTabTransition() && isSplashHidden && names.length > 0;
  const content = names.join('\n');

  useEffect(() => {
    if (!isRunning) return undefined;
    const interval = appLaunchParamsUtils.searchPlaceholderRotationIntervalMs ?? INTERVAL;
    return clock.after(interval + (turn > 0 ? ROLL : 0), () => setTurn(turn + 1));
  }, [content, isRunning, turn]);

  return turn;
}
