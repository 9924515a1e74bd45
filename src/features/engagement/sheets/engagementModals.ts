import {dispatch, getState} from '#/core/store/appStore';
import {isModalRegistered} from '#/navigation/modals/registeredModals';
import {setIsEngagementModalVisible} from '#/state/app/appSlice';
import {EStartupModal} from '#/state/app/EStartupModal';
import {selectorIsModalVisibleByName, selectorModalData} from '#/state/app/modalsSelectors';
import {closeModal, openModal} from '#/state/app/modalsSlice';
import {closeStartupModal} from '#/state/app/startupModalManagerSlice';
import {selectorSessionCounter} from '#/state/profile/userSelectors';
import {setLastEngagementModalOpenedSession} from '#/state/profile/userSlice';

import {type EngagementModalKind, type EngagementModalOptions} from './EngagementModalOptions';

/** The sheets among the global modals. */
export const ENGAGEMENT_MODAL_NAMES = {
  login: 'LoginModal',
  pushNotifications: 'PushNotificationsModal',
} as const satisfies Record<EngagementModalKind, string>;

/** A sheet whose code is loaded. It keeps its place on the stack until it is out of sight. */
export type MountedSheet = {close: () => void; isClosing: boolean};
export const mountedSheets: Partial<Record<EngagementModalKind, MountedSheet>> = {};

const isShown = (kind: EngagementModalKind) =>
  selectorIsModalVisibleByName(ENGAGEMENT_MODAL_NAMES[kind])(getState()) && !mountedSheets[kind]?.isClosing;

/** Gives false where nobody would show the sheet, and while it still slides away. */
function open(kind: EngagementModalKind, options: EngagementModalOptions): boolean {
  const name = ENGAGEMENT_MODAL_NAMES[kind];
  if (!isModalRegistered(name) || mountedSheets[kind]?.isClosing) return false;
  dispatch(setIsEngagementModalVisible(true));
  if (options.trackSessionDedup)
    dispatch(setLastEngagementModalOpenedSession(selectorSessionCounter(getState())));
  // Whoever opened it before is still told of its end.
  const before = selectorModalData(name)(getState());
  dispatch(openModal({name, data: {...before, place: undefined, pushContent: undefined, ...options}}));
  return true;
}

function close(kind: EngagementModalKind) {
  const name = ENGAGEMENT_MODAL_NAMES[kind];
  const sheet = mountedSheets[kind];
  if (sheet) return sheet.close();
  if (!isShown(kind)) return;
  const {onModalCloseCallback}: EngagementModalOptions = selectorModalData(name)(getState()) ?? {};
  dispatch(closeModal(name));
  endEngagement(onModalCloseCallback);
}

/** What every closing of a sheet brings with it, whoever opened it. */
export function endEngagement(onModalCloseCallback?: () => void) {
  onModalCloseCallback?.();
  dispatch(setIsEngagementModalVisible(isShown('login') || isShown('pushNotifications')));
  dispatch(closeStartupModal({name: EStartupModal.Engagement}));
}

/** The sheets that invite viewers to sign in and to allow notifications. */
export const engagementModals = {
  openLoginModal: (options: EngagementModalOptions = {}) => open('login', options),
  closeLoginModal: () => close('login'),
  openPushNotificationsModal: (options: EngagementModalOptions = {}) => open('pushNotifications', options),
  closePushNotificationsModal: () => close('pushNotifications'),
};
