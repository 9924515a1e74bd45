import {useEffect, useEffectEvent} from 'react';

import {backPress} from './backPress';
import {useScreenEscapeHandler} from './useScreenEscapeHandler';

/** Runs the handler in place of the system's way back: on any back press, on Escape while the screen is focused. */
export function useHardwareBackHandler(handler: () => void) {
  const handleBack = useEffectEvent(handler);
  useEffect(
    () =>
      backPress.subscribe(() => {
        handleBack();
        return true;
      }),
    [],
  );
  useScreenEscapeHandler(() => {
    handler();
    return true;
  });
}
