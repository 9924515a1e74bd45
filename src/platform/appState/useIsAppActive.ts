import {useSyncExternalStore} from 'react';

import {appState} from './appState';

const isActive = () => appState.current() === 'active';

export const useIsAppActive = () => useSyncExternalStore(appState.subscribe, isActive);
