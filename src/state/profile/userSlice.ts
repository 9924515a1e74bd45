import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import {listOf, mapOf, or, recordOf, text} from '#/core/documents/Shape';
import {contentFlowShape, type ContentFlowRecord} from '#/core/records/ContentFlowRecord';
import {type ConversionData} from '#/core/records/ConversionData';
import {
  acceptedLegalDocShape,
  type AcceptedLegalDocs,
  type LegalDocsManifest,
} from '#/core/records/LegalDocs';
import {type MessagingConsents, type PhoneMirror, toPhoneMirror} from '#/core/records/PhoneState';
import {type UserRecord, userRecordShape} from '#/core/records/UserDocument';
import {type UserSocialInfo} from '#/core/records/UserSocialInfo';
import {fieldSetters} from '#/core/store/fieldSetters';
import {pickFields} from '#/core/store/pickFields';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {random} from '#/platform/random/random';

import {clearAttributionAiSeries, clearUserReducer} from './accountActions';
import {
  type FinishedEpisodesEvents,
  getAcceptedLegalDocsRequest,
  acceptLegalDocsRequest,
  getAgeConfirmedSeriesIdsRequest,
  getAppAttributionRequest,
  createUserRequest,
  getFinishedEpisodesEventsRequest,
  getLegalDocsManifestRequest,
  updateMessagingConsentRequest,
  updateHasOptedOutOfSaleOrSharingRequest,
  deleteLinkedPhoneRequest,
  fetchPhoneStateRequest,
  setContentFlowRequest,
  setFinishedEpisodesEventsRequest,
  updateLastAttributionRequest,
  updateUserRequest,
  getUserRequest,
} from './userRequests';

export type NotificationToggles = {newReleases: boolean; newsAndUpdates: boolean};

type UserState = {
  // The account
  user: UserRecord | null;
  userSocialInfo: UserSocialInfo | null;
  /** A date; empty while none is known. */
  userCreatedAt: string;
  crmAbGroup: {userId: string; value: number} | null;
  hasPhoneNumber: boolean;
  messagingConsents: MessagingConsents;
  notificationToggles: NotificationToggles;
  isUserInCustomerIO: boolean;
  isEmailConfirmationModalShown: boolean;
  isEmailConfirmationModalApproved: boolean;
  ageConfirmedSeriesIds: string[];
  isLoadingAgeConfirmedSeriesIds: boolean;
  isUpdatingHasOptedOutOfSaleOrSharing: boolean;
  /** Episode milestones that were sent already. */
  finishedEpisodesEvents: FinishedEpisodesEvents | null;
  contentFlow: ContentFlowRecord | null;
  attributionAiSeriesIds: string[] | null;
  searchAiSeriesIds: string[] | null;
  acceptedLegalDocs: AcceptedLegalDocs | null;
  hasSeenUpdatedPoliciesModalV2: boolean;
  updatedPoliciesModalWasHidden: boolean;

  // What a link or a campaign left
  conversionData: ConversionData | null;
  onboardingSeriesId: string;
  personalCollectionKey: string | null;
  categoryLinkGenre: string | null;

  // The installation
  onboardingFinished: boolean;
  sessionCounter: number;
  homeScreenViewCount: number;
  isOrganic: boolean;
  isRetargeting: boolean;
  mediaSource: string | null;
  appsFlyerUID: string | null;
  mobileAdId: string | null;
  country: string | null;
  region: string | null;
  isCustomerIOTester: boolean;
  /** Which name the Me tab shows for a viewer without one. */
  guestNameIndex: number;
  legalDocsManifest: LegalDocsManifest | null;
  legalDocsManifestFetchedAt: number | null;

  // Prompts shown on this device
  didRateApp: boolean;
  lastOpenedEngagementModal: 'pushNotifications' | 'login' | null;
  /** The session number when it opened. */
  lastEngagementModalOpenedSession: number | null;
  hasShownForYouIntro: boolean;
  hasSeenForYouToggleTooltip: boolean;
  widgetBannerDismissedInNew: boolean;
  widgetBannerNewDismissCount: number;
  widgetBannerNewLastDismissedAt: string | null;
  widgetFirstOpenedFromWidget: boolean;
  pqFormAnswered: boolean;
  pqFormFiredTriggers: string[];
  pqFormLastShownSession: number | null;
  pqFormShownCounter: number;
};

