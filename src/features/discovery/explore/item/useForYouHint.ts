import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {clock} from '#/platform/clock/clock';
import {selectorHasSeenForYouToggleTooltip} from '#/state/profile/userSelectors';
import {setHasSeenForYouToggleTooltip} from '#/state/profile/userSlice';

const STAYS_MS = 3 * ONE_SECOND_IN_MS;

/** Points once at the switch, as soon as a clip plays. Who goes on has seen it. */
export function useForYouHint(isInViewport: boolean, isVideoPlaying: boolean) {
  const dispatch = useAppDispatch();
  const isFocused = useFocusAfterTabTransition();
  const hasPlayed = useHasBeen(isVideoPlaying && isInViewport);
  const isVisible =
    !useAppSelector(selectorHasSeenForYouToggleTooltip) && hasPlayed && isInViewport && isFocused;
  useEffect(() => {
    if (!isVisible) return undefined;
    const close = () => void dispatch(setHasSeenForYouToggleTooltip(true));
    const cancel = clock.after(STAYS_MS, close);
    return () => {
      cancel();
      close();
    };
  }, [isVisible, dispatch]);
  return {isVisible, close: () => void dispatch(setHasSeenForYouToggleTooltip(true))};
}
