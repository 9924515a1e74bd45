import {filledText, flag, listOf, number, or, recordOf, type Shape, text} from '../documents/Shape';
import {episodeShape, type EpisodeRecord} from './EpisodeRecord';
import {seriesCopyShape, type SeriesRecord} from './SeriesRecord';
import {tagShape, type TagRecord} from './TagRecord';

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

export const clipShape: Shape<EpisodeToPlay> = {
  ...episodeShape,
  id: filledText,
  chapterId: filledText,
  position: or(number, 0),
  uploadedAt: text,
  isPromo: flag,
};

/** As functions and the search answer with series. */
export const recommendedSeriesShape = {
  ...seriesCopyShape,
  episodeToPlay: recordOf(clipShape),
  tagsDetailed: listOf(recordOf(tagShape)),
  postPlayMatch: text,
  isPostPlaySupplement: flag,
};
