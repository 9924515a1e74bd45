/*
 * Registers the download screens and what runs above them. A screen's module is imported only when
 * its loader is called, while `Behaviours` comes at once because its hooks must work on whatever
 * screen is open.
 */
import {type Feature} from '#/navigation/Feature';
import {lazyScreen} from '#/navigation/lazyScreen';

import {Behaviours} from './Behaviours';

export const downloadsFeature: Feature = {
  screens: {
    DOWNLOAD_LIBRARY: lazyScreen(
      async () => (await import('./library/DownloadLibraryScreen')).DownloadLibraryScreen,
    ),
    DOWNLOAD_SERIES_DETAIL: lazyScreen(
      async () => (await import('./series/DownloadSeriesDetailScreen')).DownloadSeriesDetailScreen,
    ),
    BACK_ONLINE: lazyScreen(async () => (await import('./connectivity/BackOnlineScreen')).BackOnlineScreen),
  },
  Overlay: Behaviours,
};
