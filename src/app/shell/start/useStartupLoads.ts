import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markServiceInitEnd, markServiceInitStart} from '#/analytics/spans/marks';
import {selectorIsReqComplete} from '#/app/state/appSelectors';
import {setAppLoadingDataFinished, setReqComplete} from '#/app/state/appSlice';
import {getPhKeys} from '#/catalogue/requests/getPhKeys';
import {selectorEpisodeFinishedTrackData} from '#/catalogue/state/seriesSelectors';
import {setEpisodeFinishedTrackData} from '#/catalogue/state/seriesSlice';
import {getServerTimeStamp} from '#/core/services/clock/getServerTimeStamp';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {getAppAttribution} from '#/profile/requests/attributionDocument';
import {getFinishedEpisodesEvents} from '#/profile/requests/finishedEpisodesEvents';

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
