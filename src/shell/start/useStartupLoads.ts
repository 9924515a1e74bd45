import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markServiceInitEnd, markServiceInitStart} from '#/analytics/spans/marks';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {getPhKeys} from '#/features/catalogue/series/getPhKeys';
import {getAppAttribution} from '#/features/identity/account/attributionDocument';
import {getFinishedEpisodesEvents} from '#/features/identity/account/finishedEpisodesEvents';
import {selectorIsReqComplete} from '#/state/app/appSelectors';
import {setAppLoadingDataFinished, setReqComplete} from '#/state/app/appSlice';
import {selectorEpisodeFinishedTrackData} from '#/state/catalogue/seriesSelectors';
import {setEpisodeFinishedTrackData} from '#/state/catalogue/seriesSlice';

import {getServerTimeStamp} from './getServerTimeStamp';
import {useViewerToLoadFor} from './useViewerToLoadFor';

const SPAN = 'app_loading_data';

/** What the splash waits for. Requests never throw: one that fails holds up nothing. */
const loadAll = (userId: string) =>
  Promise.all([
    dispatch(getFinishedEpisodesEvents({userId})),
    dispatch(getAppAttribution()),
    dispatch(getServerTimeStamp({})),
    dispatch(getPhKeys({})),
  ]);

/** Runs the loads once for each viewer and start. */
export function useStartupLoads() {
  const userId = useViewerToLoadFor();
  const isComplete = useAppSelector(selectorIsReqComplete);

  useEffect(() => {
    if (!userId || isComplete) return undefined;
    let isCurrent = true;
    const heldEvent = selectorEpisodeFinishedTrackData(getState());
    markServiceInitStart(SPAN);
    void loadAll(userId).then(() => {
      // Another viewer's loads are under way by now.
      if (!isCurrent) return;
      dispatch(setAppLoadingDataFinished(true));
      markServiceInitEnd(SPAN);
      dispatch(setReqComplete(true));
      if (!heldEvent) return;
      AnalyticsModule.getInstance().logEvent('episode_finished', heldEvent);
      dispatch(setEpisodeFinishedTrackData(null));
    });
    return () => {
      isCurrent = false;
    };
  }, [isComplete, userId]);
}
