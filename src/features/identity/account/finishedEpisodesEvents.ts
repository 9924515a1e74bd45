import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {createRequest} from '#/core/store/createRequest';
import {documentDatabase} from '#/platform/services';
import {
  type FinishedEpisodesEvents,
  getFinishedEpisodesEventsRequest,
  setFinishedEpisodesEventsRequest,
} from '#/state/profile/userRequests';

const COLLECTION = 'finishedEpisodesEvents';

/** The episode milestones that were sent for this account, on whatever device. */
export const getFinishedEpisodesEvents = createRequest(
  getFinishedEpisodesEventsRequest,
  async ({userId}) => {
    const documents = await FirestoreService.getInnerDocuments<FinishedEpisodesEvents>(
      'users',
      userId,
      COLLECTION,
    );
    return documents[0];
  },
  {errorId: ErrorIds.userGetFinishedEpisodesEventsFailed, retries: false},
);

export const setFinishedEpisodesEvents = createRequest(
  setFinishedEpisodesEventsRequest,
  async ({userId, eventName, eventStatus}) => {
    const event = {[eventName]: eventStatus};
    // Merged: the milestones before may not have been read yet.
    await documentDatabase.doc(`users/${userId}/${COLLECTION}/${userId}`).set(event, {merge: true});
    return event;
  },
  {errorId: ErrorIds.userSetFinishedEpisodesEventsFailed, retries: false},
);
