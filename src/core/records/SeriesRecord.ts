/** What a series is called and looks like in one language: `series/{videoId}/localization/{lang}`. */
type SeriesLocalization = {name?: string; description?: string; coverUrl?: string};

/** By language code; holds only the languages that were read and have a document. */
export type SeriesLocalizations = Partial<Record<string, SeriesLocalization>>;

/** A promotional excerpt of one episode, in seconds. */
export type EpisodePart = {position: number; startTime: number; endTime: number; videoUrl?: string};

type SeriesStatus = 'prod' | 'stage';

/** The document `series/{videoId}`; documents may lack every optional field. */
export type SeriesRecord = {
  /** The document id, added on read; equals `videoId`. */
  id: string;
  videoId: string;
  name: string;
  /** The title under which analytics report the series. */
  originalName?: string;
  /** May hold inline markup. */
  description?: string;
  coverUrl: string;
  clearCover?: string;
  squareCover?: string;
  logoUrl?: string;
  coverBlurHash?: string;
  /** Ids of tags. */
  tags?: string[];
  /** Slugs of actors, the leading one first. */
  cast?: string[];
  likes?: number;
  status: SeriesStatus;
  /** A calendar date, or "stayTuned" while none is announced. */
  releaseDate?: string;
  newUntil?: string;
  /** "AI Series" and "Movie" are special; anything else is a live-action series. */
  seriesType?: string;
  isExclusive?: boolean;
  isGoldExclusive?: boolean;
  isPrePremiere?: boolean;
  isRemoveContentApp?: boolean;
  totalEpisodes?: number;
  totalAlternativeEpisodes?: number;
  totalAdditionalEpisodes?: number;
  episodeParts?: EpisodePart[];
  recommendedSeriesIds?: string[];
  removeAiRecommendations?: boolean;
  /** Languages with a dubbed copy. */
  byteVideoLangs?: string[];
  rating?: number;
  resizeMode?: string;
  ageRestricted?: boolean;
  langs?: string[];
  deepLink?: string;
  emailTriggerPosition?: string;
  /** Present on full records only: what lists and links pass around lacks it. */
  localization?: SeriesLocalizations;
};
