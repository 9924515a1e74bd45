import {EGlobalModals} from '#/core/constants/enumerations/EGlobalModals';
import {type ModalData, type ModalName} from '#/core/records/ModalStackEntry';
import {type RootState} from '#/core/store/RootState';

import {EStartupModal} from './EStartupModal';
import {selectorIsAside, selectorIsCovered} from './layers';
import {isPlayerModal} from './modalsSlice';

/** Global modals that are a window, not a sheet. */
const GLOBAL_WINDOW_MODALS: readonly string[] = [EGlobalModals.NewRateUsModal];

export const selectorModalsStack = (state: RootState) => state.Modals.stack;

/** What screens lie in front; the layers above them are another question. */
export const selectorScreenInView = (state: RootState) => state.Modals.screenInView;

export const selectorIsAnyPlayerModalOpen = (state: RootState) =>
  state.Modals.stack.some(({name}) => isPlayerModal(name));
export const selectorIsGlobalSheetPresented = (state: RootState) => state.Modals.globalSheetHostCount > 0;
export const selectorIsGlobalWindowModalPresented = (state: RootState) =>
  state.Modals.stack.some(({name}) => GLOBAL_WINDOW_MODALS.includes(name) && !selectorIsAside(name)(state));

export const selectorIsModalVisibleByName = (modalName: ModalName) => (state: RootState) =>
  state.Modals.stack.some(({name}) => name === modalName);
export const selectorModalData =
  <Name extends ModalName>(modalName: Name) =>
  (state: RootState) =>
    state.Modals.stack.find(({name}) => name === modalName)?.data as ModalData[Name] | undefined;

/** Something else is in front of Home: launch modals wait. */
export const selectorIsAnyExternalModalOpen = selectorIsCovered('home', Object.values(EStartupModal));
