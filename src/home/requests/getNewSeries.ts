/*
 * Reads the released series whose `newUntil` has not passed and localizes them.
 */
import {readSeries, released} from '#/catalogue/requests/readSeries';
import {getListTime} from '#/catalogue/rules/getListTime';
import {localizeSeries} from '#/catalogue/rules/localizeSeries';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';

import {getNewSeriesRequest} from '../state/mainScreenRequests';

/** The series that still count as new. */
export const getNewSeries = createRequest(
  getNewSeriesRequest,
  async ({language}, {getState}) => {
    // ISO texts in UTC sort as their times do, so `newUntil` can be compared as text. A series
    // whose end equals this moment still counts as new.
    const now = new Date(getListTime(getState())).toISOString();
    const filters = [released, {fieldPath: 'newUntil', opStr: '>=' as const, value: now}];
    return (await readSeries({filters, language})).map(series => localizeSeries(series, language));
  },
  {errorId: ErrorIds.seriesFetchNewSeries},
);
