/*
 * Requests the released series whose newUntil has not passed yet, in the given language.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {readSeries, released} from '#/features/catalogue/series/readSeries';
import {getNewSeriesRequest} from '#/state/home/mainScreenRequests';

/** The series that still count as new. */
export const getNewSeries = createRequest(
  getNewSeriesRequest,
  ({language}, {getState}) => {
    const now = new Date(getListTime(getState())).toISOString();
    // Both sides are ISO strings in UTC, whose text order is their time order. A series still
    // counts at the very moment its time ends.
    const filters = [released, {fieldPath: 'newUntil', opStr: '>=' as const, value: now}];
    return readSeries({filters, language});
  },
  {errorId: ErrorIds.seriesFetchNewSeries, retries: true},
);
