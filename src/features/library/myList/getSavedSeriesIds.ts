import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SavedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {createRequest} from '#/core/store/createRequest';
import {getSeriesByIdsList} from '#/features/catalogue/series/getSeriesByIdsList';
import {selectorSeriesById} from '#/state/catalogue/seriesSelectors';
import {getSavedSeriesIdsRequest, SAVED_PAGE_SIZE} from '#/state/library/savedRequests';

import {isForCurrentUser} from '../isForCurrentUser';

/** A page of My List, newest first, once its series are there too. */
export const getSavedSeriesIds = createRequest(
  getSavedSeriesIdsRequest,
  async ({userId, lastVisible}, {dispatch, getState}) => {
    const page = await FirestoreService.getDocumentsWithPagination<SavedSeriesEntry>(
      {collectionName: 'users', docId: userId, subcollectionName: 'savedSeries'},
      SAVED_PAGE_SIZE,
      lastVisible,
      {fieldPath: 'addedAt', directionStr: 'desc'},
    );
    if (page.data.length) await dispatch(getSeriesByIdsList({seriesIds: page.data.map(({id}) => id)}));

    const removed = getRemoveContentData();
    const isAiSeries = (id: string) =>
      selectorSeriesById(getState(), id)?.seriesType === AppConstants.AI_SERIES_TYPE;
    return {
      ...page,
      data: page.data.filter(({id}) => !removed.includes(id) || isAiSeries(id)),
      isLoadMore: Boolean(lastVisible),
      currentSize: page.data.length,
    };
  },
  {errorId: ErrorIds.savedFetchSavedSeriesIdsFailed, condition: isForCurrentUser, retries: true},
);
