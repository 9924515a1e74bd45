import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {
  selectorExclusiveTeaserRelease,
  selectorPendingExclusiveContinuationId,
} from '#/state/catalogue/exclusiveTeaserSelectors';
import {exclusiveTeaserReleaseTick} from '#/state/catalogue/exclusiveTeaserSlice';

import {useDeviceTime} from './useDeviceTime';

/** Wakes what shows a continuation when it comes out. */
export function useExclusiveTeaserReleaseTimer() {
  const dispatch = useAppDispatch();
  const seriesId = useAppSelector(selectorPendingExclusiveContinuationId);
  const releaseAt = useAppSelector(state => selectorExclusiveTeaserRelease(state, seriesId ?? '')?.releaseAt);
  const wakesAt = useDeviceTime(releaseAt ?? 0) + ONE_SECOND_IN_MS;
  const isPending = releaseAt !== undefined;
  useEffect(() => {
    if (!isPending) return undefined;
    return clock.after(Math.max(0, wakesAt - clock.now()), () => dispatch(exclusiveTeaserReleaseTick()));
  }, [dispatch, isPending, wakesAt]);
}
