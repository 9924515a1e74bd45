import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {chunksOf} from '#/core/lists/chunksOf';
import {type ActorRecord} from '#/core/records/ActorRecord';
import {createRequest} from '#/core/store/createRequest';
import {getActorsBySlugsRequest} from '#/state/catalogue/actorsRequests';
import {selectorAllActors} from '#/state/catalogue/actorsSelectors';

import {getMissingActorSlugs} from './getMissingActorSlugs';

/** Reads the actors that aren't held yet; does nothing when all are. */
export const getActorsBySlugs = createRequest(
  getActorsBySlugsRequest,
  async ({slugs}, {getState}) => {
    const missing = getMissingActorSlugs(slugs, selectorAllActors(getState()));
    const chunks = await Promise.all(
      chunksOf(missing, AppConstants.FIRESTORE_MAX_ELEMENTS_PER_REQUEST).map(value =>
        FirestoreService.getDocuments<ActorRecord>('actors', [{fieldPath: 'actorSlug', opStr: 'in', value}]),
      ),
    );
    return chunks.flat();
  },
  {
    errorId: ErrorIds.actorsGetActorsBySlugsFailed,
    condition: ({slugs}, state) => getMissingActorSlugs(slugs, selectorAllActors(state)).length > 0,
    retries: true,
  },
);
