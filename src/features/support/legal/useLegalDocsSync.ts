import {useEffect} from 'react';

import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {selectorAcceptedLegalDocsSyncedUserId} from '#/state/app/appSelectors';
import {
  selectorAcceptedLegalDocs,
  selectorHasSeenUpdatedPoliciesModal,
  selectorHasSeenUpdatedPoliciesModalV2,
  selectorLegalDocsManifest,
  selectorUpdatedPoliciesModalWasHidden,
  selectorUser,
} from '#/state/profile/userSelectors';

import {acceptLegalDocs, getAcceptedLegalDocs, getLegalDocsManifest} from './legalDocRecords';
import {getTrackedLegalDocTypesToWrite} from './legalDocRules';

/**
 * How the viewer accepts by going on: where documents are due of which there is no record at all. One that has
 * changed since is left to the question about the updated terms.
 */
function selectDueAcceptance(state: RootState) {
  const userId = selectorUser(state)?.userId;
  const manifest = selectorLegalDocsManifest(state);
  const isSynced = selectorAcceptedLegalDocsSyncedUserId(state) === userId;
  if (!userId || !manifest || !isSynced || !selectorHasSeenUpdatedPoliciesModalV2(state)) return null;

  const records = selectorAcceptedLegalDocs(state);
  const due = getTrackedLegalDocTypesToWrite(manifest, records);
  if (!due.length || due.some(type => records?.[type])) return null;
  const hasAnswered =
    selectorHasSeenUpdatedPoliciesModal(state) || selectorUpdatedPoliciesModalWasHidden(state);
  return hasAnswered ? 'active' : 'tacit';
}

/** Keeps the record of what the viewer accepted in step with the documents in force. */
export function useLegalDocsSync() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectorUser)?.userId;
  const isSynced = useAppSelector(selectorAcceptedLegalDocsSyncedUserId) === userId;
  const acceptanceType = useAppSelector(selectDueAcceptance);

  useEffect(() => void dispatch(getLegalDocsManifest()), [dispatch]);

  useEffect(() => {
    if (userId && !isSynced) void dispatch(getAcceptedLegalDocs({userId}));
  }, [dispatch, isSynced, userId]);

  useEffect(() => {
    if (userId && acceptanceType) void dispatch(acceptLegalDocs({userId, acceptanceType}));
  }, [acceptanceType, dispatch, userId]);
}
