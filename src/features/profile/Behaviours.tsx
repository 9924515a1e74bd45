import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';

const START_IS_OVER_MS = 4 * ONE_SECOND_IN_MS;

/** Has the tab's code at hand when the viewer comes, without taking room from the start. */
export function Behaviours() {
  const isStarted = useAppSelector(selectorIsSplashScreenHidden);
  useEffect(() => {
    if (!isStarted) return;
    return clock.after(START_IS_OVER_MS, () => void import('./me/MeTab').catch(() => undefined));
  }, [isStarted]);
  return null;
}
