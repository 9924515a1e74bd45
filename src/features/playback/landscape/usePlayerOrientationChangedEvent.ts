import {useEffect, useRef} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppSelector} from '#/core/store/hooks';
import {selectorIsHorizontalFormat} from '#/state/playback/playerSelectors';

import {getScreenOrientationParam} from '../rules/getScreenOrientationParam';

type Change = {wasHorizontal: boolean; isHorizontal: boolean; place: string};

export const getOrientationChangedParams = ({wasHorizontal, isHorizontal, place}: Change) =>
  wasHorizontal === isHorizontal
    ? null
    : {
        from_orientation: getScreenOrientationParam(wasHorizontal),
        to_orientation: getScreenOrientationParam(isHorizontal),
        place,
      };

/** Tells each change of the player's format, but not the first way back of a player that opened in landscape. */
export function usePlayerOrientationChangedEvent(place: string) {
  const isHorizontal = useAppSelector(selectorIsHorizontalFormat);
  const lastKnown = useRef<boolean>(undefined);
  useEffect(() => {
    const wasHorizontal = lastKnown.current;
    if (wasHorizontal === undefined && isHorizontal) return;
    lastKnown.current = isHorizontal;
    const change =
      wasHorizontal !== undefined && getOrientationChangedParams({wasHorizontal, isHorizontal, place});
    if (change) AnalyticsModule.getInstance().logEvent('player_orientation_changed', change);
  }, [isHorizontal, place]);
}
