import {findNativeModule} from './findNativeModule';

/** Sends the player's device events for the keys of a real keyboard while a player is in front. */
export type PlayerKeyboard = {setPlayerActive(isActive: boolean): void};

export const PlayerKeyboardModule = findNativeModule<PlayerKeyboard>('PlayerKeyboardModule');
