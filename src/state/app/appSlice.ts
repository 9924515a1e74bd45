import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type PendingPlayerRedirect, type PendingScreenRedirect} from '#/core/records/PendingRedirect';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {isViewerGone} from '#/state/profile/accountActions';
import {getAcceptedLegalDocsRequest} from '#/state/profile/userRequests';

/** The bottom tab in view. */
export type CurrentTab = 'Home' | 'Explore' | 'My List' | 'Me Tab';

type AvailableTabs = {exploreTabAvailable: boolean; screenAnimationEnabled: boolean};

export type AvailableHomeTopTabs = {moviesTabAvailable: boolean; kelvoranTabAvailable: boolean};

/** An attributed series held until onboarding allows it. */
export type OnboardingLateAttribution = {seriesId: string; deferred: boolean};

export type AppState = {
  // Start-up
  isRemoteConfigInit: boolean;
  isAppsflyerInit: boolean;
  isAppLoadingDataFinished: boolean;
  isReqComplete: boolean;
  isHomeReqComplete: boolean;
  isSplashScreenHidden: boolean;
  isNewSeriesQueueResolved: boolean;
  isAllAppStartPermissionsRequested: boolean;
  isATTRequested: boolean;
  isBytePlusInitialized: boolean;
  isIntercomInitialized: boolean;
  isCustomerIOAllowedToInit: boolean;
  isCustomerIOInit: boolean;
  isCustomerIOIdentified: boolean;

  // Tabs
  currentTab: CurrentTab;
  /** Null: not decided yet, no tabs are drawn. */
  availableTabs: AvailableTabs | null;
  availableHomeTopTabs: AvailableHomeTopTabs | null;
  isHomeRefresh: boolean;
  bottomTabBarHeight: number;
  isTabBarVisible: boolean;

  // What links leave for the navigators
  pendingPlayerRedirect: PendingPlayerRedirect | null;
  /** The one that the viewer came for, until it plays: the next start goes on with it. */
  unseenRedirect: PendingPlayerRedirect | null;
  pendingScreenRedirect: PendingScreenRedirect | null;
  pendingHomeGenre: string | null;
  isPersonalCollectionLanding: boolean;
  isOpenedFromDeepLink: boolean;
  onboardingLateAttribution: OnboardingLateAttribution | null;

  // Overlays and flows
  isLoadingModalVisible: boolean;
  isForceStartCurtainUp: boolean;
  isEngagementModalVisible: boolean;
  isInAppMessageVisible: boolean;
  /** The full-screen notice that the network is gone. */
  offlineNotice: 'unseen' | 'shown' | 'closed';
  isMyListTabTooltipVisible: boolean;
  isSignInSuccessModalVisible: boolean;
  shouldShowLoginModalAfterPolicies: boolean;
  isRateUsFlowInProgress: boolean;
  isPqFormOpenPending: boolean;
  /** A form that a message asked for. */
  pqFormPendingCrm: {trigger: string; source: string} | null;
  isMoviePlayerFullscreen: boolean;

  // What happened in this run
  hasEnteredLargeScreen: boolean;
  tagsWasRequestedOnOnboarding: boolean;
  hasStartedPlaybackThisSession: boolean;
  hasClosedPlayerThisSession: boolean;
  aiRecsSession: number;
  acceptedLegalDocsSyncedUserId: string | null;

  // The device
  /** As the platform reports it; null before the first check. */
  notificationPermission: string | null;
  notificationSettings: Record<string, unknown> | null;
  isNetworkAvailable: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    App: AppState;
  }
}

const initialState: AppState = {
  isRemoteConfigInit: false,
  isAppsflyerInit: false,
  isAppLoadingDataFinished: false,
  isReqComplete: false,
  isHomeReqComplete: false,
  isSplashScreenHidden: false,
  isNewSeriesQueueResolved: false,
  isAllAppStartPermissionsRequested: false,
  isATTRequested: false,
  isBytePlusInitialized: false,
  isIntercomInitialized: false,
  isCustomerIOAllowedToInit: false,
  isCustomerIOInit: false,
  isCustomerIOIdentified: false,
  currentTab: 'Home',
  availableTabs: null,
  availableHomeTopTabs: null,
  isHomeRefresh: false,
  bottomTabBarHeight: 0,
  isTabBarVisible: true,
  pendingPlayerRedirect: null,
  unseenRedirect: null,
  pendingScreenRedirect: null,
  pendingHomeGenre: null,
  isPersonalCollectionLanding: false,
  isOpenedFromDeepLink: false,
  onboardingLateAttribution: null,
  isLoadingModalVisible: false,
  isForceStartCurtainUp: false,
  isEngagementModalVisible: false,
  isInAppMessageVisible: false,
  offlineNotice: 'unseen',
  isMyListTabTooltipVisible: false,
  isSignInSuccessModalVisible: false,
  shouldShowLoginModalAfterPolicies: false,
  isRateUsFlowInProgress: false,
  isPqFormOpenPending: false,
  pqFormPendingCrm: null,
  isMoviePlayerFullscreen: false,
  hasEnteredLargeScreen: false,
  tagsWasRequestedOnOnboarding: false,
  hasStartedPlaybackThisSession: false,
  hasClosedPlayerThisSession: false,
  aiRecsSession: 1,
  acceptedLegalDocsSyncedUserId: null,
  notificationPermission: null,
  notificationSettings: null,
  // Until the network has been looked at, start-up must not take the offline path.
  isNetworkAvailable: true,
};

