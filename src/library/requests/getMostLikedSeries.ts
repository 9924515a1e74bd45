/*
 * Asks Firestore for the listed, released series with the most likes, passes the ids that are left
 * to getSeriesByIdsList and returns them as the request's result. The condition reads the saved
 * state, so nothing is fetched while a request runs or once ids are there.
 */
import {getSeriesByIdsList} from '#/catalogue/requests/getSeriesByIdsList';
import {listed, released} from '#/catalogue/requests/readSeries';
import {withoutRemovedSeries} from '#/catalogue/rules/withoutRemovedSeries';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';

import {getMostLikedSeriesRequest} from '../state/savedRequests';
import {selectorMostLikedSeriesFetching, selectorMostLikedSeriesIds} from '../state/savedSelectors';

const LIMIT = 3;

/** The series that My List offers besides the saved ones; read once. */
export const getMostLikedSeries = createRequest<void, {ids: string[]}>(
  getMostLikedSeriesRequest,
  async (_, {dispatch}) => {
    const order = {fieldPath: 'likes', directionStr: 'desc'} as const;
    const series = await FirestoreService.getDocuments<SeriesRecord>(
      'series',
      [released, listed],
      order,
      LIMIT,
    );
    // Filters after the limit was applied, and nothing refills the list: if one of 3 series drops
    // out here, 2 ids remain.
    const ids = withoutRemovedSeries(series).map(({videoId}) => videoId);
    if (ids.length) await dispatch(getSeriesByIdsList({seriesIds: ids}));
    return {ids};
  },
  {
    errorId: ErrorIds.savedFetchMostLikedSeriesFailed,
    // While the state holds no ids, a later dispatch may ask again, even after an empty answer.
    condition: (_, state) =>
      !selectorMostLikedSeriesFetching(state) && selectorMostLikedSeriesIds(state).length === 0,
  },
);
