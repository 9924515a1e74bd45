import i18next from 'i18next';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {batchDeleteSavedSeriesRequest} from '#/state/library/savedRequests';
import {toast} from '#/ui/toasts/toast';

/** Takes several series off My List, all or none. */
export const batchDeleteSavedSeries = createRequest(
  batchDeleteSavedSeriesRequest,
  async ({userId, ids}) => {
    const deletions = ids.map(id => ({id, isDelete: true}));
    try {
      await FirestoreService.actionBatchInnerDocuments('users', userId, 'savedSeries', deletions);
    } catch (error) {
      toast.show({type: 'error', text1: i18next.t('somethingWentWrong'), position: 'top', topOffset: 65});
      throw error;
    }
    return {ids};
  },
  {errorId: ErrorIds.savedBatchDeleteSavedSeriesFailed},
);