declare module '#/core/store/RootState' {
  interface RootState {
    User: UserState;
  }
}

const GUEST_NAMES = 5;

const initialState: UserState = {
  user: null,
  userSocialInfo: null,
  userCreatedAt: '',
  crmAbGroup: null,
  hasPhoneNumber: false,
  messagingConsents: {whatsapp: false, sms: false},
  notificationToggles: {newReleases: true, newsAndUpdates: true},
  isUserInCustomerIO: false,
  isEmailConfirmationModalShown: false,
  isEmailConfirmationModalApproved: false,
  ageConfirmedSeriesIds: [],
  isLoadingAgeConfirmedSeriesIds: false,
  isUpdatingHasOptedOutOfSaleOrSharing: false,
  finishedEpisodesEvents: null,
  contentFlow: null,
  attributionAiSeriesIds: null,
  searchAiSeriesIds: null,
  acceptedLegalDocs: null,
  hasSeenUpdatedPoliciesModalV2: false,
  updatedPoliciesModalWasHidden: false,
  conversionData: null,
  onboardingSeriesId: '',
  personalCollectionKey: null,
  categoryLinkGenre: null,
  onboardingFinished: false,
  sessionCounter: 0,
  homeScreenViewCount: 0,
  isOrganic: false,
  isRetargeting: false,
  mediaSource: null,
  appsFlyerUID: null,
  mobileAdId: null,
  country: null,
  region: null,
  isCustomerIOTester: false,
  guestNameIndex: Math.floor(random() * GUEST_NAMES),
  legalDocsManifest: null,
  legalDocsManifestFetchedAt: null,
  didRateApp: false,
  lastOpenedEngagementModal: null,
  lastEngagementModalOpenedSession: null,
  hasShownForYouIntro: false,
  hasSeenForYouToggleTooltip: false,
  widgetBannerDismissedInNew: false,
  widgetBannerNewDismissCount: 0,
  widgetBannerNewLastDismissedAt: null,
  widgetFirstOpenedFromWidget: false,
  pqFormAnswered: false,
  pqFormFiredTriggers: [],
  pqFormLastShownSession: null,
  pqFormShownCounter: 0,
};

export const userPersistence: SlicePersistence<UserState> = {
  documents: {
    user: or(recordOf(userRecordShape), null),
    contentFlow: or(recordOf(contentFlowShape), null),
    attributionAiSeriesIds: or(listOf(text), null),
    searchAiSeriesIds: or(listOf(text), null),
    acceptedLegalDocs: or(mapOf(recordOf(acceptedLegalDocShape)), null),
  },
  fields: {
    user: 'kept',
    userSocialInfo: 'kept',
    userCreatedAt: 'kept',
    crmAbGroup: 'kept',
    hasPhoneNumber: 'kept',
    messagingConsents: 'kept',
    notificationToggles: 'kept',
    isUserInCustomerIO: 'kept',
    isEmailConfirmationModalShown: 'kept',
    isEmailConfirmationModalApproved: 'kept',
    ageConfirmedSeriesIds: 'kept',
    isLoadingAgeConfirmedSeriesIds: 'transient',
    isUpdatingHasOptedOutOfSaleOrSharing: 'transient',
    finishedEpisodesEvents: 'kept',
    contentFlow: 'kept',
    attributionAiSeriesIds: 'kept',
    searchAiSeriesIds: 'kept',
    acceptedLegalDocs: 'kept',
    hasSeenUpdatedPoliciesModalV2: 'kept',
    updatedPoliciesModalWasHidden: 'kept',
    conversionData: 'kept',
    onboardingSeriesId: 'kept',
    personalCollectionKey: 'kept',
    categoryLinkGenre: 'kept',
    onboardingFinished: 'kept',
    sessionCounter: 'kept',
    homeScreenViewCount: 'kept',
    isOrganic: 'kept',
    isRetargeting: 'kept',
    mediaSource: 'kept',
    appsFlyerUID: 'kept',
    mobileAdId: 'kept',
    country: 'kept',
    region: 'kept',
    isCustomerIOTester: 'kept',
    guestNameIndex: 'kept',
    legalDocsManifest: 'kept',
    legalDocsManifestFetchedAt: 'kept',
    didRateApp: 'kept',
    lastOpenedEngagementModal: 'kept',
    lastEngagementModalOpenedSession: 'kept',
    hasShownForYouIntro: 'kept',
    hasSeenForYouToggleTooltip: 'kept',
    widgetBannerDismissedInNew: 'kept',
    widgetBannerNewDismissCount: 'kept',
    widgetBannerNewLastDismissedAt: 'kept',
    widgetFirstOpenedFromWidget: 'kept',
    pqFormAnswered: 'kept',
    pqFormFiredTriggers: 'kept',
    pqFormLastShownSession: 'kept',
    pqFormShownCounter: 'kept',
  },
  trim: ({conversionData, country, ...state}) => ({
    ...state,
    conversionData: conversionData?.custom_token ? {...conversionData, custom_token: null} : conversionData,
    // Earlier versions kept it as it came.
    country: country?.toUpperCase() ?? null,
  }),
};

