import {type RootState} from '#/core/store/RootState';
import {
  selectorDownloadEpisodesBySeriesId,
  selectorDownloadSeriesMetaById,
  selectorSeriesQuality,
} from '#/state/downloads/downloadSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

/** What events tell of a series' download. */
export const describeDownload = (state: RootState, seriesId: string) => ({
  series_name: selectorDownloadSeriesMetaById(state, seriesId)?.name ?? '',
  episode_number: String(Object.keys(selectorDownloadEpisodesBySeriesId(state, seriesId)).length),
  quality: selectorSeriesQuality(state, seriesId),
  user_email: selectorUser(state)?.email ?? '',
});
