import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type RootState} from '#/core/store/RootState';

/**
 * Who asks: a `screen` for what plays and counts down on it, or a prompt that wants to open over `home`. What covers a
 * screen covers Home too. Whether another screen lies above it a screen knows by its focus.
 */
type Ground = 'screen' | 'home';

type Layer = {name: string; covers: Ground; isThere: (state: RootState) => boolean};

/** The one that the queue of launch modals has opened. */
export const LAUNCH_MODAL = 'launch modal';

/** Whatever may lie in front, beside the stack of modals. What is missing here gets other things laid over and under it. */
const layers: readonly Layer[] = [
  // A series may have to play beneath the first three.
  {name: 'splash', covers: 'home', isThere: ({App}) => !App.isSplashScreenHidden},
  {name: 'first run', covers: 'home', isThere: ({User}) => !User.onboardingFinished},
  {
    name: 'curtain',
    covers: 'home',
    isThere: ({App}) => App.isLoadingModalVisible || App.isForceStartCurtainUp,
  },
  {name: 'another screen', covers: 'home', isThere: ({App}) => App.screenInView !== 'home'},
  {name: 'sign-in by a link', covers: 'screen', isThere: ({Auth}) => Auth.autoLoginInProgress},
  {name: 'message', covers: 'screen', isThere: ({App}) => App.isInAppMessageVisible},
  {name: 'offline notice', covers: 'screen', isThere: ({App}) => App.isOfflineNoticeUp},
  {name: 'engagement sheet', covers: 'screen', isThere: ({App}) => App.isEngagementModalVisible},
  {name: 'sign-in success', covers: 'screen', isThere: ({App}) => App.isSignInSuccessModalVisible},
  {
    name: 'recommendations',
    covers: 'screen',
    isThere: ({RecommendedSeries}) =>
      RecommendedSeries.recommendedSeriesModalVisible ||
      RecommendedSeries.finishRecommendedSeriesModalVisible,
  },
  {name: 'PqSatisfactionModal', covers: 'screen', isThere: ({App}) => App.isPqFormOpenPending},
  {
    name: LAUNCH_MODAL,
    covers: 'screen',
    isThere: ({StartupModalManager}) => StartupModalManager.currentlyOpen !== null,
  },
];

/** They leave enough of the player to be seen. */
const LOW_SHEETS: readonly string[] = [
  EPlayerModals.EpisodesModal,
  EPlayerModals.MovieMoreModal,
  EPlayerModals.MovieMoreLandscapeModal,
];

/**
 * The one answer to "what is in front of the viewer?". Who wants to open, to play or to count down asks here, and
 * names itself in `except` where it may be there already.
 */
export const selectorIsCovered =
  (ground: Ground, except: readonly string[] = []) =>
  (state: RootState) => {
    const isInTheWay = (name: string, covers: Ground) =>
      (ground === 'home' || covers === 'screen') && !except.includes(name);
    return (
      state.Modals.stack.some(({name}) => isInTheWay(name, LOW_SHEETS.includes(name) ? 'home' : 'screen')) ||
      layers.some(({name, covers, isThere}) => isInTheWay(name, covers) && isThere(state))
    );
  };
