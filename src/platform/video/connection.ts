import {clock, type CancelTimer} from '../clock/clock';
import {createSignal} from '../signal';

type Player = {giveWay(isGivingWay: boolean): void};

/** While a viewer swipes quickly, players wait again and again: what is begun in between only holds them up. */
const QUIET_MS = 1_000;

const players = new Set<Player>();
const waitingPlayers = new Set<Player>();
const becameQuiet = createSignal();
let isQuiet = true;
let cancelQuiet: CancelTimer | undefined;

/** Gives the connection to players that wait for data: meanwhile the others and all preloads stand back. */
export const connection = {
  join(player: Player) {
    players.add(player);
  },
  leave(player: Player) {
    connection.setWaiting(player, false);
    players.delete(player);
  },
  setWaiting(player: Player, isWaiting: boolean) {
    if (waitingPlayers.has(player) === isWaiting) return;
    if (isWaiting) waitingPlayers.add(player);
    else waitingPlayers.delete(player);
    cancelQuiet?.();
    setQuiet(false);
    if (waitingPlayers.size === 0) cancelQuiet = clock.after(QUIET_MS, () => setQuiet(true));
  },
  async untilQuiet() {
    while (!isQuiet) await becameQuiet.next();
  },
};

function setQuiet(quiet: boolean) {
  isQuiet = quiet;
  for (const player of players) player.giveWay(!isQuiet && !waitingPlayers.has(player));
  if (isQuiet) becameQuiet.emit();
}
