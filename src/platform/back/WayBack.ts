import {useHardwareBackHandler} from './useHardwareBackHandler';

/**
 * `useHardwareBackHandler` as a screen's first child. Children register before their parent: asked by the screen itself,
 * what lies over it from the start would come second.
 */
export function WayBack({onBack}: {onBack: () => void}) {
  useHardwareBackHandler(onBack);
  return null;
}
