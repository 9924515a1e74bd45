import {AppConstants} from '#/core/constants/AppConstants';
import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {untilState} from '#/core/store/untilState';
import {addAttributionAiSeries} from '#/features/identity/account/attributionDocument';
import {isDeferredRedirectConsumed, markDeferredNavConsumed} from '#/navigation/links/deferredNavLedger';
import {openHomeGenre} from '#/navigation/links/openHomeGenre';
import {
  setIsOpenedFromDeepLink,
  setIsPersonalCollectionLanding,
  setPendingHomeGenre,
} from '#/state/app/appSlice';
import {selectorSessionCounter, selectorShowOnboarding, selectorUser} from '#/state/profile/userSelectors';
import {
  setCategoryLinkGenre,
  setLastEngagementModalOpenedSession,
  setOnboardingFinished,
  setOnboardingSeriesId,
  setPersonalCollectionKey,
} from '#/state/profile/userSlice';

import {isDeferredConversionData} from '../conversionDataRules';
import {clearConversionData} from './clearConversionData';

const LONGEST_WAIT_MS = 60_000;

export const openCategory = (genre: string) => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  dispatch(clearConversionData());
  dispatch(setIsOpenedFromDeepLink(true));
  if (genre === AppConstants.PERSONAL_COLLECTION_GENRE) {
    dispatch(setIsPersonalCollectionLanding(true));
    // No sheet opens over it in this session.
    dispatch(setLastEngagementModalOpenedSession(selectorSessionCounter(state)));
  } else dispatch(setCategoryLinkGenre(genre));
  if (!selectorShowOnboarding(state)) dispatch(openHomeGenre(genre));
  else {
    // The tabs that take the place of onboarding open on the categories by themselves.
    dispatch(setPendingHomeGenre(genre));
    dispatch(setOnboardingFinished(true));
  }
};

/** Series chosen for a campaign: the viewer finds them in the categories, a new one first in onboarding. */
export const openPersonalCollection =
  (key: string, record: ConversionData) => (dispatch: AppDispatch, getState: () => RootState) => {
    dispatch(clearConversionData());
    const deferred = isDeferredConversionData(record);
    if (isDeferredRedirectConsumed(key, deferred, record.clickTimestamp)) return;
    markDeferredNavConsumed(key, deferred ? 'deferred' : 'live');
    dispatch(setPersonalCollectionKey(key));
    void dispatch(keepAiSeries(key));
    if (selectorShowOnboarding(getState())) dispatch(setOnboardingSeriesId('onboarding'));
    else dispatch(openCategory(AppConstants.PERSONAL_COLLECTION_GENRE));
  };

const keepAiSeries = (key: string) => async (dispatch: AppDispatch) => {
  // They belong to the account, and a link may come before there is one.
  await untilState(state => selectorUser(state) !== null, LONGEST_WAIT_MS);
  for (const seriesId of AppConstants.PERSONAL_COLLECTIONS[key] ?? [])
    if (AppConstants.PERSONAL_COLLECTION_AI_SERIES_IDS.includes(seriesId))
      await dispatch(addAttributionAiSeries({seriesId}));
};
