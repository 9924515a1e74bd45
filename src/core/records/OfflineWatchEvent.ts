/** A watch event kept until it can be sent. */
export type OfflineWatchEvent = {
  /** Type, series id and episode id joined by colons. */
  id: string;
  /** Who watched: nobody else may send it. */
  userId: string;
  type: 'media-play' | 'media-complete';
  seriesId: string;
  episodeId: string;
  episodePosition: number;
  totalEpisodes: number;
  eventTime: string;
  isSeriesFinished: boolean;
  durationSeconds?: number;
};
