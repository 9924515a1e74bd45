import {type Unsubscribe} from '../signal';
import {deviceWindow} from '../window/deviceWindow';
import type {ScreenOrientation} from './orientation';

type LockableOrientation = typeof screen.orientation & {lock?(orientation: string): Promise<void>};

const device = screen.orientation as LockableOrientation;
let isRefused = false;
let isLandscapeWanted = false;
let turnBack: Unsubscribe | undefined;

/** Browsers turn a device only while the page fills its screen, and many don't even then. */
async function turnDevice() {
  if (isRefused || !device.lock || !document.fullscreenEnabled) return;
  try {
    // Fails without a touch shortly before; a later try may succeed.
    if (!document.fullscreenElement) await document.documentElement.requestFullscreen();
    await device.lock('landscape').catch(() => undefined);
    isRefused = !device.type.startsWith('landscape');
    if (isRefused) await leaveFullscreen();
  } catch {
    // The page turns instead.
  }
}

async function leaveFullscreen() {
  if (document.fullscreenElement === document.documentElement) await document.exitFullscreen();
}

/** The hand that holds the device sideways turns it back, and nothing else. */
function isHeldSideways() {
  const {width, height} = deviceWindow.window();
  return width > height && !document.fullscreenElement;
}

/** Only what lies in a hand is turned: a window on a desktop stays as it is. */
export const orientation: ScreenOrientation = {
  canLock: () => matchMedia('(pointer: coarse)').matches && !isHeldSideways(),
  async lock(wanted) {
    // A page is held upright by the viewer's hand: the browser's own frame is worth more there.
    if (wanted === 'portrait') await orientation.unlock();
    if (wanted === 'portrait' || !orientation.canLock()) return false;
    isLandscapeWanted = true;
    await turnDevice();
    const {turnPage} = await import('./turnPage');
    // The wish may have changed meanwhile.
    if (isLandscapeWanted) turnBack ??= turnPage();
    else await leaveFullscreen();
    return isLandscapeWanted;
  },
  async unlock() {
    isLandscapeWanted = false;
    turnBack?.();
    turnBack = undefined;
    await leaveFullscreen();
  },
};