export const appPersistence: SlicePersistence<AppState> = {
  fields: {
    isRemoteConfigInit: 'transient',
    isAppsflyerInit: 'transient',
    isAppLoadingDataFinished: 'transient',
    isReqComplete: 'transient',
    isHomeReqComplete: 'transient',
    isSplashScreenHidden: 'transient',
    isNewSeriesQueueResolved: 'transient',
    isAllAppStartPermissionsRequested: 'transient',
    isATTRequested: 'transient',
    isBytePlusInitialized: 'transient',
    isIntercomInitialized: 'transient',
    isCustomerIOAllowedToInit: 'transient',
    isCustomerIOInit: 'transient',
    isCustomerIOIdentified: 'transient',
    currentTab: 'transient',
    availableTabs: 'transient',
    availableHomeTopTabs: 'transient',
    isHomeRefresh: 'transient',
    bottomTabBarHeight: 'transient',
    isTabBarVisible: 'transient',
    pendingPlayerRedirect: 'transient',
    unseenRedirect: 'kept',
    pendingScreenRedirect: 'transient',
    pendingHomeGenre: 'transient',
    isPersonalCollectionLanding: 'transient',
    isOpenedFromDeepLink: 'transient',
    onboardingLateAttribution: 'kept',
    isLoadingModalVisible: 'transient',
    isForceStartCurtainUp: 'transient',
    isEngagementModalVisible: 'transient',
    isInAppMessageVisible: 'transient',
    offlineNotice: 'transient',
    isMyListTabTooltipVisible: 'transient',
    isSignInSuccessModalVisible: 'transient',
    shouldShowLoginModalAfterPolicies: 'transient',
    isRateUsFlowInProgress: 'transient',
    isPqFormOpenPending: 'transient',
    pqFormPendingCrm: 'transient',
    isMoviePlayerFullscreen: 'transient',
    hasEnteredLargeScreen: 'transient',
    tagsWasRequestedOnOnboarding: 'transient',
    hasStartedPlaybackThisSession: 'transient',
    hasClosedPlayerThisSession: 'transient',
    aiRecsSession: 'transient',
    acceptedLegalDocsSyncedUserId: 'transient',
    notificationPermission: 'kept',
    notificationSettings: 'kept',
    isNetworkAvailable: 'transient',
  },
  trim: state => (state.unseenRedirect ? {...state, pendingPlayerRedirect: state.unseenRedirect} : state),
};

const set = fieldSetters<AppState>();

