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
