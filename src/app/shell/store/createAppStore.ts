import {combineReducers, configureStore, type Reducer} from '@reduxjs/toolkit';
import {persistReducer, persistStore} from 'redux-persist';

import {maybeRunStartupModalManagerMigration} from '#/app/state/maybeRunStartupModalManagerMigration';
import {bindAppStore} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {appState} from '#/platform/appState/appState';

import {createRootEntry} from './rootEntry';
import {slices} from './slices';

const reducers = Object.fromEntries(Object.entries(slices).map(([name, {reducer}]) => [name, reducer]));

/** Builds the store and begins to restore it. Tests call it again for another launch. */
export function createAppStore() {
  const rootEntry = createRootEntry();
  // The package tells when there is something to keep; the entry has its own way to write it down.
  const storage = {
    getItem: async () => rootEntry.read() as never,
    setItem: async (_key: string, state: Record<string, unknown>) => rootEntry.writeSoon(state),
    removeItem: async () => rootEntry.remove(),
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
    void persistor.flush();
    rootEntry.writeNow();
  }
  appState.subscribe(state => {
    if (state !== 'active') saveNow();
  });

  return {store, persistor, saveNow};
}
