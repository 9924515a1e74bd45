import {useEffect, useRef} from 'react';

import {isOlderThan} from '#/core/clock/isOlderThan';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {dispatch, getState} from '#/core/store/appStore';
import {useAppSelector} from '#/core/store/hooks';
import {getLastTwoMonthsSeriesByLikes} from '#/features/catalogue/series/getLastTwoMonthsSeriesByLikes';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {selectPremiereToShow} from '#/features/engagement/newSeries/premiereToShow';
import {setIsNewSeriesQueueResolved} from '#/state/app/appSlice';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorUserCreatedAt} from '#/state/profile/userSelectors';

import {useViewerToLoadFor} from './useViewerToLoadFor';

async function loadCandidates() {
  await dispatch(getLastTwoMonthsSeriesByLikes());
  const series = selectPremiereToShow(getState());
  // With its texts in the viewer's language.
  if (series) await dispatch(getSeriesById({seriesId: series.videoId}));
  dispatch(setIsNewSeriesQueueResolved(true));
}

/** Loads what a launch modal may recommend, to viewers who have been here for a week. */
export function useNewSeriesCandidates() {
  const userId = useViewerToLoadFor();
  const createdAt = useAppSelector(selectorUserCreatedAt);
  const isAsked = useRef(false);
  useEffect(() => {
    if (!userId || isAsked.current) return;
    if (isOlderThan(createdAt || null, getServerNow(getState()), SEVEN_DAYS_IN_HOURS)) {
      isAsked.current = true;
      void loadCandidates();
    } else dispatch(setIsNewSeriesQueueResolved(true));
  }, [createdAt, userId]);
}
