import {createContext, type RefObject} from 'react';

/** How to leave the episode in view. One listener for the whole screen calls it. */
export const PlayerExit = createContext<RefObject<() => void>>({current: () => undefined});
