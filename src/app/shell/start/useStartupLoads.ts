import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {markServiceInitEnd, markServiceInitStart} from '#/analytics/spans/marks';
import {selectorIsRemoteConfigInit, selectorIsReqComplete} from '#/app/state/appSelectors';
import {setAppLoadingDataFinished, setIsNewSeriesQueueResolved, setReqComplete} from '#/app/state/appSlice';
import {selectorEpisodeFinishedTrackData} from '#/catalogue/state/seriesSelectors';
import {setEpisodeFinishedTrackData} from '#/catalogue/state/seriesSlice';
import {getServerTimeStamp} from '#/core/services/clock/getServerTimeStamp';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {getAppAttribution} from '#/profile/requests/attributionDocument';
import {getFinishedEpisodesEvents} from '#/profile/requests/finishedEpisodesEvents';
import {selectorUser} from '#/profile/state/userSelectors';
import {selectorIsChooseTimeFlowShown} from '#/qa/state/cheatsSelectors';

const SPAN = 'app_loading_data';

/** What the splash waits for. Requests never throw: one that fails holds up nothing. */
const loadAll = (userId: string) =>
  Promise.all([
    dispatch(getFinishedEpisodesEvents({userId})),
    dispatch(getAppAttribution()),
    dispatch(getServerTimeStamp({})),
  ]);

/** Runs the loads once for each viewer and start. */
export function useStartupLoads() {
  const userId = useAppSelector(selectorUser)?.userId;
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const isChoosingTime = useAppSelector(selectorIsChooseTimeFlowShown);
  const isComplete = useAppSelector(selectorIsReqComplete);
  const canLoad = isConfigured && !isChoosingTime;

  useEffect(() => {
    if (!canLoad || !userId || isComplete) return undefined;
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
  }, [canLoad, isComplete, userId]);

  useEffect(() => {
    // Nothing is loaded yet from which a premiere could be chosen.
    if (canLoad && userId) dispatch(setIsNewSeriesQueueResolved(true));
  }, [canLoad, userId]);
}