/** They describe the installation, not the account, and stay when it is left. */
const DEVICE_FIELDS = [
  'onboardingFinished',
  'sessionCounter',
  'homeScreenViewCount',
  'isOrganic',
  'isRetargeting',
  'mediaSource',
  'appsFlyerUID',
  'mobileAdId',
  'country',
  'region',
  'isCustomerIOTester',
  'guestNameIndex',
  'legalDocsManifest',
  'legalDocsManifestFetchedAt',
  'didRateApp',
  'lastOpenedEngagementModal',
  'lastEngagementModalOpenedSession',
  'hasShownForYouIntro',
  'hasSeenForYouToggleTooltip',
  'widgetBannerDismissedInNew',
  'widgetBannerNewDismissCount',
  'widgetBannerNewLastDismissedAt',
  'widgetFirstOpenedFromWidget',
  'pqFormAnswered',
  'pqFormFiredTriggers',
  'pqFormLastShownSession',
  'pqFormShownCounter',
] as const satisfies (keyof UserState)[];

/** They are read anew for an account that takes the place of another. */
const ACCOUNT_FIELDS = [
  'userSocialInfo',
  'hasPhoneNumber',
  'messagingConsents',
  'ageConfirmedSeriesIds',
  'finishedEpisodesEvents',
  'contentFlow',
  'attributionAiSeriesIds',
  'searchAiSeriesIds',
  'acceptedLegalDocs',
] as const satisfies (keyof UserState)[];

/** Lays what is known anew over the stored record of the same account: each source holds only a part of it. */
function mergeUser(stored: UserRecord | null, incoming: UserRecord): UserRecord {
  if (stored?.userId !== incoming.userId) return incoming;
  const known = Object.entries(incoming).filter(([, value]) => value !== undefined);
  return {...stored, ...Object.fromEntries(known)};
}

function mirrorPhone(state: UserState, {hasPhoneNumber, consents}: PhoneMirror) {
  state.hasPhoneNumber = hasPhoneNumber;
  state.messagingConsents = consents;
}

const set = fieldSetters<UserState>();

