import {useHardwareBackHandler} from './useHardwareBackHandler';

/**
 * `useHardwareBackHandler` for what comes and goes within a component, or as a screen's first child. Children register
 * before their parent: asked by the screen itself, what lies over it from the start would come second.
 */
export function WayBack({onBack}: {onBack: () => void}) {
  useHardwareBackHandler(onBack);
  return null;
}
