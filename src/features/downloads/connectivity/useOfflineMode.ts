/*
 * Joins the network flag with the state of the downloads, so that callers share one meaning of
 * being offline with something to watch.
 */
import {useAppSelector} from '#/core/store/hooks';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {selectorCompletedSeriesIds, selectorHasAnyDownloads} from '#/state/downloads/downloadViews';

/** Whether the app is offline, and what there is to watch then. */
export function useOfflineMode() {
  const isOffline = !useAppSelector(selectorNetworkAvailable);
  // Compares inside the selector: going from two completed series to three gives `true` again and
  // renders nothing.
  const hasCompletedDownloads = useAppSelector(state => selectorCompletedSeriesIds(state).length > 0);
  const hasAnyDownloads = useAppSelector(selectorHasAnyDownloads);
  const shouldShowDownloadLibrary = isOffline && hasCompletedDownloads;
  return {isOffline, hasCompletedDownloads, hasAnyDownloads, shouldShowDownloadLibrary};
}
