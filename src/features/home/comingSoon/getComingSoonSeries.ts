import {ErrorIds} from '#/core/constants/ErrorIds';
import {getToday, ONE_DAY_IN_MS} from '#/core/constants/time';
import {createRequest} from '#/core/store/createRequest';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {readSeries} from '#/features/catalogue/series/readSeries';
import {getComingSoonSeriesRequest} from '#/state/home/mainScreenRequests';

import {orderComingSoon, splitComingSoon} from './datedSeries';

/** What comes out from today on, and what came out yesterday. */
export const getComingSoonSeries = createRequest(
  getComingSoonSeriesRequest,
  async ({language}, {getState}) => {
    const now = getListTime(getState());
    const series = await readSeries({
      filters: [{fieldPath: 'releaseDate', opStr: '>=', value: getToday(now - ONE_DAY_IN_MS)}],
      order: {fieldPath: 'releaseDate', directionStr: 'asc'},
      language,
    });
    return splitComingSoon(orderComingSoon(series), getToday(now));
  },
  {errorId: ErrorIds.seriesFetchGoldExclusiveSeriesFailed, retries: true},
);
