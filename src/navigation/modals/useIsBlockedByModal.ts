import {useAppSelector} from '#/core/store/hooks';
import {selectorIsCovered} from '#/state/app/layers';

const selectIsCovered = selectorIsCovered('screen');

/** Something lies in front of the screen: what plays or counts down on it stops. */
export const useIsBlockedByModal = () => useAppSelector(selectIsCovered);
