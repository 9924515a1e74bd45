import {type RootState} from '#/core/store/RootState';

export const selectorKelvoranSeries = (state: RootState) => state.Kelvoran.series;
export const selectorKelvoranIsFetching = (state: RootState) => state.Kelvoran.isFetching;
export const selectorKelvoranFetchedLanguage = (state: RootState) => state.Kelvoran.fetchedLanguage;
export const selectorKelvoranFailedAttempts = (state: RootState) => state.Kelvoran.failedAttempts;
export const selectorKelvoranBlockShownSession = (state: RootState) => state.Kelvoran.blockShownSession;
export const selectorKelvoranTabEntryPlace = (state: RootState) => state.Kelvoran.tabEntryPlace;
export const selectorIsKelvoranLinkLandingPending = (state: RootState) => state.Kelvoran.isLinkLandingPending;

/** Not before remote configuration is there. */
export const selectorIsKelvoranAvailable = (state: RootState) =>
  state.App.availableHomeTopTabs?.kelvoranTabAvailable ?? false;

/** As far as anybody knows yet. */
export const selectorHasKelvoranSeries = (state: RootState) =>
  selectorIsKelvoranAvailable(state) &&
  (state.Kelvoran.fetchedLanguage === undefined || state.Kelvoran.series.length > 0);
