import {createContext} from 'react';

/** How to leave the episode in view. One listener for the whole screen calls it. */
export const PlayerExit = createContext<{leave?: () => void}>({});
