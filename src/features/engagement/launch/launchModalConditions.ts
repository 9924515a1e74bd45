import {isMoviePromotionEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {isOlderThan} from '#/core/clock/isOlderThan';
import {SEVEN_DAYS_IN_HOURS} from '#/core/constants/time';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {LocalStorageKeys} from '#/core/storage/LocalStorageKeys';
import {type LaunchConditions} from '#/navigation/modals/LaunchModal';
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
const restsOnHome: LaunchConditions = {
  'the viewer is on Home': selectorIsHomeTab,
  'the viewer has stayed there': (_, {hasLeftHome}) => !hasLeftHome,
};
const notLedByLink: LaunchConditions = {
  'no link has opened the app': state => !selectorIsOpenedFromDeepLink(state),
};

/** Nobody is asked before it is known what the account accepted elsewhere. */
export const updatedTermsOfUseConditions: LaunchConditions = {
  'the viewer is on Home': selectorIsHomeTab,
  'what the viewer has accepted is known': state => {
    const userId = selectorUser(state)?.userId;
    return Boolean(userId) && selectorAcceptedLegalDocsSyncedUserId(state) === userId;
  },
  'there are terms to accept': selectShouldShowUpdatedPoliciesModal,
};

export const forYouIntroConditions: LaunchConditions = {
  'it was never shown': state => !selectorHasShownForYouIntro(state),
  'the viewer has watched and left the player': state =>
    selectorHasStartedPlaybackThisSession(state) && selectorHasClosedPlayerThisSession(state),
};

export const getMoviePromotionConditions = (countShownToday: () => number): LaunchConditions => ({
  ...restsOnHome,
  ...notLedByLink,
  'there is a movie to promote': () => isMoviePromotionEnabled().isEnabled,
  'it is meant for this viewer': state =>
    !isMoviePromotionEnabled().isOrganicOnly || selectorIsOrganic(state),
  "today's showings aren't used up": () =>
    countShownToday() < (isMoviePromotionEnabled().modalShowAmount || 0),
});

export const newSeriesConditions: LaunchConditions = {
  ...restsOnHome,
  ...notLedByLink,
  'the account is a week old': state =>
    isOlderThan(selectorUserCreatedAt(state) || null, getServerNow(state), SEVEN_DAYS_IN_HOURS),
  'none was shown today': state =>
    LocalStorage.getNumber(LocalStorageKeys.LAST_TIME_NEW_SERIES_MODAL_SHOWN) !==
    new Date(getServerNow(state)).getDate(),
  'there is a premiere to show': state => Boolean(selectPremiereToShow(state)),
};

export const emailConfirmationConditions: LaunchConditions = {
  ...restsOnHome,
  'nothing has been watched': state => !selectorHasStartedPlaybackThisSession(state),
  'the viewer is signed in': selectorLoggedIn,
  'messaging knows the viewer': selectorIsCustomerIOIdentified,
  'the viewer was never asked': state => !selectWasAskedForEmails(state),
};

export const engagementConditions: LaunchConditions = {
  'the viewer is on Home': selectorIsHomeTab,
  'the session is counted': state => selectorSessionCounter(state) >= 1,
  ...notLedByLink,
  'this session had no such sheet': state =>
    selectorLastEngagementModalOpenedSession(state) !== selectorSessionCounter(state),
};
