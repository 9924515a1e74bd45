import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {listed, released} from '#/features/catalogue/series/readSeries';
import {withoutRemovedIds} from '#/features/catalogue/series/withoutRemovedIds';
import {getMostLikedSeriesRequest} from '#/state/library/savedRequests';
import {selectorMostLikedSeriesFetching, selectorMostLikedSeriesIds} from '#/state/library/savedSelectors';

const LIMIT = 3;

/** Configuration may have withdrawn one since. */
const areOffered = (ids: readonly string[]) => ids.length > 0 && withoutRemovedIds(ids).length === ids.length;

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
    const ids = withoutRemovedIds(series.map(({videoId}) => videoId));
    if (ids.length) await dispatch(getSeriesByIdsList({seriesIds: ids}));
    return {ids};
  },
  {
    errorId: ErrorIds.savedFetchMostLikedSeriesFailed,
    condition: (_, state) =>
      !selectorMostLikedSeriesFetching(state) && !areOffered(selectorMostLikedSeriesIds(state)),
    retries: true,
  },
);

/** Those that were read before lack at most their records. */
export const loadMostLikedSeries = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const ids = selectorMostLikedSeriesIds(getState());
  return areOffered(ids)
    ? dispatch(getSeriesByIdsList({seriesIds: [...ids]}))
    : dispatch(getMostLikedSeries());
};
