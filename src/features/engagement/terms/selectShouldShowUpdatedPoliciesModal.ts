import {isUpdatedPoliciesModalEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {type RootState} from '#/core/store/RootState';
import {
  areAllTrackedLegalDocsAccepted,
  hasOutdatedTrackedLegalDoc,
} from '#/features/support/legal/legalDocRules';
import {selectorAcceptedLegalDocsSyncedUserId, selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {
  selectorAcceptedLegalDocs,
  selectorHasSeenUpdatedPoliciesModalV2,
  selectorLegalDocsManifest,
  selectorUser,
  selectorUserCreatedAt,
} from '#/state/profile/userSelectors';

/**
 * Whether the viewer hasn't accepted the terms in force and is to be asked. Whoever is about to open the login sheet
 * then sets `shouldShowLoginModalAfterPolicies` instead: the sheet follows the answer.
 */
export function selectShouldShowUpdatedPoliciesModal(state: RootState): boolean {
  const createdAt = selectorUserCreatedAt(state);
  const isCreatedBefore = createdAt !== '' && Date.parse(createdAt) < AppConstants.POLICY_CHANGE_DATE;
  const isAskedOfAll = selectorIsRemoteConfigInit(state) && isUpdatedPoliciesModalEnabled();
  if (!isCreatedBefore && !isAskedOfAll) return false;

  const documents = [selectorLegalDocsManifest(state), selectorAcceptedLegalDocs(state)] as const;
  if (!selectorHasSeenUpdatedPoliciesModalV2(state)) return !areAllTrackedLegalDocsAccepted(...documents);
  const userId = selectorUser(state)?.userId;
  const isSynced = Boolean(userId) && selectorAcceptedLegalDocsSyncedUserId(state) === userId;
  return isSynced && hasOutdatedTrackedLegalDoc(...documents);
}
