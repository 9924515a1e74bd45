import {type RootState} from '#/core/store/RootState';

import {findMissingStartSteps} from './startSteps';

export const selectorIsRemoteConfigInit = (state: RootState) => state.App.isRemoteConfigInit;
export const selectorIsAppsflyerInit = (state: RootState) => state.App.isAppsflyerInit;
export const selectorIsReqComplete = (state: RootState) => state.App.isReqComplete;
export const selectorIsHomeReqComplete = (state: RootState) => state.App.isHomeReqComplete;
export const selectorIsSplashScreenHidden = (state: RootState) => state.App.isSplashScreenHidden;
export const selectorIsNewSeriesQueueResolved = (state: RootState) => state.App.isNewSeriesQueueResolved;
export const selectorIsAllAppStartPermissionsRequested = (state: RootState) =>
  state.App.isAllAppStartPermissionsRequested;
export const selectorIsATTRequested = (state: RootState) => state.App.isATTRequested;
export const selectorIsBytePlusInitialized = (state: RootState) => state.App.isBytePlusInitialized;
export const selectorIsIntercomInitialized = (state: RootState) => state.App.isIntercomInitialized;
export const selectorIsCustomerIOInit = (state: RootState) => state.App.isCustomerIOInit;
/** It has started, or can't. */
export const selectorIsMessagingSettled = ({App}: RootState) =>
  App.isCustomerIOInit || !App.isCustomerIOAllowedToInit;
export const selectorIsCustomerIOIdentified = (state: RootState) => state.App.isCustomerIOIdentified;

/** The app counts as started. */
export const selectorIsAllServicesInitialized = (state: RootState) =>
  findMissingStartSteps(state).length === 0;

export const selectorCurrentTab = (state: RootState) => state.App.currentTab;
export const selectorIsHomeTab = (state: RootState) => state.App.currentTab === 'Home';
export const selectorIsExploreTab = (state: RootState) => state.App.currentTab === 'Explore';
export const selectorAvailableTabs = (state: RootState) => state.App.availableTabs;
export const selectorIsScreenAnimationEnabled = (state: RootState) =>
  state.App.availableTabs?.screenAnimationEnabled ?? false;
export const selectorAvailableHomeTopTabs = (state: RootState) => state.App.availableHomeTopTabs;
export const selectorIsHomeRefresh = (state: RootState) => state.App.isHomeRefresh;
export const selectorBottomTabBarHeight = (state: RootState) => state.App.bottomTabBarHeight;
export const selectorIsTabBarVisible = (state: RootState) => state.App.isTabBarVisible;

export const selectorPendingPlayerRedirect = (state: RootState) => state.App.pendingPlayerRedirect;
export const selectorPendingScreenRedirect = (state: RootState) => state.App.pendingScreenRedirect;
export const selectorPendingHomeGenre = (state: RootState) => state.App.pendingHomeGenre;
export const selectorIsPersonalCollectionLanding = (state: RootState) =>
  state.App.isPersonalCollectionLanding;
export const selectorIsOpenedFromDeepLink = (state: RootState) => state.App.isOpenedFromDeepLink;
export const selectorOnboardingLateAttribution = (state: RootState) => state.App.onboardingLateAttribution;

export const selectorIsLoadingModalVisible = (state: RootState) => state.App.isLoadingModalVisible;
export const selectorIsForceStartCurtainUp = (state: RootState) => state.App.isForceStartCurtainUp;
export const selectorIsEngagementModalVisible = (state: RootState) => state.App.isEngagementModalVisible;
export const selectorIsInAppMessageVisible = (state: RootState) => state.App.isInAppMessageVisible;
export const selectorIsSignInSuccessModalVisible = (state: RootState) =>
  state.App.isSignInSuccessModalVisible;
export const selectorIsRateUsFlowInProgress = (state: RootState) => state.App.isRateUsFlowInProgress;
export const selectorPqFormPendingCrmTrigger = (state: RootState) =>
  state.App.pqFormPendingCrm?.trigger ?? null;
export const selectorPqFormPendingCrmSource = (state: RootState) =>
  state.App.pqFormPendingCrm?.source ?? null;
export const selectorIsMoviePlayerFullscreen = (state: RootState) => state.App.isMoviePlayerFullscreen;

export const selectorHasEnteredLargeScreen = (state: RootState) => state.App.hasEnteredLargeScreen;
export const selectorTagsWasRequestedOnOnboarding = (state: RootState) =>
  state.App.tagsWasRequestedOnOnboarding;
export const selectorHasStartedPlaybackThisSession = (state: RootState) =>
  state.App.hasStartedPlaybackThisSession;
export const selectorHasClosedPlayerThisSession = (state: RootState) => state.App.hasClosedPlayerThisSession;
export const selectorAiRecsSession = (state: RootState) => state.App.aiRecsSession;
export const selectorAcceptedLegalDocsSyncedUserId = (state: RootState) =>
  state.App.acceptedLegalDocsSyncedUserId;

export const selectorNotificationPermission = (state: RootState) => state.App.notificationPermission;
export const selectorNetworkAvailable = (state: RootState) => state.App.isNetworkAvailable;
