/*
 * Maps each name that a link may carry to what it opens: a modal, a tab or one of Home's top tabs.
 * Modals are listed once and become entries under their own route name, while tabs are written out
 * because they carry more. A name that isn't in the map has no target.
 */
import {Home, Modal, Tabs} from '#/navigation/Navigators';
import {type ModalParams} from '#/navigation/RouteParams';
import {type CurrentTab} from '#/state/app/appSlice';

/** Routes that open without parameters: a link has none to give. */
type LinkableModal = {
  /**
   * PRIVACY stays because its parameters may be undefined; WEB_VIEW_SCREEN needs a `uri`, so it
   * becomes `never` and drops out of the union.
   */
  [Name in keyof ModalParams]: undefined extends ModalParams[Name] ? Name : never;
}[keyof ModalParams];

/**
 * `currentTab` is the label kept in the app's state, not the route: MY_LIST goes with 'My List'.
 */
export type DeepLinkScreenTarget =
  | {type: 'modal'; routeName: LinkableModal}
  | {type: 'tab'; tabRoute: 'HOME' | 'MY_LIST' | 'ME' | 'EXPLORE'; currentTab: CurrentTab}
  | {type: 'homeTopTab'; topTabRoute: 'MOVIES' | 'KELVORAN'};

/**
 * The type refuses modals that need parameters, but it doesn't notice an omission: a new modal has
 * no target until it is added here.
 */
const modals: LinkableModal[] = [
  Modal.PRIVACY,
  Modal.TERMS,
  Modal.SUBSCRIPTION_TERMS,
  Modal.LANGUAGE,
  Modal.SEARCH,
  Modal.SETTINGS,
  Modal.LEAVE_FEEDBACK,
  Modal.SUBTITLES_SCREEN,
  Modal.REPORT_SCREEN,
  Modal.EDIT_MY_LIST,
  Modal.MY_ACCOUNT,
  Modal.ABOUT_THIS_APP,
  Modal.CUSTOMIZE_PROFILE,
  Modal.PRIVACY_CHOICES,
  Modal.DOWNLOAD_LIBRARY,
  Modal.BACK_ONLINE,
  Modal.TV_SIGN_IN,
  Modal.ENTER_PHONE,
];

/** The screens that a link may name. */
export const DEEP_LINK_SCREENS: ReadonlyMap<string, DeepLinkScreenTarget> = new Map([
  ...modals.map((routeName): [string, DeepLinkScreenTarget] => [routeName, {type: 'modal', routeName}]),
  [Tabs.HOME, {type: 'tab', tabRoute: Tabs.HOME, currentTab: 'Home'}],
  [Tabs.MY_LIST, {type: 'tab', tabRoute: Tabs.MY_LIST, currentTab: 'My List'}],
  [Tabs.ME, {type: 'tab', tabRoute: Tabs.ME, currentTab: 'Me Tab'}],
  [Tabs.EXPLORE, {type: 'tab', tabRoute: Tabs.EXPLORE, currentTab: 'Explore'}],
  [Home.MOVIES, {type: 'homeTopTab', topTabRoute: Home.MOVIES}],
  [Home.KELVORAN, {type: 'homeTopTab', topTabRoute: Home.KELVORAN}],
]);

export const isDeepLinkScreen = (name: string | null | undefined) => DEEP_LINK_SCREENS.has(name ?? '');

/** A tool's link, not a campaign's. */
export const isUtilityDeepLinkScreen = (name: string | null | undefined) => name === Modal.TV_SIGN_IN;
