import {flag, number, or, type Shape, text} from '../documents/Shape';

export type DownloadStatus = 'queued' | 'downloading' | 'paused' | 'completed' | 'failed';

export type SubtitleSource = {language: string; address: string};

/** One downloaded or downloading episode. */
export type DownloadEpisode = {
  /** The episode's `chapterId`, and the id of its download task. */
  id: string;
  seriesId: string;
  vid?: string;
  position: number;
  bytePosterUrl?: string;
  videoUrl: string;
  status: DownloadStatus;
  /** From 0 to 1. */
  progress: number;
  downloadedBytes: number;
  totalBytes: number;
  /** Where the subtitles come from, when the viewer wants any. */
  subtitleSource?: SubtitleSource;
  subtitleLang: string | null;
  subtitlePath: string | null;
};

/** What the screens show of a downloaded series while offline. */
export type DownloadSeriesMeta = {
  name: string;
  description: string;
  coverUrl: string;
  /** Episodes of the series, not of the download. */
  totalEpisodes: number;
  resizeMode?: string;
  seriesType?: string;
  ageRestricted?: boolean;
};

export const downloadSeriesMetaShape: Shape<DownloadSeriesMeta> = {
  name: or(text, ''),
  description: or(text, ''),
  coverUrl: or(text, ''),
  totalEpisodes: or(number, 0),
  resizeMode: text,
  seriesType: text,
  ageRestricted: flag,
};

/** Where the viewer is in a downloaded series. */
export type OfflineHistoryEntry = {lastEpisodePosition: number; finished: boolean};
