import {type EpisodeRecord} from './EpisodeRecord';
import {type SeriesRecord} from './SeriesRecord';

export type ExploreEpisode = Omit<EpisodeRecord, 'id' | 'chapterId'> &
  Partial<Pick<EpisodeRecord, 'id' | 'chapterId'>>;

export type ExploreSeries = Omit<SeriesRecord, 'id' | 'status'> &
  Partial<Pick<SeriesRecord, 'id' | 'status'>> & {firstEpisode?: ExploreEpisode};

/** One clip of the Explore feed. */
export type ExploreFeedItem = {series: ExploreSeries; type?: string};
