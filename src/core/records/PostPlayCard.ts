import {type EPostPlayAttribute, type EPostPlayBranch} from './PostPlayAnswers';
import {type EpisodeToPlay, type RecommendedSeries} from './RecommendedSeries';
import {type SeriesRecord} from './SeriesRecord';

/** Takes the remaining recommendations along from one post-play to the next. */
export type PostPlayCard = {
  finishedSeries: SeriesRecord;
  lastEpisodeId: string;
  place: string;
  recommendations: RecommendedSeries[];
  /** The preview of each recommendation, by `videoId`. */
  firstEpisodes: Partial<Record<string, EpisodeToPlay>>;
  /** Index in `recommendations` of the card that comes next. */
  nextIndex: number;
  nextCoverUrl: string;
  aiSeriesIds: string[];
  aiResult: string;
  attribute: EPostPlayAttribute | null;
  branch: EPostPlayBranch | null;
  isSkipped: boolean;
  finishedToast?: {seriesName: string; coverUrl: string};
};
