import {PlayerKeyboardModule} from '#/platform/nativeModules/PlayerKeyboardModule';

/** Keys of a real keyboard belong to the player while one is in front. */
export const setPlayerActive = (isActive: boolean) => PlayerKeyboardModule?.setPlayerActive(isActive);
