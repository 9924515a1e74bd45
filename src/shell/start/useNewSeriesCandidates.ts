import {useEffect, useRef} from 'react';

import {isOlderThan} from '#/core/clock/isOlderThan';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {getLastTwoMonthsSeriesByLikes} from '#/features/catalogue/series/getLastTwoMonthsSeriesByLikes';
import {setIsNewSeriesQueueResolved} from '#/state/app/appSlice';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorUserCreatedAt} from '#/state/profile/userSelectors';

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
