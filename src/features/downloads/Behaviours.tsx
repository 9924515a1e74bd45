import {NewNoConnectionModal} from './connectivity/NewNoConnectionModal';
import {useWarmRecommendedDownloads} from './recommended/useRecommendedDownloads';
import {useDownloadListener} from './tasks/useDownloadListener';
import {useOfflineWatchQueueFlush} from './watching/useOfflineWatchQueueFlush';

/** What goes on with downloads, and without a network, whatever is on the screen. */
export function Behaviours() {
  useDownloadListener();
  useOfflineWatchQueueFlush();
  useWarmRecommendedDownloads();
  return <NewNoConnectionModal />;
}
