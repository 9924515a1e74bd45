import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type ModalData, type ModalName, type ModalStackEntry} from '#/core/records/ModalStackEntry';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {playerClosed} from '#/state/playback/playerActions';

/** Any other tab or screen goes by the name of its route. `player` is also one that has another screen above it. */
export type ScreenInView = 'home' | 'player' | (string & {});

type ModalsState = {
  /** In the order of opening; no name twice. */
  stack: {name: ModalName; data?: object}[];
  /** Sheets that the app-wide host shows at the moment. */
  globalSheetHostCount: number;
  /** Null before the first one is drawn. */
  screenInView: ScreenInView | null;
  /** What a link has led past, each with the screen over which it comes back. */
  aside: Partial<Record<string, ScreenInView | null>>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Modals: ModalsState;
  }
}

const initialState: ModalsState = {stack: [], globalSheetHostCount: 0, screenInView: null, aside: {}};

export const modalsPersistence: SlicePersistence<ModalsState> = {
  fields: {
    stack: 'transient',
    globalSheetHostCount: 'transient',
    screenInView: 'transient',
    aside: 'transient',
  },
};

export const isPlayerModal = (name: string) => name in EPlayerModals;

export const {
  name: modalsName,
  reducer: modalsReducer,
  actions: {
    openModal,
    closeModal,
    closeTopModal,
    updateModalData,
    setGlobalSheetHostCount,
    setScreenInView,
    setAside,
  },
} = createSlice({
  name: 'Modals',
  initialState,
  reducers: {
    openModal(state, {payload}: PayloadAction<ModalStackEntry>) {
      const open = state.stack.find(({name}) => name === payload.name);
      if (!open) state.stack.push(payload);
      else if (payload.data) open.data = payload.data;
      delete state.aside[payload.name];
    },
    closeModal(state, {payload}: PayloadAction<ModalName>) {
      state.stack = state.stack.filter(({name}) => name !== payload);
    },
    closeTopModal(state) {
      state.stack.pop();
    },
    updateModalData(state, {payload}: PayloadAction<{name: ModalName; data: Partial<ModalData[ModalName]>}>) {
      const open = state.stack.find(({name}) => name === payload.name);
      if (open) open.data = {...open.data, ...payload.data};
    },
    setGlobalSheetHostCount: fieldSetters<ModalsState>()('globalSheetHostCount'),
    setScreenInView(state, {payload}: PayloadAction<ScreenInView | null>) {
      if (payload === state.screenInView) return;
      state.screenInView = payload;
      for (const [name, screen] of Object.entries(state.aside))
        if (screen === payload) delete state.aside[name];
    },
    setAside(state, {payload: names}: PayloadAction<string[]>) {
      for (const name of names) state.aside[name] = state.screenInView;
    },
  },
  extraReducers: builder =>
    // What is open must not hold the next player.
    builder.addCase(playerClosed, state => {
      state.stack = state.stack.filter(({name}) => !isPlayerModal(name));
    }),
});
