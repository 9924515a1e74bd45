import {useWarmRecommendedDownloads} from './recommended/useRecommendedDownloads';
import {useDownloadListener} from './tasks/useDownloadListener';

/** What goes on with downloads whatever is on the screen. */
export function Behaviours() {
  useDownloadListener();
  useWarmRecommendedDownloads();
  return null;
}
