import {needed, recordOf, type Shape, text} from '../documents/Shape';
import {type EpisodeRecord} from './EpisodeRecord';
import {clipShape} from './RecommendedSeries';
import {seriesCopyShape, type SeriesRecord} from './SeriesRecord';

export type ExploreEpisode = Omit<EpisodeRecord, 'id' | 'chapterId'> &
  Partial<Pick<EpisodeRecord, 'id' | 'chapterId'>>;

export type ExploreSeries = Omit<SeriesRecord, 'id'> &
  Partial<Pick<SeriesRecord, 'id'>> & {firstEpisode?: ExploreEpisode};

/** One clip of the Explore feed. */
export type ExploreFeedItem = {series: ExploreSeries; type?: string};

export const exploreFeedItemShape: Shape<ExploreFeedItem> = {
  // Without a clip there is nothing to play.
  series: needed(recordOf<ExploreSeries>({...seriesCopyShape, firstEpisode: needed(recordOf(clipShape))})),
  type: text,
};
