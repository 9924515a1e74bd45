import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {isOlderThan} from '#/core/clock/isOlderThan';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {type RootState} from '#/core/store/RootState';
import {type LaunchFacts, type LaunchModalCondition} from '#/navigation/modals/LaunchModal';
import {
  selectorAcceptedLegalDocsSyncedUserId,
  selectorHasClosedPlayerThisSession,
  selectorHasStartedPlaybackThisSession,
  selectorIsCustomerIOIdentified,
  selectorIsHomeTab,
  selectorIsOpenedFromDeepLink,
} from '#/state/app/appSelectors';
import {getServerNow} from '#/state/app/getServerNow';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {
  selectorHasShownForYouIntro,
  selectorIsOrganic,
  selectorLastEngagementModalOpenedSession,
  selectorSessionCounter,
  selectorUser,
  selectorUserCreatedAt,
} from '#/state/profile/userSelectors';

import {selectWasAskedForEmails} from '../emailConsent/selectWasAskedForEmails';
import {selectPremiereToShow} from '../newSeries/premiereToShow';
import {selectShouldShowUpdatedPoliciesModal} from '../terms/selectShouldShowUpdatedPoliciesModal';

/** The launch brought the viewer to Home, and there they stayed. */
const isRestingOnHome = (state: RootState, {hasLeftHome}: LaunchFacts) =>
  selectorIsHomeTab(state) && !hasLeftHome;

/** Nobody is asked before it is known what the account accepted elsewhere. */
export const updatedTermsOfUseCondition: LaunchModalCondition = state => {
  const userId = selectorUser(state)?.userId;
  return (
    selectorIsHomeTab(state) &&
    Boolean(userId) &&
    selectorAcceptedLegalDocsSyncedUserId(state) === userId &&
    selectShouldShowUpdatedPoliciesModal(state)
  );
};

export const forYouIntroCondition: LaunchModalCondition = state =>
  !selectorHasShownForYouIntro(state) &&
  selectorHasStartedPlaybackThisSession(state) &&
  selectorHasClosedPlayerThisSession(state);

export const moviePromotionCondition =
  (countShownToday: () => number): LaunchModalCondition =>
  (state, facts) => {
    if (!isRestingOnHome(state, facts) || selectorIsOpenedFromDeepLink(state)) return false;
    const {isEnabled, isOrganicOnly, modalShowAmount} = isMoviePromotionEnabled();
    return (
      isEnabled && (!isOrganicOnly || selectorIsOrganic(state)) && countShownToday() < (modalShowAmount || 0)
    );
  };

export const newSeriesCondition: LaunchModalCondition = (state, facts) => {
  if (!isRestingOnHome(state, facts) || selectorIsOpenedFromDeepLink(state)) return false;
  const now = getServerNow(state);
  const lastShownDay = LocalStorage.getNumber(LocalStorageKeys.LAST_TIME_NEW_SERIES_MODAL_SHOWN);
  return (
    isOlderThan(selectorUserCreatedAt(state) || null, now, SEVEN_DAYS_IN_HOURS) &&
    lastShownDay !== new Date(now).getDate() &&
    Boolean(selectPremiereToShow(state))
  );
};

export const emailConfirmationCondition: LaunchModalCondition = (state, facts) =>
  isRestingOnHome(state, facts) &&
  !selectorHasStartedPlaybackThisSession(state) &&
  selectorLoggedIn(state) &&
  selectorIsCustomerIOIdentified(state) &&
  !selectWasAskedForEmails(state);

export const engagementCondition: LaunchModalCondition = state =>
  selectorIsHomeTab(state) &&
  selectorSessionCounter(state) >= 1 &&
  !selectorIsOpenedFromDeepLink(state) &&
  selectorLastEngagementModalOpenedSession(state) !== selectorSessionCounter(state);
