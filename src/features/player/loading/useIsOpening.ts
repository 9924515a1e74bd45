import {useAppSelector} from '#/core/store/hooks';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';

import {type CellLayerProps} from '../cell/CellLayer';

/** Whether this episode is the visit's first and has no picture yet: the pressed poster stands in its place. */
export function useIsOpening({isInViewport, hasPicture}: CellLayerProps['controls']) {
  const isChecking = useAppSelector(selectorIsCheckingFirstPlaybackTime);
  return isChecking && isInViewport && !hasPicture;
}
