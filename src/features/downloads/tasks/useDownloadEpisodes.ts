import {useAppSelector} from '#/core/store/hooks';
import {selectorDownloadEpisodesBySeriesId} from '#/state/downloads/downloadSelectors';
import {selectorHasActiveDownloads, selectorNonSelectableIds} from '#/state/downloads/downloadViews';

export const useDownloadEpisodes = (seriesId: string) => ({
  downloadEpisodes: useAppSelector(state => selectorDownloadEpisodesBySeriesId(state, seriesId)),
  hasActiveDownloads: useAppSelector(selectorHasActiveDownloads),
  nonSelectableIds: useAppSelector(state => selectorNonSelectableIds(state, seriesId)),
});