export const {
  name: userName,
  reducer: userReducer,
  actions: {
    setUser,
    setUserSocialInfo,
    setUserCreatedAt,
    setCrmAbGroup,
    addAgeConfirmedSeriesId,
    setPhoneState,
    setNotificationToggle,
    setAllNotificationToggles,
    setIsUserInCustomerIO,
    setIsEmailConfirmationModalShown,
    setIsEmailConfirmationModalApproved,
    setHasSeenUpdatedPoliciesModalV2,
    setConversionData,
    setOnboardingSeriesId,
    setPersonalCollectionKey,
    setCategoryLinkGenre,
    setOnboardingFinished,
    setSessionCounter,
    incrementHomeScreenViewCount,
    setIsOrganic,
    setIsRetargeting,
    setMediaSource,
    setAppsFlyerUID,
    setMobileAdId,
    setCountry,
    setRegion,
    setIsCustomerIOTester,
    setDidRate,
    setLastOpenedEngagementModal,
    setLastEngagementModalOpenedSession,
    setHasShownForYouIntro,
    setHasSeenForYouToggleTooltip,
    dismissWidgetBannerInNew,
    setWidgetFirstOpenedFromWidget,
    setPqFormAnswered,
    setPqFormTriggerFired,
    setPqFormLastShownSession,
    setPqFormShownCounter,
  },
} = createSlice({
  name: 'User',
  initialState,
  reducers: {
    setUser(state, {payload}: PayloadAction<UserRecord | null>) {
      state.user = payload && mergeUser(state.user, payload);
    },
    setUserSocialInfo: set('userSocialInfo'),
    setUserCreatedAt: set('userCreatedAt'),
    setCrmAbGroup: set('crmAbGroup'),
    addAgeConfirmedSeriesId(state, {payload}: PayloadAction<string>) {
      state.ageConfirmedSeriesIds.push(payload);
    },
    setPhoneState: (state, {payload}: PayloadAction<PhoneMirror>) => mirrorPhone(state, payload),
    setNotificationToggle(state, {payload}: PayloadAction<{key: keyof NotificationToggles; value: boolean}>) {
      state.notificationToggles[payload.key] = payload.value;
    },
    setAllNotificationToggles(state, {payload}: PayloadAction<boolean>) {
      state.notificationToggles = {newReleases: payload, newsAndUpdates: payload};
    },
    setIsUserInCustomerIO: set('isUserInCustomerIO'),
    setIsEmailConfirmationModalShown: set('isEmailConfirmationModalShown'),
    setIsEmailConfirmationModalApproved: set('isEmailConfirmationModalApproved'),
    setHasSeenUpdatedPoliciesModalV2: set('hasSeenUpdatedPoliciesModalV2'),
    setConversionData: set('conversionData'),
    setOnboardingSeriesId: set('onboardingSeriesId'),
    setPersonalCollectionKey: set('personalCollectionKey'),
    setCategoryLinkGenre: set('categoryLinkGenre'),
    setOnboardingFinished: set('onboardingFinished'),
    setSessionCounter: set('sessionCounter'),
    incrementHomeScreenViewCount(state) {
      state.homeScreenViewCount += 1;
    },
    setIsOrganic: set('isOrganic'),
    setIsRetargeting: set('isRetargeting'),
    setMediaSource: set('mediaSource'),
    setAppsFlyerUID: set('appsFlyerUID'),
    setMobileAdId: set('mobileAdId'),
    /** Services write its code in either case. */
    setCountry(state, {payload}: PayloadAction<string>) {
      state.country = payload.toUpperCase();
    },
    setRegion: set('region'),
    setIsCustomerIOTester: set('isCustomerIOTester'),
    setDidRate: set('didRateApp'),
    setLastOpenedEngagementModal: set('lastOpenedEngagementModal'),
    setLastEngagementModalOpenedSession: set('lastEngagementModalOpenedSession'),
    setHasShownForYouIntro: set('hasShownForYouIntro'),
    setHasSeenForYouToggleTooltip: set('hasSeenForYouToggleTooltip'),
    /** Closed once, the banner may come back after a while; closed twice, never. The payload is the server's time. */
    dismissWidgetBannerInNew(state, {payload}: PayloadAction<number>) {
      state.widgetBannerDismissedInNew = state.widgetBannerNewDismissCount > 0;
      state.widgetBannerNewDismissCount += 1;
      state.widgetBannerNewLastDismissedAt = new Date(payload).toISOString();
    },
    setWidgetFirstOpenedFromWidget: set('widgetFirstOpenedFromWidget'),
    setPqFormAnswered: set('pqFormAnswered'),
    setPqFormTriggerFired(state, {payload}: PayloadAction<string>) {
      if (!state.pqFormFiredTriggers.includes(payload)) state.pqFormFiredTriggers.push(payload);
    },
    setPqFormLastShownSession: set('pqFormLastShownSession'),
    setPqFormShownCounter: set('pqFormShownCounter'),
  },
  extraReducers: builder =>
    builder
      .addCase(clearUserReducer, state => ({...initialState, ...pickFields(state, DEVICE_FIELDS)}))
      // The user record is that of the new account already.
      .addCase(clearAttributionAiSeries, state => ({...state, ...pickFields(initialState, ACCOUNT_FIELDS)}))
      .addCase(getAgeConfirmedSeriesIdsRequest.pending, state => {
        state.isLoadingAgeConfirmedSeriesIds = true;
      })
      .addCase(getAgeConfirmedSeriesIdsRequest.fulfilled, (state, {payload}) => {
        state.ageConfirmedSeriesIds = payload;
      })
      .addCase(getFinishedEpisodesEventsRequest.fulfilled, (state, {payload}) => {
        // Milestones sent while the document was read must stay known.
        if (payload) state.finishedEpisodesEvents = {...payload, ...state.finishedEpisodesEvents};
      })
      .addCase(setFinishedEpisodesEventsRequest.fulfilled, (state, {payload}) => {
        state.finishedEpisodesEvents = {...state.finishedEpisodesEvents, ...payload};
      })
      .addCase(getAppAttributionRequest.fulfilled, (state, {payload}) => {
        if (!payload) return;
        state.attributionAiSeriesIds = payload.aiSeriesIds ?? null;
        state.searchAiSeriesIds = payload.searchAiSeriesIds ?? null;
        const {contentFlow} = payload;
        if (contentFlow && contentFlow.updatedAt > (state.contentFlow?.updatedAt ?? 0))
          state.contentFlow = contentFlow;
      })
      .addCase(setContentFlowRequest.fulfilled, (state, {meta}) => {
        state.contentFlow = meta.arg;
      })
      .addCase(updateLastAttributionRequest.fulfilled, ({user}, {payload}) => {
        if (!user || !payload) return;
        user.lastAttributionHash = payload.attributionHash;
        user.retargetingCount = payload.retargetingCount ?? user.retargetingCount;
      })
      .addCase(getLegalDocsManifestRequest.fulfilled, (state, {payload}) => {
        state.legalDocsManifest = payload.manifest;
        state.legalDocsManifestFetchedAt = payload.fetchedAt;
      })
      .addCase(getAcceptedLegalDocsRequest.fulfilled, (state, {payload}) => {
        state.acceptedLegalDocs = payload;
      })
      .addCase(acceptLegalDocsRequest.fulfilled, (state, {payload}) => {
        state.acceptedLegalDocs = {...state.acceptedLegalDocs, ...payload};
      })
      .addCase(updateHasOptedOutOfSaleOrSharingRequest.pending, state => {
        state.isUpdatingHasOptedOutOfSaleOrSharing = true;
      })
      .addCase(updateHasOptedOutOfSaleOrSharingRequest.fulfilled, (state, {payload}) => {
        if (state.user) state.user.hasOptedOutOfSaleOrSharing = payload;
      })
      .addMatcher(
        isAnyOf(createUserRequest.fulfilled, updateUserRequest.fulfilled, getUserRequest.fulfilled),
        (state, {payload}) => {
          if (payload) state.user = mergeUser(state.user, payload);
        },
      )
      .addMatcher(
        isAnyOf(
          updateMessagingConsentRequest.fulfilled,
          fetchPhoneStateRequest.fulfilled,
          deleteLinkedPhoneRequest.fulfilled,
        ),
        (state, {payload}) => mirrorPhone(state, toPhoneMirror(payload)),
      )
      .addMatcher(getAgeConfirmedSeriesIdsRequest.settled, state => {
        state.isLoadingAgeConfirmedSeriesIds = false;
      })
      .addMatcher(updateHasOptedOutOfSaleOrSharingRequest.settled, state => {
        state.isUpdatingHasOptedOutOfSaleOrSharing = false;
      }),
});
