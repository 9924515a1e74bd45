import {createSlice} from '@reduxjs/toolkit';

import {type PlaybackSourceKind} from '#/core/records/PlaybackSourceKind';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

type CheatsState = {
  /** The tester menu is switched on. */
  cheatsEnabled: boolean;
  isTester: boolean;
  /** Start-up waits while a tester chooses the app's time. */
  isChooseTimeFlowShown: boolean;
  useServerTimeModalVisible: boolean;
  /** The time that the tester chose and the device's time of that choice, in ms since 1970: both or none. */
  chosenLocalTime: number | null;
  initialLocalTime: number | null;
  isTestConfig: boolean;
  includeStageSeries: boolean;
  useServerTime: boolean;
  /** The video host that is made to fail. */
  playerFailHost: PlaybackSourceKind | 'both' | null;
  /** It doesn't answer, instead of refusing. */
  playerFailSilent: boolean;
};

declare module '#/core/store/RootState' {
  interface RootState {
    Cheats: CheatsState;
  }
}

/** A local number, so that the mode is known before the store is. */
export const IS_TESTER_KEY = 'is_tester';

const getInitialState = (): CheatsState => ({
  cheatsEnabled: false,
  isTester: false,
  isChooseTimeFlowShown: false,
  useServerTimeModalVisible: false,
  chosenLocalTime: null,
  initialLocalTime: null,
  isTestConfig: Boolean(LocalStorage.getNumber(IS_TESTER_KEY)),
  includeStageSeries: false,
  useServerTime: true,
  playerFailHost: null,
  playerFailSilent: false,
});

export const cheatsPersistence: SlicePersistence<CheatsState> = {
  fields: {
    cheatsEnabled: 'transient',
    isTester: 'transient',
    isChooseTimeFlowShown: 'transient',
    useServerTimeModalVisible: 'transient',
    chosenLocalTime: 'transient',
    initialLocalTime: 'transient',
    isTestConfig: 'transient',
    includeStageSeries: 'transient',
    useServerTime: 'transient',
    playerFailHost: 'transient',
    playerFailSilent: 'transient',
  },
};

const set = fieldSetters<CheatsState>();

export const {
  name: cheatsName,
  reducer: cheatsReducer,
  actions: {
    setCheatsEnabled,
    setIsTester,
    setIsChooseTimeFlowShown,
    setUseServerTimeModalVisible,
    setChosenLocalTime,
    setInitialLocalTime,
    setIsTestConfig,
    setIncludeStageSeries,
    setUseServerTime,
    setPlayerFailHost,
    setPlayerFailSilent,
  },
} = createSlice({
  name: 'Cheats',
  initialState: getInitialState,
  reducers: {
    setCheatsEnabled: set('cheatsEnabled'),
    setIsTester: set('isTester'),
    setIsChooseTimeFlowShown: set('isChooseTimeFlowShown'),
    setUseServerTimeModalVisible: set('useServerTimeModalVisible'),
    setChosenLocalTime: set('chosenLocalTime'),
    setInitialLocalTime: set('initialLocalTime'),
    setIsTestConfig: set('isTestConfig'),
    setIncludeStageSeries: set('includeStageSeries'),
    setUseServerTime: set('useServerTime'),
    setPlayerFailHost: set('playerFailHost'),
    setPlayerFailSilent: set('playerFailSilent'),
  },
});
