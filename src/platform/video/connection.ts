import {createSignal} from '../signal';

type Player = {giveWay(isGivingWay: boolean): void};

const players = new Set<Player>();
const waitingPlayers = new Set<Player>();
const becameFree = createSignal();

/** Gives the connection to players that wait for data: meanwhile the others and all preloads stand back. */
export const connection = {
  join(player: Player) {
    players.add(player);
  },
  leave(player: Player) {
    players.delete(player);
    connection.setWaiting(player, false);
  },
  setWaiting(player: Player, isWaiting: boolean) {
    if (waitingPlayers.has(player) === isWaiting) return;
    if (isWaiting) waitingPlayers.add(player);
    else waitingPlayers.delete(player);
    const isFree = waitingPlayers.size === 0;
    for (const other of players) other.giveWay(!isFree && !waitingPlayers.has(other));
    if (isFree) becameFree.emit();
  },
  async untilFree() {
    while (waitingPlayers.size > 0) {
      await new Promise<void>(resolve => {
        const unsubscribe = becameFree.subscribe(() => {
          unsubscribe();
          resolve();
        });
      });
    }
  },
};
