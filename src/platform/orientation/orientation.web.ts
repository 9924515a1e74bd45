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
      // Fails without a touch shortly before; a later try may succeed.
      if (!document.fullscreenElement) await document.documentElement.requestFullscreen();
      await device.lock?.('landscape').catch(() => undefined);
      isRefused = !device.type.startsWith('landscape');
    } catch {
      return false;
    }
    if (isRefused) await orientation.unlock();
    return !isRefused;
  },
  async unlock() {
    if (document.fullscreenElement === document.documentElement) await document.exitFullscreen();
  },
};
