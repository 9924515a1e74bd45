import {lockAsync, OrientationLock, unlockAsync} from 'expo-screen-orientation';

export type Orientation = 'portrait' | 'landscape';

export interface ScreenOrientation {
  /** Whether a lock can turn the app on this device. */
  canLock(): boolean;
  /** Answers whether the app is held so now. */
  lock(orientation: Orientation): Promise<boolean>;
  unlock(): Promise<void>;
}

const LOCKS = {portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE};

const succeeds = (change: Promise<void>) =>
  change.then(
    () => true,
    () => false,
  );

export const orientation: ScreenOrientation = {
  canLock: () => true,
  lock: wanted => succeeds(lockAsync(LOCKS[wanted])),
  async unlock() {
    await succeeds(unlockAsync());
  },
};
