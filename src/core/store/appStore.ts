import {type AppDispatch, type RootState} from './RootState';

type AppStore = {
  getState: () => RootState;
  dispatch: AppDispatch;
  subscribe: (listener: () => void) => () => void;
};

let appStore: AppStore | undefined;

function boundStore() {
  if (!appStore) throw new Error('The store is used before it is built');
  return appStore;
}

/** Called by the store's assembly alone. */
export function bindAppStore(store: AppStore) {
  appStore = store;
}

/** The store for code that is neither a component nor a request. */
export const getState = () => boundStore().getState();

export const dispatch = ((action: Parameters<AppDispatch>[0]) =>
  boundStore().dispatch(action)) as AppDispatch;

export const subscribe = (listener: () => void) => boundStore().subscribe(listener);
