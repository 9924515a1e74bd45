import {useReducedMotion} from 'react-native-reanimated';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsScreenAnimationEnabled} from '#/state/app/appSelectors';

export function useIsTabChangeAnimated() {
  const isReduced = useReducedMotion();
  return useAppSelector(selectorIsScreenAnimationEnabled) && !isReduced;
}
