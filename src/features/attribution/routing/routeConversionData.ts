import {hasRemoteConfigAnswered} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {isExploreEnabled, isMoviesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type ConversionData} from '#/core/records/ConversionData';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {isDeepLinkScreen} from '#/navigation/links/deepLinkScreens';
import {Home, Tabs} from '#/navigation/Navigators';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {
  selectorAvailableHomeTopTabs,
  selectorAvailableTabs,
  selectorIsRemoteConfigInit,
} from '#/state/app/appSelectors';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';
import {setOnboardingFinished, setOnboardingSeriesId} from '#/state/profile/userSlice';

import {
  evaluatePartnerCooperation,
  getCategoryCampaignGenre,
  getPersonalCollectionKey,
  isIntroCampaign,
} from '../campaigns/campaignNames';
import {hasTarget} from '../conversionDataRules';
import {isKelvoranTabAvailable} from '../creator/kelvoranLinks';
import {clearConversionData} from './clearConversionData';
import {findLinkedSeriesId} from './findLinkedSeriesId';
import {isLoginLink, isWaitingForLogin, logInByLink} from './logInByLink';
import {openCategory, openPersonalCollection} from './openCategory';
import {openLinkedScreen} from './openLinkedScreen';
import {openLinkedSeries} from './openLinkedSeries';

/** Tabs that a run may lack, which configuration decides. */
const optionalTabs: ReadonlyMap<string, (state: RootState) => boolean> = new Map([
  [Home.KELVORAN, isKelvoranTabAvailable],
  [Home.MOVIES, state => selectorAvailableHomeTopTabs(state)?.moviesTabAvailable ?? isMoviesEnabled()],
  [Tabs.EXPLORE, state => selectorAvailableTabs(state)?.exploreTabAvailable ?? isExploreEnabled()],
]);

/** Undefined for a record that names no such tab. */
export const isLinkedTabThere = (record: ConversionData | null, state: RootState) =>
  optionalTabs.get(record?.screen ?? '')?.(state);

/** Leads to what a record names. One that names nothing, or nothing that is known yet, stays pending. */
export const routeConversionData = (record: ConversionData) => (dispatch: AppDispatch) => {
  if (isWaitingForLogin(record)) return;
  try {
    dispatch(route(record));
  } catch (error) {
    dispatch(clearConversionData());
    crashReporter.recordError(error, ErrorIds.useAppsflyerDeepLinkExistingUserFailed);
  }
};

const route = (record: ConversionData) => (dispatch: AppDispatch, getState: () => RootState) => {
  const {utmCampaign, screen} = record;
  const config = AppConstants.PARTNER_COOPERATION_CAMPAIGN;
  const partner = evaluatePartnerCooperation({utmCampaign, config});
  if (partner.shouldNavigate) dispatch(openLinkedSeries(record, partner.videoId));
  if (partner.isPartnerCampaign) return;

  const state = getState();
  const phKeys = selectorPhKeys(state);
  const videoId = findLinkedSeriesId(record, state);
  // Some campaigns lead to Home, not to a series.
  const isHome = videoId !== undefined && videoId === phKeys?.mainscreen;
  if (phKeys && isIntroCampaign(record) && (isHome || !videoId)) {
    dispatch(endIntro(isHome));
    return;
  }

  const isTabThere = isLinkedTabThere(record, state);
  const genre = getCategoryCampaignGenre(record);
  const collectionKey = getPersonalCollectionKey(record);
  if (genre) dispatch(openCategory(genre));
  else if (collectionKey) dispatch(openPersonalCollection(collectionKey, record));
  else if (!hasTarget(record)) dispatch(lookIntoClipboard(record));
  else if (isLoginLink(record)) dispatch(logInByLink(record));
  else if (isTabThere !== undefined && !selectorIsRemoteConfigInit(state)) return;
  else if (screen && isDeepLinkScreen(screen) && isTabThere !== false)
    dispatch(openLinkedScreen(screen, record));
  else if (isHome) {
    dispatch(setOnboardingFinished(true));
    dispatch(clearConversionData());
  } else if (videoId) dispatch(openLinkedSeries(record, videoId));
  else if (isTabThere === false && hasRemoteConfigAnswered()) dispatch(clearConversionData());
};

/** The campaign only brought the viewer here: onboarding goes on, or ends where the campaign leads to Home. */
const endIntro = (isHome: boolean) => (dispatch: AppDispatch, getState: () => RootState) => {
  if (selectorShowOnboarding(getState()))
    dispatch(isHome ? setOnboardingFinished(true) : setOnboardingSeriesId('onboarding'));
  dispatch(clearConversionData());
};

/** Nobody waits for what it finds: its code comes after the app's first picture. */
const lookIntoClipboard = (record: ConversionData) => (dispatch: AppDispatch) =>
  void import('../clipboard/handleClipboardFallback').then(
    ({handleClipboardFallback}) => dispatch(handleClipboardFallback(record)),
    () => undefined,
  );
