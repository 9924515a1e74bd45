import {AppState} from 'react-native';

import {createSignal, type Unsubscribe} from '../signal';

export type AppStateValue = 'active' | 'background' | 'inactive' | 'unknown' | 'extension';

const changed = createSignal<AppStateValue>();
let forced: AppStateValue | undefined;
let isWatching = false;

export const appState = {
  current: (): AppStateValue => forced ?? AppState.currentState ?? 'active',
  subscribe(listener: (state: AppStateValue) => void): Unsubscribe {
    if (!isWatching) {
      isWatching = true;
      AppState.addEventListener('change', state => {
        if (!forced) changed.emit(state);
      });
    }
    return changed.subscribe(listener);
  },
};

export const appStateControls = {
  set(state: AppStateValue) {
    forced = state;
    changed.emit(state);
  },
  reset() {
    forced = undefined;
  },
};
