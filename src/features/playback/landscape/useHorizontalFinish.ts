import {useAppSelector} from '#/core/store/hooks';
import {selectorIsHorizontalFinishPending} from '#/state/playback/playerSelectors';

import {useHasTurned} from './useHasTurned';

/** A player that is left in landscape stands upright, so that the next screen may come. */
export const useIsHorizontalFinishReady = () =>
  useHasTurned({isAwaited: useAppSelector(selectorIsHorizontalFinishPending)});

/** The device still turns upright: what follows the player has to wait. */
export function useIsHorizontalFinishContentHidden() {
  const isReady = useIsHorizontalFinishReady();
  return useAppSelector(selectorIsHorizontalFinishPending) && !isReady;
}
