/*
 * Logs one event when the end of Home is in view and analytics is ready, then sets a flag in the
 * store that keeps it from being logged again, even after a remount.
 */
import {useEffect} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorIsHomeEndBtnAnalyticsEventShown} from '#/state/home/mainScreenSelectors';
import {setIsHomeEndBtnAnalyticsEventShown} from '#/state/home/mainScreenSlice';

import {useIsAnalyticsReady} from './useIsAnalyticsReady';

/** Tells once that a viewer came to Home's end. */
export function useHomeEndReport(isInView: boolean) {
  const dispatch = useAppDispatch();
  const isReported = useAppSelector(selectorIsHomeEndBtnAnalyticsEventShown);
  // The hook stands first because && would skip it after a false value, and hooks must run in
  // every render. If the end is in view before analytics is ready, the event waits until it is.
  const isDue = useIsAnalyticsReady() && isInView && !isReported;
  useEffect(() => {
    if (!isDue) return;
    AnalyticsModule.getInstance().logEvent('question_shown', {id: 'home_end_button'});
    dispatch(setIsHomeEndBtnAnalyticsEventShown(true));
  }, [dispatch, isDue]);
}
