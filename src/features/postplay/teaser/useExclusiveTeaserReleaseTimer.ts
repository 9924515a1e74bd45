import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {getServerNow} from '#/state/app/getServerNow';
import {
  selectorExclusiveTeaserRelease,
  selectorPendingExclusiveContinuationId,
} from '#/state/catalogue/exclusiveTeaserSelectors';
import {exclusiveTeaserReleaseTick} from '#/state/catalogue/exclusiveTeaserSlice';

/** Wakes what shows a continuation when it comes out. */
export function useExclusiveTeaserReleaseTimer() {
  const dispatch = useAppDispatch();
  const releaseAt = useAppSelector(state => {
    const seriesId = selectorPendingExclusiveContinuationId(state);
    return seriesId === null ? undefined : selectorExclusiveTeaserRelease(state, seriesId)?.releaseAt;
  });
  const offset = useAppSelector(state => Math.round((getServerNow(state) - clock.now()) / ONE_SECOND_IN_MS));
  useEffect(() => {
    if (releaseAt === undefined) return undefined;
    const wait = releaseAt - clock.now() - offset * ONE_SECOND_IN_MS + ONE_SECOND_IN_MS;
    return clock.after(Math.max(0, wait), () => dispatch(exclusiveTeaserReleaseTick()));
  }, [dispatch, releaseAt, offset]);
}
