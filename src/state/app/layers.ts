import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type AppDispatch, type RootState} from '#/core/store/RootState';
import {selectorAutoLoginInProgress} from '#/state/identity/authSelectors';
import {selectorIsAnyRecommendationSheetOpen} from '#/state/library/recommendedSeriesSelectors';
import {selectorShowOnboarding} from '#/state/profile/userSelectors';

import {
  selectorCurrentTab,
  selectorIsEngagementModalVisible,
  selectorIsForceStartCurtainUp,
  selectorIsInAppMessageVisible,
  selectorIsLoadingModalVisible,
  selectorIsSignInSuccessModalVisible,
  selectorIsSplashScreenHidden,
} from './appSelectors';
import {setAside} from './modalsSlice';

/**
 * Who asks: a `screen` for what plays and counts down on it, or a prompt that wants to open over a `player` or over
 * `home`. What covers one of them covers those after it, too. Whether another screen lies above it a screen knows by its
 * focus.
 */
const grounds = ['screen', 'player', 'home'] as const;
type Ground = (typeof grounds)[number];

type Layer = {
  name: string;
  covers: Ground;
  /** Prompts step aside for it. No link leads past it. */
  isOnTop?: boolean;
};

/** What may lie in front beside the modals. Where one is missing, others open and play beneath it. */
const layers: readonly (Layer & {isThere: (state: RootState) => boolean})[] = [
  // A series may have to play beneath the first three.
  {name: 'splash', covers: 'home', isThere: state => !selectorIsSplashScreenHidden(state)},
  {name: 'first run', covers: 'home', isThere: selectorShowOnboarding},
  {
    name: 'curtain',
    covers: 'home',
    isThere: state => selectorIsLoadingModalVisible(state) || selectorIsForceStartCurtainUp(state),
  },
  {name: 'another screen', covers: 'home', isThere: ({Modals}) => Modals.screenInView !== 'home'},
  {name: 'sign-in by a link', covers: 'screen', isOnTop: true, isThere: selectorAutoLoginInProgress},
  {name: 'message', covers: 'screen', isOnTop: true, isThere: selectorIsInAppMessageVisible},
  {
    name: 'offline notice',
    covers: 'screen',
    isOnTop: true,
    isThere: ({App}) => App.offlineNotice === 'shown',
  },
  {
    name: 'offline notice, due',
    covers: 'home',
    isThere: ({App}) => !App.isNetworkAvailable && App.offlineNotice === 'unseen',
  },
  {name: 'engagement sheet', covers: 'screen', isThere: selectorIsEngagementModalVisible},
  {
    name: 'sign-in success',
    covers: 'screen',
    // It stays behind with its tab.
    isThere: state => selectorIsSignInSuccessModalVisible(state) && selectorCurrentTab(state) === 'Me Tab',
  },
  {name: 'recommendations', covers: 'screen', isThere: selectorIsAnyRecommendationSheetOpen},
  {name: 'My List hint', covers: 'home', isThere: ({App}) => App.isMyListTabTooltipVisible},
  {name: 'player menu', covers: 'player', isThere: ({Player}) => Player.isByteMoreModalOpen},
  {name: EGlobalModals.PqSatisfactionModal, covers: 'screen', isThere: ({App}) => App.isPqFormOpenPending},
];

/** They leave enough of the player to be seen. */
const LOW_SHEETS: readonly string[] = [
  EPlayerModals.EpisodesModal,
  EPlayerModals.MovieMoreModal,
  EPlayerModals.MovieMoreLandscapeModal,
];

function findLayers(state: RootState): Layer[] {
  const {currentlyOpen: launchModal} = state.StartupModalManager;
  const modals = [...state.Modals.stack.map(({name}) => name), ...(launchModal ? [launchModal] : [])];
  return [
    ...layers.filter(({isThere}) => isThere(state)),
    ...modals.map(name => ({
      name,
      covers: LOW_SHEETS.includes(name) ? ('player' as const) : ('screen' as const),
    })),
  ].filter(({name}) => !(name in state.Modals.aside));
}

/**
 * The one answer to "what is in front of the viewer?". Who wants to open, to play or to count down asks here, and
 * names itself in `except` where it may be there already.
 */
export const selectorCover =
  (ground: Ground, except: readonly string[] = []) =>
  (state: RootState) =>
    findLayers(state).find(
      ({name, covers}) => grounds.indexOf(covers) <= grounds.indexOf(ground) && !except.includes(name),
    )?.name;

export const selectorIsCovered = (ground: Ground, except?: readonly string[]) => (state: RootState) =>
  selectorCover(ground, except)(state) !== undefined;

/** The prompt is out of sight: until the viewer is back where a link has led past it, or what came on top has gone. */
export const selectorIsAside = (name: string) => (state: RootState) =>
  name in state.Modals.aside || layers.some(({isOnTop, isThere}) => isOnTop && isThere(state));

/** What a link, or a press on a series, leads to comes to the front. */
export const setAsideForLink = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const layersInFront = findLayers(getState()).filter(({covers, isOnTop}) => covers === 'screen' && !isOnTop);
  if (layersInFront.length > 0) dispatch(setAside(layersInFront.map(({name}) => name)));
};
