import {type EpisodeRecord} from './EpisodeRecord';
import {type SeriesRecord} from './SeriesRecord';
import {type TagRecord} from './TagRecord';

/** An element of `promoVideos` in `explorePromoVideos/{videoId}`. */
export type PreviewCreative = Pick<
  EpisodeRecord,
  'status' | 'vid' | 'byteVideoUrls' | 'position' | 'endTime'
> & {
  uploadedAt?: string;
  isPromo?: boolean;
};

/** The clip that previews a series. */
export type EpisodeToPlay = Partial<EpisodeRecord> & PreviewCreative;

export type RecommendedSeries = SeriesRecord & {
  episodeToPlay?: EpisodeToPlay;
  tagsDetailed?: TagRecord[];
  /** "matched" when the series fits what the viewer loved most. */
  postPlayMatch?: string;
  /** Added beside the viewer's personal picks. */
  isPostPlaySupplement?: boolean;
};

/** A candidate for a recommendation, with the episode to open. */
export type RecommendedSeriesInfo = {id: string; position: number | null};
