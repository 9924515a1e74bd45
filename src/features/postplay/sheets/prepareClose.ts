import {CommonActions} from '@react-navigation/native';

import {navigationRef} from '#/navigation/Navigation';

/** Tells the stack that the player closes with how it is to go, unless another player lies below this one. */
export function prepareClose(isRecsCloseFade: boolean) {
  const stack = navigationRef.isReady() ? navigationRef.getRootState()?.routes.at(-1) : undefined;
  if (!stack || (stack.state?.routes.length ?? 0) > 1) return;
  // With what it was opened for still in them, new parameters would open that again.
  const params = {isRecsCloseFade, screen: undefined, params: undefined};
  navigationRef.dispatch({...CommonActions.setParams(params), source: stack.key});
}
