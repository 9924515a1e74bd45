import {useReducedMotion} from 'react-native-reanimated';

import {selectorIsScreenAnimationEnabled} from '#/app/state/appSelectors';
import {useAppSelector} from '#/core/store/hooks';

export function useIsTabChangeAnimated() {
  const isReduced = useReducedMotion();
  return useAppSelector(selectorIsScreenAnimationEnabled) && !isReduced;
}
