import {useEffect, useEffectEvent, useState} from 'react';

import {AppConstants} from '#/core/constants/AppConstants';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {useIsBlockedByModal} from '#/navigation/modals/useIsBlockedByModal';
import {useFocusAfterTabTransition} from '#/navigation/tabs/useFocusAfterTabTransition';
import {clock} from '#/platform/clock/clock';
import {
  selectorIsPersonalCollectionLanding,
  selectorIsRateUsFlowInProgress,
  selectorIsSplashScreenHidden,
} from '#/state/app/appSelectors';
import {setIsMyListTabTooltipVisible} from '#/state/app/appSlice';
import {selectorAreStartupModalsResolved} from '#/state/app/startupModalManagerSelectors';
import {
  selectorHasSeenMyListTabTooltip,
  selectorMyListTabTooltipRequestedAt,
  selectorShouldShowMyListTabTooltip,
} from '#/state/library/savedSelectors';
import {setHasSeenMyListTabTooltip, setShouldShowMyListTabTooltip} from '#/state/library/savedSlice';

const SHORTEST_WAIT_MS = 1000;
const PAUSE_AFTER_TOAST_MS = 1400;
const VISIBLE_TIME_MS = 3000;

const isStartOver = (state: RootState) =>
  selectorAreStartupModalsResolved(state) || selectorIsPersonalCollectionLanding(state);

const selectorIsTooltipDue = (state: RootState) =>
  selectorShouldShowMyListTabTooltip(state) &&
  !selectorHasSeenMyListTabTooltip(state) &&
  !selectorIsRateUsFlowInProgress(state) &&
  selectorIsSplashScreenHidden(state) &&
  isStartOver(state);

/** Points at the My List tab once, after the first save and the toast that confirms it. */
export function useMyListTabTooltipVisibility(enabled = true) {
  const dispatch = useAppDispatch();
  const [isVisible, setIsVisible] = useState(false);
  const isFocused = useFocusAfterTabTransition();
  const isDue = useAppSelector(selectorIsTooltipDue);
  const requestedAt = useAppSelector(selectorMyListTabTooltipRequestedAt) ?? 0;
  const isCovered = useIsBlockedByModal();
  const isWaiting = enabled && isFocused && isDue && !isCovered && !isVisible;

  useEffect(() => {
    if (!isWaiting) return;
    const toastEnd = requestedAt + AppConstants.ADDED_TO_MY_LIST_TOAST_VISIBILITY_TIME;
    const wait = Math.max(SHORTEST_WAIT_MS, toastEnd + PAUSE_AFTER_TOAST_MS - clock.now());
    return clock.after(wait, () => setIsVisible(true));
  }, [isWaiting, requestedAt]);

  function handleClose() {
    setIsVisible(false);
    dispatch(setHasSeenMyListTabTooltip(true));
    dispatch(setShouldShowMyListTabTooltip(false));
  }
  const closeByItself = useEffectEvent(handleClose);

  useEffect(() => {
    if (!isVisible) return;
    dispatch(setIsMyListTabTooltipVisible(true));
    const cancel = clock.after(
      appLaunchParamsUtils.myListTabTooltipVisibleTimeMs ?? VISIBLE_TIME_MS,
      closeByItself,
    );
    return () => {
      cancel();
      dispatch(setIsMyListTabTooltipVisible(false));
    };
  }, [dispatch, isVisible]);

  return {isVisible, handleClose};
}
