import {flag, key, mapOf, needed, number, type Shape, text} from '../documents/Shape';

export type VideoQuality = '1080p' | '720p' | '540p' | '480p';

type VideoUrlsByQuality = Partial<Record<VideoQuality, string>>;

/** A dubbed copy on the vendor's CDN. */
type LocalizedVideoUrls = VideoUrlsByQuality & {vid?: string; bytePosterUrl?: string};

/** A document of a series' `episodes`, `alternativeEpisodes` or `additionalEpisodes`. */
export type EpisodeRecord = {
  /** The document id, added on read. */
  id: string;
  chapterId: string;
  /** The episode number; 0 and below are trailers. */
  position: number;
  status?: string;
  title?: string;
  /** The plain copy, the last fallback. */
  videoUrl?: string;
  /** Plain copies by language. */
  videoUrls?: Partial<Record<string, string>>;
  /** WebVTT files by language. */
  subs?: Partial<Record<string, string>>;
  posterUrl?: string;
  byteVideoUrls?: VideoUrlsByQuality;
  byteLocalizedVideoUrls?: Partial<Record<string, LocalizedVideoUrls>>;
  vid?: string;
  bytePosterUrl?: string;
  /** Set when the episode plays as an excerpt, in seconds. */
  startTime?: number;
  endTime?: number;
  /** Marks what the player's list adds to the main set. */
  isAdditional?: boolean;
  isHorizontal?: boolean;
};

/** Stands in the player's list for an episode that isn't read yet. */
export type EpisodePlaceholder = {
  chapterId: `placeholder_${number}`;
  position: number;
};

export type EpisodeListEntry = EpisodeRecord | EpisodePlaceholder;

export const isEpisodePlaceholder = (episode: EpisodeListEntry): episode is EpisodePlaceholder =>
  !('id' in episode);

export const episodeShape: Shape<EpisodeRecord> = {
  id: key,
  chapterId: key,
  // Queries for it find no texts.
  position: needed(stored => (typeof stored === 'number' ? stored : undefined)),
  status: text,
  title: text,
  videoUrl: text,
  videoUrls: mapOf(text),
  subs: mapOf(text),
  posterUrl: text,
  byteVideoUrls: mapOf(text),
  byteLocalizedVideoUrls: mapOf(mapOf(text)),
  vid: text,
  bytePosterUrl: text,
  startTime: number,
  endTime: number,
  isAdditional: flag,
  isHorizontal: flag,
};
