/*
 * Fetches a page of series that are listed, released and not marked as pre-premiere, going on from
 * the cursor kept in the store. The query doesn't leave out downloaded series, so their ids are
 * returned beside the page, together with the size asked for.
 */
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {listed, released} from '#/features/catalogue/series/readSeries';
import {selectorEverFullyDownloadedSeriesIds} from '#/state/downloads/downloadViews';
import {fetchRecommendedDownloadsRequest} from '#/state/downloads/recommendedDownloadsRequests';
import {selectorRecommendedDownloadsIsFetching} from '#/state/downloads/recommendedDownloadsSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

/** The next page of the catalogue, most liked first. */
export const fetchRecommendedDownloads = createRequest(
  fetchRecommendedDownloadsRequest,
  async (requestedPageSize, {getState}) => {
    // Read once before the wait, so the cursor, language and excluded ids belong to the same
    // moment.
    const state = getState();
    // Without a cursor the query starts at the most liked series. The id goes along because
    // several series can have equal likes.
    const {cursor} = state.RecommendedDownloads;
    const {data, nextCursor} = await FirestoreService.getDocumentsWithValueCursor<SeriesRecord>(
      {collectionName: 'series'},
      requestedPageSize,
      'likes',
      'desc',
      cursor && {value: cursor.likes, id: cursor.id},
      [listed, released, {fieldPath: 'isPrePremiere', opStr: '==', value: false}],
      'localization',
      getLocalizationDocIds(selectorLanguage(state)),
    );
    return {
      data,
      nextCursor: nextCursor && {likes: Number(nextCursor.value), id: nextCursor.id},
      excludedIds: selectorEverFullyDownloadedSeriesIds(state),
      requestedPageSize,
    };
  },
  {
    errorId: ErrorIds.recommendedDownloadsFetchFailed,
    // A second request during the first would read the same cursor and fetch the same page.
    condition: (_, state) => !selectorRecommendedDownloadsIsFetching(state),
    retries: false,
  },
);
