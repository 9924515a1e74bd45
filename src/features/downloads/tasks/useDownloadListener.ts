import {useEffect} from 'react';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {useAppSelector} from '#/core/store/hooks';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {videoDownloads} from '#/platform/downloads/videoDownloads';
import {selectorIsAllServicesInitialized, selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {downloadListener} from './downloadListener';
import {reconcileDownloads} from './reconcileDownloads';

/** Downloads go on as soon as the app has started. */
export function useDownloadListener() {
  const isReady = useAppSelector(
    state => selectorIsBytePlusInitialized(state) && selectorIsAllServicesInitialized(state),
  );
  useEffect(() => {
    if (!isReady) return;
    videoDownloads.setDownloadListener(downloadListener);
    reconcileDownloads().catch(error =>
      crashReporter.recordError(error, ErrorIds.downloadEpisodeCreateTaskFailed),
    );
  }, [isReady]);
}