export const {
  name: appName,
  reducer: appReducer,
  actions: {
    setRemoteConfigInit,
    setAppsflyerInit,
    setAppLoadingDataFinished,
    setReqComplete,
    setHomeReqComplete,
    setIsSplashScreenHidden,
    setIsNewSeriesQueueResolved,
    setAllAppStartPermissionsRequested,
    setIsATTRequested,
    setIsBytePlusInitialized,
    setIsIntercomInitialized,
    setIsCustomerIOAllowedToInit,
    setIsCustomerIOInit,
    setCustomerIOIdentified,
    setCurrentTab,
    setAvailableTabs,
    setAvailableHomeTopTabs,
    setIsHomeRefresh,
    setBottomTabBarHeight,
    setTabBarVisible,
    setPendingPlayerRedirect,
    takePendingPlayerRedirect,
    clearPendingPlayerRedirect,
    setPendingScreenRedirect,
    clearPendingScreenRedirect,
    setPendingHomeGenre,
    setIsPersonalCollectionLanding,
    setIsOpenedFromDeepLink,
    setOnboardingLateAttribution,
    setIsLoadingModalVisible,
    setForceStartCurtainUp,
    setIsEngagementModalVisible,
    setIsInAppMessageVisible,
    setOfflineNotice,
    setIsMyListTabTooltipVisible,
    setSignInSuccessModalVisible,
    setShouldShowLoginModalAfterPolicies,
    setRateUsFlowInProgress,
    setIsPqFormOpenPending,
    setPqFormPendingCrm,
    clearPqFormPendingCrm,
    setIsMoviePlayerFullscreen,
    markHasEnteredLargeScreen,
    setTagsWasRequestedOnOnboarding,
    setHasStartedPlaybackThisSession,
    setHasClosedPlayerThisSession,
    startNewAiRecsSession,
    setNotificationPermission,
    setNotificationSettings,
    setIsNetworkAvailable,
  },
} = createSlice({
  name: 'App',
  initialState,
  reducers: {
    setRemoteConfigInit: set('isRemoteConfigInit'),
    setAppsflyerInit: set('isAppsflyerInit'),
    setAppLoadingDataFinished: set('isAppLoadingDataFinished'),
    setReqComplete: set('isReqComplete'),
    setHomeReqComplete: set('isHomeReqComplete'),
    setIsSplashScreenHidden: set('isSplashScreenHidden'),
    setIsNewSeriesQueueResolved: set('isNewSeriesQueueResolved'),
    setAllAppStartPermissionsRequested: set('isAllAppStartPermissionsRequested'),
    setIsATTRequested: set('isATTRequested'),
    setIsBytePlusInitialized: set('isBytePlusInitialized'),
    setIsIntercomInitialized: set('isIntercomInitialized'),
    setIsCustomerIOAllowedToInit: set('isCustomerIOAllowedToInit'),
    setIsCustomerIOInit: set('isCustomerIOInit'),
    setCustomerIOIdentified: set('isCustomerIOIdentified'),
    setCurrentTab: set('currentTab'),
    setAvailableTabs: set('availableTabs'),
    setAvailableHomeTopTabs: set('availableHomeTopTabs'),
    setIsHomeRefresh: set('isHomeRefresh'),
    setBottomTabBarHeight: set('bottomTabBarHeight'),
    setTabBarVisible: set('isTabBarVisible'),
    // A later link replaces the one that still waits, wherever that leads.
    setPendingPlayerRedirect(state, {payload}: PayloadAction<PendingPlayerRedirect>) {
      state.pendingPlayerRedirect = payload;
      state.unseenRedirect = payload.isFirst ? payload : null;
      state.pendingScreenRedirect = null;
    },
    /** It is being opened. */
    takePendingPlayerRedirect(state) {
      state.pendingPlayerRedirect = null;
      // Whoever has watched something finds their way back to it.
      if (state.hasStartedPlaybackThisSession) state.unseenRedirect = null;
    },
    clearPendingPlayerRedirect(state) {
      state.pendingPlayerRedirect = null;
      state.unseenRedirect = null;
    },
    setPendingScreenRedirect(state, {payload}: PayloadAction<PendingScreenRedirect>) {
      state.pendingScreenRedirect = payload;
      state.pendingPlayerRedirect = null;
      state.unseenRedirect = null;
    },
    clearPendingScreenRedirect(state) {
      state.pendingScreenRedirect = null;
    },
    setPendingHomeGenre: set('pendingHomeGenre'),
    setIsPersonalCollectionLanding: set('isPersonalCollectionLanding'),
    setIsOpenedFromDeepLink: set('isOpenedFromDeepLink'),
    setOnboardingLateAttribution: set('onboardingLateAttribution'),
    setIsLoadingModalVisible: set('isLoadingModalVisible'),
    setForceStartCurtainUp: set('isForceStartCurtainUp'),
    setIsEngagementModalVisible: set('isEngagementModalVisible'),
    setIsInAppMessageVisible: set('isInAppMessageVisible'),
    setOfflineNotice: set('offlineNotice'),
    setIsMyListTabTooltipVisible: set('isMyListTabTooltipVisible'),
    setSignInSuccessModalVisible: set('isSignInSuccessModalVisible'),
    setShouldShowLoginModalAfterPolicies: set('shouldShowLoginModalAfterPolicies'),
    setRateUsFlowInProgress: set('isRateUsFlowInProgress'),
    setIsPqFormOpenPending: set('isPqFormOpenPending'),
    setPqFormPendingCrm: set('pqFormPendingCrm'),
    clearPqFormPendingCrm(state) {
      state.pqFormPendingCrm = null;
    },
    setIsMoviePlayerFullscreen: set('isMoviePlayerFullscreen'),
    markHasEnteredLargeScreen(state) {
      state.hasEnteredLargeScreen = true;
    },
    setTagsWasRequestedOnOnboarding: set('tagsWasRequestedOnOnboarding'),
    setHasStartedPlaybackThisSession(state, {payload}: PayloadAction<boolean>) {
      state.hasStartedPlaybackThisSession = payload;
      state.unseenRedirect = null;
    },
    setHasClosedPlayerThisSession(state, {payload}: PayloadAction<boolean>) {
      state.hasClosedPlayerThisSession = payload;
      state.unseenRedirect = null;
    },
    startNewAiRecsSession(state) {
      state.aiRecsSession += 1;
    },
    setNotificationPermission: set('notificationPermission'),
    setNotificationSettings: set('notificationSettings'),
    setIsNetworkAvailable: set('isNetworkAvailable'),
  },
  extraReducers: builder =>
    builder
      .addCase(getAcceptedLegalDocsRequest.fulfilled, (state, {meta}) => {
        state.acceptedLegalDocsSyncedUserId = meta.arg.userId;
      })
      // The next viewer has loads of their own.
      .addMatcher(isViewerGone, state => {
        state.isReqComplete = false;
        state.isHomeReqComplete = false;
        state.isIntercomInitialized = false;
        state.acceptedLegalDocsSyncedUserId = null;
      }),
});
