import {Navigation} from './Navigation';
import {Series} from './Navigators';

/** Also while something lies above the player. */
export const isSeriesStackActive = () => Navigation.has(Series.ROOT);
