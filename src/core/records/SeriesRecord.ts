import {
  filledText,
  flag,
  key,
  listOf,
  mapOf,
  needed,
  number,
  or,
  recordOf,
  type Shape,
  text,
} from '../documents/Shape';

/** What a series is called and looks like in one language: `series/{videoId}/localization/{lang}`. */
type SeriesLocalization = {name?: string; description?: string; coverUrl?: string};

/** By language code; holds only the languages that were read and have a document. */
export type SeriesLocalizations = Partial<Record<string, SeriesLocalization>>;

/** A promotional excerpt of one episode, in seconds. */
export type EpisodePart = {position: number; startTime: number; endTime?: number; videoUrl?: string};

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
  status?: SeriesStatus;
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

export const localizationShape: Shape<SeriesLocalization> = {name: text, description: text, coverUrl: text};

const episodePartShape: Shape<EpisodePart> = {
  position: needed(number),
  startTime: or(number, 0),
  endTime: number,
  videoUrl: text,
};

export const seriesShape: Shape<SeriesRecord> = {
  id: key,
  videoId: key,
  name: or(text, ''),
  originalName: text,
  description: text,
  coverUrl: or(text, ''),
  clearCover: text,
  squareCover: text,
  logoUrl: text,
  coverBlurHash: text,
  tags: listOf(text),
  cast: listOf(text),
  likes: number,
  status: text,
  releaseDate: text,
  newUntil: text,
  seriesType: text,
  isExclusive: flag,
  isGoldExclusive: flag,
  isPrePremiere: flag,
  isRemoveContentApp: flag,
  totalEpisodes: number,
  totalAlternativeEpisodes: number,
  totalAdditionalEpisodes: number,
  episodeParts: listOf(recordOf(episodePartShape)),
  recommendedSeriesIds: listOf(text),
  removeAiRecommendations: flag,
  byteVideoLangs: listOf(text),
  rating: number,
  resizeMode: text,
  ageRestricted: flag,
  langs: listOf(text),
  deepLink: text,
  emailTriggerPosition: text,
  localization: mapOf(recordOf(localizationShape)),
};

/** A copy of a series that stands somewhere else, under any name. */
export const seriesCopyShape = {...seriesShape, id: filledText, videoId: needed(filledText)};
