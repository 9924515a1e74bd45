import {useEffect, useRef} from 'react';

import {setIsNewSeriesQueueResolved} from '#/app/state/appSlice';
import {getLastTwoMonthsSeriesByLikes} from '#/catalogue/requests/getLastTwoMonthsSeriesByLikes';
import {isOlderThan} from '#/core/clock/isOlderThan';
import {getServerClockNow} from '#/core/clock/serverClock';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {selectorServerTimeFetchedAt, selectorServerTimeStamp} from '#/core/state/rewardsSelectors';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {selectorUserCreatedAt} from '#/profile/state/userSelectors';

import {useViewerToLoadFor} from './useViewerToLoadFor';

function getServerTime() {
  const state = getState();
  return getServerClockNow(selectorServerTimeStamp(state), selectorServerTimeFetchedAt(state));
}

/** Loads what a launch modal may recommend, to viewers who have been here for a week. */
export function useNewSeriesCandidates() {
  const userId = useViewerToLoadFor();
  const createdAt = useAppSelector(selectorUserCreatedAt);
  const isAsked = useRef(false);
  useEffect(() => {
    if (!userId || isAsked.current) return;
    if (isOlderThan(createdAt || null, getServerTime(), SEVEN_DAYS_IN_HOURS)) {
      isAsked.current = true;
      void dispatch(getLastTwoMonthsSeriesByLikes()).then(() => dispatch(setIsNewSeriesQueueResolved(true)));
    } else dispatch(setIsNewSeriesQueueResolved(true));
  }, [createdAt, userId]);
}
