import i18next from 'i18next';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {whileOnline} from '#/core/network/whileOnline';
import {createRequest} from '#/core/store/createRequest';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {batchDeleteSavedSeriesRequest} from '#/state/library/savedRequests';
import {toast} from '#/ui/toasts/toast';

const ERROR_ID = ErrorIds.savedBatchDeleteSavedSeriesFailed;

/** Takes several series off My List, all or none. */
export const batchDeleteSavedSeries = createRequest(
  batchDeleteSavedSeriesRequest,
  async ({userId, ids}) => {
    const deletions = ids.map(id => ({id, isDelete: true}));
    const writing = FirestoreService.actionBatchInnerDocuments('users', userId, 'savedSeries', deletions);
    try {
      if ((await whileOnline(writing)) === 'offline')
        writing.catch(error => crashReporter.recordError(error, ERROR_ID));
    } catch (error) {
      toast.show({
        type: 'error',
        text1: i18next.t('somethingWentWrong'),
        position: 'top',
        topOffset: 65,
        autoHide: true,
        visibilityTime: 2 * ONE_SECOND_IN_MS,
      });
      throw error;
    }
    return {ids};
  },
  {errorId: ERROR_ID, retries: false},
);
