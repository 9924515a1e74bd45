import type {ScreenOrientation} from './orientation';

type LockableOrientation = typeof screen.orientation & {lock?(orientation: string): Promise<void>};

const device = screen.orientation as LockableOrientation;
let isRefused = false;

/** Only phones and tablets turn, and only while the page fills their screen. A window on a desktop never does. */
export const orientation: ScreenOrientation = {
  canLock: () =>
    !isRefused &&
    Boolean(device.lock) &&
    document.fullscreenEnabled &&
    matchMedia('(pointer: coarse)').matches,
  async lock(wanted) {
    // A page is held upright by the viewer's hand: the browser's own frame is worth more there.
    if (wanted === 'portrait') await orientation.unlock();
    if (wanted === 'portrait' || !orientation.canLock()) return false;
    try {
      if (!document.fullscreenElement) await document.documentElement.requestFullscreen();
      await device.lock?.('landscape');
      return true;
    } catch (error) {
      isRefused = error instanceof DOMException && error.name === 'NotSupportedError';
      await orientation.unlock();
      return false;
    }
  },
  async unlock() {
    if (document.fullscreenElement === document.documentElement) await document.exitFullscreen();
  },
};
