import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {type ExclusiveTeaserRecord} from '#/core/records/ExclusiveTeaserRecord';
import {createRequest, RequestRefused} from '#/core/store/createRequest';
import {defineRequest} from '#/core/store/defineRequest';
import {
  APP_ATTRIBUTION_COLLECTION,
  APP_ATTRIBUTION_DOC_ID,
} from '#/features/identity/account/attributionDocument';
import {deleteField} from '#/platform/documents/fieldValues';
import {authService} from '#/platform/services';
import {setExclusiveTeaser} from '#/state/catalogue/exclusiveTeaserSlice';

/** The viewer waits for this and nothing else, here and on their other devices. */
export const replaceExclusiveTeaser = createRequest(
  defineRequest<ExclusiveTeaserRecord>('exclusiveTeaser/reset'),
  async (record, {dispatch}) => {
    dispatch(setExclusiveTeaser(record));
    const user = authService.currentUser();
    if (!user) throw new RequestRefused('No auth user');
    const save = (exclusiveTeaser: unknown) =>
      FirestoreService.actionBatchInnerDocuments('users', user.uid, APP_ATTRIBUTION_COLLECTION, [
        {id: APP_ATTRIBUTION_DOC_ID, data: {exclusiveTeaser}, isMerge: true},
      ]);
    // A write adds to what is there: that has to go first.
    await save(deleteField());
    await save(record);
  },
  {errorId: ErrorIds.exclusiveTeaserSaveFailed, retries: false},
);
