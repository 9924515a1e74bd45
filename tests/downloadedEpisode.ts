import {type DownloadEpisode} from '#/core/records/DownloadEpisode';

/** An episode of the series "s" that is on the device. */
export const downloadedEpisode = (id: string, position = 1): DownloadEpisode => ({
  id,
  seriesId: 's',
  position,
  videoUrl: '',
  status: 'completed',
  progress: 1,
  downloadedBytes: 1,
  totalBytes: 1,
  subtitleLang: null,
  subtitlePath: null,
});
