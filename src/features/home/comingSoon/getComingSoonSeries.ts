import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_DAY_IN_MS} from '#/core/constants/time';
import {createRequest} from '#/core/store/createRequest';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {readSeries} from '#/features/catalogue/series/readSeries';
import {getComingSoonSeriesRequest} from '#/state/home/mainScreenRequests';

import {orderComingSoon, splitComingSoon} from './datedSeries';

const toDay = (time: number) => new Date(time).toISOString().slice(0, 10);

/** What comes out from today on, and what came out yesterday. */
export const getComingSoonSeries = createRequest(
  getComingSoonSeriesRequest,
  async ({language}, {getState}) => {
    const now = getListTime(getState());
    const series = await readSeries({
      filters: [{fieldPath: 'releaseDate', opStr: '>=', value: toDay(now - ONE_DAY_IN_MS)}],
      order: {fieldPath: 'releaseDate', directionStr: 'asc'},
      language,
    });
    return splitComingSoon(orderComingSoon(series), toDay(now));
  },
  {errorId: ErrorIds.seriesFetchGoldExclusiveSeriesFailed, retries: true},
);
