import {useEffect, useState} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppSelector} from '#/core/store/hooks';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {clock} from '#/platform/clock/clock';
import {selectorIsSaveTooltipVisible} from '#/state/library/savedSelectors';

const CONTROLS_STAY_MS = 5 * ONE_SECOND_IN_MS;

/** Clears the picture of its controls while it plays. Returns what keeps them up a while longer. */
export function useControlsTimer(controls: PlayerControls) {
  const {isInViewport, paused, showPoster, showControls, setShowControls} = controls;
  const isPointingAtControl = useAppSelector(selectorIsSaveTooltipVisible);
  const [resets, setResets] = useState(0);
  const isDue = isInViewport && showControls && !paused && !showPoster && !isPointingAtControl;
  useEffect(() => {
    if (!isDue) return undefined;
    const time = appLaunchParamsUtils.playerControlsHideTimeoutMs ?? CONTROLS_STAY_MS;
    return clock.after(time, () => setShowControls(false));
  }, [isDue, resets, setShowControls]);
  return () => setResets(count => count + 1);
}
