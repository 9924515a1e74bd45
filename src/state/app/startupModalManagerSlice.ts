import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {clearUserReducer} from '#/state/profile/accountActions';

import {EStartupModal} from './EStartupModal';
import {type ModalCounts, type ModalEligibility} from './startupModalRules';

type StartupModalManagerState = {
  /** Closings over the life of the installation. */
  lifetimeShownCounts: ModalCounts;

  // This launch
  /** Openings by the queue. */
  shownSinceLaunchCounts: ModalCounts;
  /** A final modal has closed: nothing more opens. */
  finalModalShownThisRun: boolean;
  /** Another prompt has taken this launch's place: only the updated terms still open. */
  isTakenByOther: boolean;
  currentlyOpen: string | null;
  currentlyOpenIsFinal: boolean;
  skipLifetimeIncrementOnClose: boolean;
  /** A missing name has not been evaluated yet. */
  canShowByModalExtraConditions: ModalEligibility;
  /** The registered modals, in their order. */
  availableModalKeys: string[];
  /** Absent: no limit. */
  maxModalsPerRun?: number;
  /** The registry has been published. */
  isInitialized: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    StartupModalManager: StartupModalManagerState;
  }
}

const initialState: StartupModalManagerState = {
  lifetimeShownCounts: {},
  shownSinceLaunchCounts: {},
  finalModalShownThisRun: false,
  isTakenByOther: false,
  currentlyOpen: null,
  currentlyOpenIsFinal: false,
  skipLifetimeIncrementOnClose: false,
  canShowByModalExtraConditions: {},
  availableModalKeys: [],
  isInitialized: false,
};

/** Who signs out isn't shown these again. */
const COUNTED_FOR_THE_DEVICE = new Set<string>([
  EStartupModal.UpdatedTermsOfUse,
  EStartupModal.ForYouIntro,
  EStartupModal.EmailConfirmation,
]);

export const startupModalManagerPersistence: SlicePersistence<StartupModalManagerState> = {
  fields: {
    lifetimeShownCounts: 'kept',
    shownSinceLaunchCounts: 'transient',
    finalModalShownThisRun: 'transient',
    isTakenByOther: 'transient',
    currentlyOpen: 'transient',
    currentlyOpenIsFinal: 'transient',
    skipLifetimeIncrementOnClose: 'transient',
    canShowByModalExtraConditions: 'transient',
    availableModalKeys: 'transient',
    maxModalsPerRun: 'transient',
    isInitialized: 'transient',
  },
};

type Named<Rest = unknown> = PayloadAction<{name: string} & Rest>;

const addOne = (counts: ModalCounts, name: string) => {
  counts[name] = (counts[name] ?? 0) + 1;
};

export const {
  name: startupModalManagerName,
  reducer: startupModalManagerReducer,
  actions: {
    openStartupModal,
    forceOpenStartupModal,
    closeStartupModal,
    endStartupModals,
    setCanShowByExtraConditions,
    clearCanShowByExtraConditions,
    setLifetimeShownCount,
    setShownSinceLaunchCount,
    setAvailableModalKeys,
    setMaxModalsPerRun,
  },
} = createSlice({
  name: 'StartupModalManager',
  initialState,
  reducers: {
    openStartupModal(state, {payload: {name, isFinal = false}}: Named<{isFinal?: boolean}>) {
      state.currentlyOpen = name;
      state.currentlyOpenIsFinal = isFinal;
      state.skipLifetimeIncrementOnClose = false;
      addOne(state.shownSinceLaunchCounts, name);
    },
    /** A feature opens a modal past the queue. */
    forceOpenStartupModal(
      state,
      {payload: {name, skipLifetimeIncrement = false}}: Named<{skipLifetimeIncrement?: boolean}>,
    ) {
      state.currentlyOpen = name;
      state.currentlyOpenIsFinal = false;
      state.skipLifetimeIncrementOnClose = skipLifetimeIncrement;
    },
    closeStartupModal(state, {payload: {name, isFinal = false}}: Named<{isFinal?: boolean}>) {
      const isOpen = state.currentlyOpen === name;
      const skipsLifetime = isOpen && state.skipLifetimeIncrementOnClose;
      if (isFinal || (isOpen && state.currentlyOpenIsFinal)) state.finalModalShownThisRun = true;
      if (isOpen) {
        state.currentlyOpen = null;
        state.currentlyOpenIsFinal = false;
        state.skipLifetimeIncrementOnClose = false;
      }
      if (!skipsLifetime) addOne(state.lifetimeShownCounts, name);
    },
    endStartupModals(state) {
      state.isTakenByOther = true;
    },
    setCanShowByExtraConditions(state, {payload}: Named<{isEligible: boolean}>) {
      state.canShowByModalExtraConditions[payload.name] = payload.isEligible;
    },
    clearCanShowByExtraConditions(state, {payload}: Named) {
      delete state.canShowByModalExtraConditions[payload.name];
    },
    setLifetimeShownCount(state, {payload}: Named<{count: number}>) {
      state.lifetimeShownCounts[payload.name] = payload.count;
    },
    setShownSinceLaunchCount(state, {payload}: Named<{count: number}>) {
      state.shownSinceLaunchCounts[payload.name] = payload.count;
    },
    setAvailableModalKeys(state, {payload}: PayloadAction<string[]>) {
      state.isInitialized = true;
      if (payload.join() !== state.availableModalKeys.join()) state.availableModalKeys = payload;
    },
    setMaxModalsPerRun(state, {payload}: PayloadAction<number | undefined>) {
      state.maxModalsPerRun = payload;
    },
  },
  extraReducers: builder =>
    builder.addCase(clearUserReducer, state => {
      for (const name of Object.keys(state.lifetimeShownCounts))
        if (!COUNTED_FOR_THE_DEVICE.has(name)) delete state.lifetimeShownCounts[name];
    }),
});
