import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type ModalStackEntry} from '#/core/records/ModalStackEntry';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {playerClosed} from '#/state/playback/playerActions';

type ModalsState = {
  /** In the order of opening; no name twice. */
  stack: ModalStackEntry[];
  /** Sheets that the app-wide host shows at the moment. */
  globalSheetHostCount: number;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Modals: ModalsState;
  }
}

const initialState: ModalsState = {stack: [], globalSheetHostCount: 0};

export const modalsPersistence: SlicePersistence<ModalsState> = {
  fields: {
    stack: 'transient',
    globalSheetHostCount: 'transient',
  },
};

export const isPlayerModal = (name: string) => name in EPlayerModals;

export const {
  name: modalsName,
  reducer: modalsReducer,
  actions: {openModal, closeModal, closeTopModal, updateModalData, setGlobalSheetHostCount},
} = createSlice({
  name: 'Modals',
  initialState,
  reducers: {
    openModal(state, {payload}: PayloadAction<ModalStackEntry>) {
      const open = state.stack.find(({name}) => name === payload.name);
      if (!open) state.stack.push(payload);
      else if (payload.data) open.data = payload.data;
    },
    closeModal(state, {payload}: PayloadAction<string>) {
      state.stack = state.stack.filter(({name}) => name !== payload);
    },
    closeTopModal(state) {
      state.stack.pop();
    },
    updateModalData(state, {payload}: PayloadAction<Required<ModalStackEntry>>) {
      const open = state.stack.find(({name}) => name === payload.name);
      if (open) open.data = {...open.data, ...payload.data};
    },
    setGlobalSheetHostCount: fieldSetters<ModalsState>()('globalSheetHostCount'),
  },
  extraReducers: builder =>
    // What is open must not hold the next player.
    builder.addCase(playerClosed, state => {
      state.stack = state.stack.filter(({name}) => !isPlayerModal(name));
    }),
});
