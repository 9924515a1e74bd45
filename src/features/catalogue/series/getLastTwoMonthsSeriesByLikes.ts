import {ErrorIds} from '#/core/constants/ErrorIds';
import {getToday} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {getLastTwoMonthsSeriesByLikesRequest} from '#/state/catalogue/latestSeriesRequests';

import {byLikes} from './byLikes';
import {getListTime} from './getListTime';
import {readSeries, released} from './readSeries';

const LIMIT = 1000;

/** The date two calendar months ago. */
function getFirstDay(now: number) {
  const day = new Date(now);
  return getToday(day.setMonth(day.getMonth() - 2));
}

/** In the language of the catalogue: of all these one is shown now and then. */
export const getLastTwoMonthsSeriesByLikes = createRequest<void, SeriesRecord[]>(
  getLastTwoMonthsSeriesByLikesRequest,
  async (_, {getState}) => {
    const state = getState();
    const series = await readSeries({
      filters: [
        released,
        {fieldPath: 'releaseDate', opStr: '>=', value: getFirstDay(getListTime(state))},
        {fieldPath: 'isPrePremiere', opStr: '==', value: false},
      ],
      order: {fieldPath: 'releaseDate', directionStr: 'desc'},
      limit: LIMIT,
    });
    return series.sort(byLikes);
  },
  {errorId: ErrorIds.latestSeriesGetLastTwoMonthsSeriesByLikesFailed, retries: true},
);
