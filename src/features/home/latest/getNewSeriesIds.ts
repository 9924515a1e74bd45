/*
 * Requests the ids of listed, released series by release date, the latest first, and lets
 * filterRecentReleaseIds decide which of them are recent. One time serves both the query and that
 * filter.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {filterRecentReleaseIds} from '#/features/catalogue/releases/recentReleases';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {listed, released} from '#/features/catalogue/series/readSeries';
import {getNewSeriesIdsRequest} from '#/state/home/mainScreenRequests';

/**
 * Limits the documents read, not the ids returned: the filter runs afterwards, so fewer than 50
 * may be left.
 */
const LIMIT = 50;

/** The recent releases, newest first. */
export const getNewSeriesIds = createRequest<void, string[]>(
  getNewSeriesIdsRequest,
  async (_, {getState}) => {
    // Taken once, so the query's upper bound and the filter can't disagree about what is already
    // out.
    const now = getListTime(getState());
    const series = await FirestoreService.getDocuments<SeriesRecord>(
      'series',
      [
        released,
        listed,
        {fieldPath: 'releaseDate', opStr: '>', value: ''},
        // What is announced sorts first and would use up the limit.
        {fieldPath: 'releaseDate', opStr: '<=', value: new Date(now).toISOString()},
      ],
      {fieldPath: 'releaseDate', directionStr: 'desc'},
      LIMIT,
    );
    return filterRecentReleaseIds(series, now);
  },
  {errorId: ErrorIds.mainScreenGetNewSeriesIdsFailed, retries: true},
);
