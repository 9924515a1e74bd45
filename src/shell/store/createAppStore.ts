import {combineReducers, configureStore, type Reducer} from '@reduxjs/toolkit';
import {persistReducer, persistStore} from 'redux-persist';

import {bindAppStore} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {appState} from '#/platform/appState/appState';
import {maybeRunStartupModalManagerMigration} from '#/state/app/maybeRunStartupModalManagerMigration';

import {slices} from './slices';
import {createStoreEntries} from './storeEntries';

const reducers = Object.fromEntries(Object.entries(slices).map(([name, {reducer}]) => [name, reducer]));

/** Builds the store and begins to restore it. Tests call it again for another launch. */
export function createAppStore() {
  const entries = createStoreEntries();
  // The package tells when there is something to keep; the entries have their own way to write it down.
  const storage = {
    getItem: async () => entries.read() as never,
    setItem: async (_key: string, state: RootState) => entries.writeSoon(state),
    removeItem: async () => entries.remove(),
  };
  const reducer = persistReducer(
    {key: 'root', storage, getStoredState: storage.getItem, serialize: false, timeout: 0},
    combineReducers(reducers) as unknown as Reducer<RootState>,
  );

  const store = configureStore({
    reducer,
    // They walk the whole state at each dispatch; the reducers freeze it anyway.
    middleware: getDefault => getDefault({serializableCheck: false, immutableCheck: false}),
  });
  bindAppStore(store);

  const persistor = persistStore(store, null, () => {
    store.dispatch(maybeRunStartupModalManagerMigration(store.getState()));
  });

  /** Writes at once what would be lost if the app ended now. */
  function saveNow() {
    if (persistor.getState().bootstrapped) entries.writeAll(store.getState());
  }
  appState.subscribe(state => {
    if (state !== 'active') saveNow();
  });

  return {store, persistor, saveNow};
}
