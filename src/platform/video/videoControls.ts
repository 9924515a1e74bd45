import {VideoErrorCode} from './VideoFailure';

type LivePlayer = {readonly url: string; fail(message: string, code: number): void};

export const livePlayers = new Set<LivePlayer>();
const failingAddresses = new Map<string, number>();

/** The code with which an address was told to fail. */
export function simulatedFailure(url: string) {
  for (const [part, code] of failingAddresses) if (url.includes(part)) return code;
  return undefined;
}

/** An address that is to be slow says so at its end. */
const DELAY = /#answers-after-(\d+)s$/;

/** How late an address answers, in milliseconds. */
export const simulatedDelay = (url: string) => 1_000 * Number(DELAY.exec(url)?.[1] ?? 0);
export const withoutDelay = (url: string) => url.replace(DELAY, '');

/** What tests and the console use to make videos fail and to count players. */
export const videoControls = {
  /** Fails every address that contains the part, also where it plays already. */
  fail(addressPart: string, code: number = VideoErrorCode.Http) {
    failingAddresses.set(addressPart, code);
    for (const player of livePlayers) {
      if (player.url.includes(addressPart)) player.fail('simulated failure', code);
    }
  },
  players: () => livePlayers.size,
  reset: () => failingAddresses.clear(),
};
