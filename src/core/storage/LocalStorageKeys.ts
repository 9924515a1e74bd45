/** Keys that more than one feature uses. A feature names its own keys itself. */
export const LocalStorageKeys = {
  LAST_PREMIERE_SHOWN_ID: 'lastPremiereShownId',
  /** A day of the month, 1 to 31. */
  LAST_TIME_NEW_SERIES_MODAL_SHOWN: 'lastTimeNewSeriesModalShown',
  /** By series, as JSON. */
  NEW_SERIES_MODAL_SHOW_COUNTS: 'NEW_SERIES_MODAL_SHOW_COUNTS',
  MOVIE_PROMOTION_SHOW_COUNT: 'moviePromotionShowCount',
  DOWNLOAD_ITERATION_ONBOARDING_SHOWN: 'downloadIterationOnboardingShown',
  ANDROID_RESTORE_PENDING: 'androidRestorePendingV1',
  ANDROID_RESTORE_CONFIRMED: 'androidRestoreConfirmedV1',
  /** The text "true". */
  ANDROID_INSTALL_HAD_USER: 'androidInstallHadUserV1',
} as const;

/**
 * Whose each key is. The viewer's go with the account, as their fields of the store do; a guest who gets an account
 * takes them along. A name that ends in "_" stands for all that begin with it.
 */
export const keyOwners = {
  afDeferredNavSeriesIds: 'device',
  afFetcherNavPayloads: 'device',
  androidInstallHadUserV1: 'device',
  androidRestoreConfirmedV1: 'device',
  androidRestoreDeadV1: 'device',
  androidRestorePendingV1: 'device',
  androidRestoreUnansweredV1: 'device',
  androidRestoreUnfinishedClearsV1: 'device',
  androidRestoredUidV1: 'device',
  appsflyerOnceEvent_: 'device',
  attrFetchedCount: 'device',
  attrSessionCheckTime: 'device',
  attrSessionStartTime: 'device',
  downloadIterationOnboardingShown: 'device',
  dubbedSeriesAvailable_: 'device',
  experimentAssignmentsV1: 'viewer',
  exploreFreezeSessionsV1: 'viewer',
  facebookDeferredLinkHandled: 'device',
  highlightedDate: 'viewer',
  highlightedHistory: 'viewer',
  highlightedWatched: 'viewer',
  installDate: 'device',
  is_tester: 'device',
  kelvoranLinkUserPropertiesSet: 'device',
  lastPlace: 'viewer',
  lastPremiereShownId: 'viewer',
  lastTimeNewSeriesModalShown: 'viewer',
  /** Each waits for the viewer whom it names. */
  marketingConsent_: 'device',
  moviePromotionShowCount: 'device',
  NEW_SERIES_MODAL_SHOW_COUNTS: 'viewer',
  remote_config_override_: 'device',
  swipeUpShowed: 'device',
} as const satisfies {[name: string]: 'device' | 'viewer'; [beginning: `${string}_`]: 'device'};

type KeyName = keyof typeof keyOwners;

export type LocalStorageKey = {
  [Name in KeyName]: Name extends `${string}_` ? `${Name}${string}` : Name;
}[KeyName];
