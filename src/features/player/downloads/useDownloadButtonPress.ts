import {useState} from 'react';

import {isVideoDownloadEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppDispatch} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Series} from '#/navigation/Navigators';
import {setIsBtnAnimationShown} from '#/state/downloads/downloadSlice';

/** Opens the choice of episodes. The switch counts for as long as the player is open. */
export function useDownloadButtonPress(series: SeriesRecord, onBeforeNavigate?: () => void) {
  const dispatch = useAppDispatch();
  const [isDownloadEnabled] = useState(isVideoDownloadEnabled);
  function handleDownloadPress() {
    onBeforeNavigate?.();
    dispatch(setIsBtnAnimationShown(true));
    Navigation.navigate({routeName: Series.DOWNLOAD_EPISODES, params: {series}});
  }
  return {isDownloadEnabled, handleDownloadPress};
}
