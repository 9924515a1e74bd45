import {useEffect, useState} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorMostLikedSeriesIds} from '#/state/library/savedSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {loadMostLikedSeries} from './getMostLikedSeries';

/** Has the series ready that My List offers besides the saved ones. Tells whether the first ones are on their way. */
export function useMostLikedSeries() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const areMissing = useAppSelector(state => selectorMostLikedSeriesIds(state).length === 0);
  const [isLoading, setIsLoading] = useState(true);
  useEffect(() => {
    if (userId) void dispatch(loadMostLikedSeries()).then(() => setIsLoading(false));
  }, [areMissing, dispatch, userId]);
  return isLoading;
}
