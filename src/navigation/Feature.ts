import {type ComponentType} from 'react';

import {type LaunchModal} from './modals/LaunchModal';
import {type RegisteredModal} from './modals/RegisteredModal';
import {type ModalParams, type SeriesStackParams} from './RouteParams';

/** By the name of their route. `lazyScreen` keeps a screen's code out of the app's first load. */
type Screens<Params> = {[Name in keyof Params]?: ComponentType<{route: {params: Params[Name]}}>};

/** What a feature adds to the app. The shell lists all features and puts each part in its place. */
export type Feature = {
  /** Navigators of their own: onboarding stands in place of the tabs, signing in above them. */
  stacks?: {ROOT_ONBOARDING?: ComponentType; ROOT_LOGIN?: ComponentType};
  /** They open above the tabs. Links find only what is here. */
  screens?: Screens<ModalParams>;
  /** They stand beside the player, and back leads to it. */
  seriesScreens?: Screens<SeriesStackParams>;
  /** Modals that open over every screen, whoever opens them with `openModal`. */
  modals?: readonly RegisteredModal[];
  launchModals?: readonly LaunchModal[];
  /** Lives as long as the app: behaviours that no screen owns, and what lies above every screen. */
  Overlay?: ComponentType;
};
