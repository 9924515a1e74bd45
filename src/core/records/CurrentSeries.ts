import {type SeriesRecord} from './SeriesRecord';

/** The series in the player, in the viewer's language. */
export type CurrentSeries = Pick<
  SeriesRecord,
  'videoId' | 'originalName' | 'name' | 'squareCover' | 'coverUrl' | 'seriesType'
> & {
  /** Of its two sets of episodes. */
  isAlternative?: boolean;
};
