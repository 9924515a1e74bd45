import {navigationRef} from './Navigation';
import {Series} from './Navigators';

/** Also while something lies above the player. */
export function isSeriesStackActive() {
  const root = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  return root?.routes.some(({name}) => name === Series.ROOT) ?? false;
}
