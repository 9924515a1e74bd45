import {type Unsubscribe} from '../signal';

/** A browser may show the app in several windows, on one store. */
export interface OtherWindows {
  /** Tells the key under which one of them has written. */
  onWrite(listener: (key: string) => void): Unsubscribe;
  /** Starts this window anew, on what they have stored. */
  joinThem(): void;
}

/** A device shows the app once. */
export const otherWindows: OtherWindows = {
  onWrite: () => () => undefined,
  joinThem: () => undefined,
};
