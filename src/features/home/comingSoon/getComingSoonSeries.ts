import {ErrorIds} from '#/core/constants/ErrorIds';
import {createRequest} from '#/core/store/createRequest';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {readSeries} from '#/features/catalogue/series/readSeries';
import {getComingSoonSeriesRequest} from '#/state/home/mainScreenRequests';

import {orderComingSoon, splitComingSoon} from './datedSeries';

const toDay = (date: Date) => date.toISOString().slice(0, 10);

/** What comes out from today on, and what came out yesterday. */
export const getComingSoonSeries = createRequest(
  getComingSoonSeriesRequest,
  async ({language}, {getState}) => {
    const now = new Date(getListTime(getState()));
    const dayBefore = new Date(now);
    dayBefore.setDate(now.getDate() - 1);
    const series = await readSeries({
      filters: [{fieldPath: 'releaseDate', opStr: '>=', value: toDay(dayBefore)}],
      order: {fieldPath: 'releaseDate', directionStr: 'asc'},
      language,
    });
    return splitComingSoon(orderComingSoon(series), toDay(now));
  },
  {errorId: ErrorIds.seriesFetchGoldExclusiveSeriesFailed, retries: true},
);
