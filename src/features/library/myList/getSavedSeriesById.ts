import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type SavedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {createRequest} from '#/core/store/createRequest';
import {getSavedSeriesByIdRequest} from '#/state/library/savedRequests';
import {selectorAreAllSavedSeriesRead, selectorIsSeriesSaved} from '#/state/library/savedSelectors';

/** Of a series that may stand on a page that wasn't read yet. */
export const getSavedSeriesById = createRequest(
  getSavedSeriesByIdRequest,
  ({userId, id}) =>
    FirestoreService.getInnerDocumentById<SavedSeriesEntry>('users', userId, 'savedSeries', id),
  {
    errorId: ErrorIds.savedFetchSavedSeriesIdsFailed,
    condition: ({id}, state) => !selectorAreAllSavedSeriesRead(state) && !selectorIsSeriesSaved(state, id),
    retries: true,
  },
);
