import {useEffect, useRef} from 'react';

import {setIsNewSeriesQueueResolved} from '#/app/state/appSlice';
import {getLastTwoMonthsSeriesByLikes} from '#/catalogue/requests/getLastTwoMonthsSeriesByLikes';
import {isOlderThan} from '#/core/clock/isOlderThan';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {getServerNow} from '#/core/state/getServerNow';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {selectorUserCreatedAt} from '#/profile/state/userSelectors';

import {useViewerToLoadFor} from './useViewerToLoadFor';

/** Loads what a launch modal may recommend, to viewers who have been here for a week. */
export function useNewSeriesCandidates() {
  const userId = useViewerToLoadFor();
  const createdAt = useAppSelector(selectorUserCreatedAt);
  const isAsked = useRef(false);
  useEffect(() => {
    if (!userId || isAsked.current) return;
    if (isOlderThan(createdAt || null, getServerNow(getState()), SEVEN_DAYS_IN_HOURS)) {
      isAsked.current = true;
      void dispatch(getLastTwoMonthsSeriesByLikes()).then(() => dispatch(setIsNewSeriesQueueResolved(true)));
    } else dispatch(setIsNewSeriesQueueResolved(true));
  }, [createdAt, userId]);
}
