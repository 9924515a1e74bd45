import {AppConstants} from '#/core/constants/AppConstants';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {type RootState} from '#/core/store/RootState';

export const selectorUser = (state: RootState) => state.User.user;
export const selectorUserSocialInfo = (state: RootState) => state.User.userSocialInfo;
/** The viewer's first-seen date; empty while none is known. */
export function selectorUserCreatedAt({User: {user, userCreatedAt}}: RootState) {
  if (userCreatedAt || !user?.accountCreationTime) return userCreatedAt;
  return new Date(user.accountCreationTime).toISOString();
}
export const selectorUserWasInWeb = (state: RootState) => Boolean(state.User.user?.signInHistory?.web);
export const selectorHasSeenUpdatedPoliciesModal = (state: RootState) =>
  state.User.user?.hasSeenUpdatedPoliciesModal ?? false;
export const selectorHasOptedOutOfSaleOrSharing = (state: RootState) =>
  state.User.user?.hasOptedOutOfSaleOrSharing ?? false;
export const selectorPqSupportEligibleAt = (state: RootState) => state.User.user?.pqSupport?.eligibleAt;
export const selectorPqSupportShownAt = (state: RootState) => state.User.user?.pqSupport?.shownAt;

export const selectorHasPhoneNumber = (state: RootState) => state.User.hasPhoneNumber;
export const selectorMessagingConsents = (state: RootState) => state.User.messagingConsents;
export const selectorNotificationToggles = (state: RootState) => state.User.notificationToggles;
export const selectorIsEmailConfirmationModalShown = (state: RootState) =>
  state.User.isEmailConfirmationModalShown;
export const selectorIsEmailConfirmationModalApproved = (state: RootState) =>
  state.User.isEmailConfirmationModalApproved;
export const selectorAgeConfirmedSeriesIds = (state: RootState) => state.User.ageConfirmedSeriesIds;
export const selectorIsLoadingAgeConfirmedSeriesIds = (state: RootState) =>
  state.User.isLoadingAgeConfirmedSeriesIds;
export const selectorIsUpdatingHasOptedOutOfSaleOrSharing = (state: RootState) =>
  state.User.isUpdatingHasOptedOutOfSaleOrSharing;
export const selectorFinishedEpisodesEvents = (state: RootState) => state.User.finishedEpisodesEvents;
export const selectorAttributionAiSeriesIds = (state: RootState) => state.User.attributionAiSeriesIds;
export const selectorContentFlowState = (state: RootState) => state.User.contentFlow;
export const selectorLegalDocsManifest = (state: RootState) => state.User.legalDocsManifest;
export const selectorAcceptedLegalDocs = (state: RootState) => state.User.acceptedLegalDocs;
export const selectorHasSeenUpdatedPoliciesModalV2 = (state: RootState) =>
  state.User.hasSeenUpdatedPoliciesModalV2;
export const selectorUpdatedPoliciesModalWasHidden = (state: RootState) =>
  state.User.updatedPoliciesModalWasHidden;

export const selecterConversionData = (state: RootState) => state.User.conversionData;
export const selectorOnboardingSeriesId = (state: RootState) => state.User.onboardingSeriesId;
export const selectorHasPersonalCollection = (state: RootState) => Boolean(state.User.personalCollectionKey);
export const selectorPersonalCollectionSeriesIds = ({User}: RootState): readonly string[] =>
  AppConstants.PERSONAL_COLLECTIONS[User.personalCollectionKey ?? ''] ?? EMPTY_LIST;
export const selectorOnboardingFinished = (state: RootState) => state.User.onboardingFinished;
export const selectorShowOnboarding = (state: RootState) => !state.User.onboardingFinished;
export const selectorSessionCounter = (state: RootState) => state.User.sessionCounter;
export const selectorHomeScreenViewCount = (state: RootState) => state.User.homeScreenViewCount;
export const selectorIsOrganic = (state: RootState) => state.User.isOrganic;
export const selectorMediaSource = (state: RootState) => state.User.mediaSource;
export const selectorAppsFlyerUID = (state: RootState) => state.User.appsFlyerUID;
export const selectorMobileAdId = (state: RootState) => state.User.mobileAdId;
export const selectorCountry = (state: RootState) => state.User.country;
export const selectorRegion = (state: RootState) => state.User.region;
export const selectorGuestNameIndex = (state: RootState) => state.User.guestNameIndex;

export const selectorDidRate = (state: RootState) => state.User.didRateApp;
export const selectorLastOpenedEngagementModal = (state: RootState) => state.User.lastOpenedEngagementModal;
export const selectorLastEngagementModalOpenedSession = (state: RootState) =>
  state.User.lastEngagementModalOpenedSession;
export const selectorHasShownForYouIntro = (state: RootState) => state.User.hasShownForYouIntro;
export const selectorHasSeenForYouToggleTooltip = (state: RootState) => state.User.hasSeenForYouToggleTooltip;
export const selectorPqFormAnswered = (state: RootState) => state.User.pqFormAnswered;
export const selectorPqFormFiredTriggers = (state: RootState) => state.User.pqFormFiredTriggers;
export const selectorPqFormLastShownSession = (state: RootState) => state.User.pqFormLastShownSession;
