import {PlayerKeyboardModule} from '#/platform/nativeModules/PlayerKeyboardModule';

type Player = 'series' | 'explore';
const inFront = new Set<Player>();

/**
 * Keys of a real keyboard belong to a player while one is in front. One may come before it is known that the other has
 * gone.
 */
export function setPlayerActive(isActive: boolean, player: Player = 'series') {
  if (isActive) inFront.add(player);
  else inFront.delete(player);
  PlayerKeyboardModule?.setPlayerActive(inFront.size > 0);
}
