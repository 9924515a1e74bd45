import {clock} from '#/platform/clock/clock';
import {random} from '#/platform/random/random';

const FIRST_DELAY_MS = 2_000;
const LONGEST_DELAY_MS = 5 * 60_000;
const SHORTEST_SERVER_WAIT_MS = 1_000;
const LONGEST_SERVER_WAIT_MS = 10 * 60_000;

/** The wait of one channel between failures. */
export class Backoff {
  private attempt = 0;
  private until = 0;
  private isForNetwork = false;

  get left() {
    return Math.max(0, this.until - clock.monotonicNow());
  }

  /** Gives the length of the wait. What the server asks for counts, within bounds. */
  extend({serverWait, isForNetwork}: {serverWait?: number; isForNetwork: boolean}) {
    const wait = Math.round(serverWait === undefined ? this.nextDelay() : boundServerWait(serverWait));
    this.attempt++;
    this.until = clock.monotonicNow() + wait;
    this.isForNetwork = isForNetwork;
    return wait;
  }

  reset() {
    this.attempt = 0;
    this.until = 0;
  }

  /** A new connection makes a wait for one pointless. */
  endNetworkWait() {
    if (this.isForNetwork) this.reset();
  }

  private nextDelay() {
    const longest = Math.min(FIRST_DELAY_MS * 2 ** this.attempt, LONGEST_DELAY_MS);
    return longest * (0.75 + random() / 4);
  }
}

function boundServerWait(wait: number) {
  const asked = Number.isFinite(wait) ? wait : SHORTEST_SERVER_WAIT_MS;
  const bounded = Math.min(Math.max(asked, SHORTEST_SERVER_WAIT_MS), LONGEST_SERVER_WAIT_MS);
  return bounded * (1 + random() / 4);
}
