import {useAppSelector} from '#/core/store/hooks';
import {selectorUnopenedExclusiveContinuationId} from '#/state/catalogue/exclusiveTeaserSelectors';

import {useTeaserSeries} from './useTeaserSeries';

/** The series whose continuation has come out and waits for the viewer, or null. */
export const useUnopenedExclusiveSeries = () =>
  useTeaserSeries(useAppSelector(selectorUnopenedExclusiveContinuationId)) ?? null;
