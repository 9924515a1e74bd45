import {type Unsubscribe} from '../signal';
import {deviceWindow} from '../window/deviceWindow';
import {scrollByFinger} from './scrollByFinger';
import {turnPoints} from './turnPoints';

const style = document.createElement('style');
let stopScrolling: Unsubscribe | undefined;

function setTurned(isTurned: boolean) {
  const {width, height} = deviceWindow.window();
  stopScrolling?.();
  stopScrolling = isTurned ? scrollByFinger() : undefined;
  // The app's top lies at the right edge, as for a hand that turns the device to the left.
  style.textContent = isTurned
    ? `body {position: fixed; left: 0; top: 0; width: ${height}px; height: ${width}px;
        transform-origin: 0 0; transform: translateX(${width}px) rotate(90deg)}
       * {touch-action: none !important}`
    : '';
}

function follow() {
  const {width, height} = deviceWindow.window();
  setTurned(height > width);
}

/**
 * Draws the app in landscape where the window stays upright. A window that lies by itself is left as it is. Returns what
 * turns the page back.
 */
export function turnPage(): Unsubscribe {
  if (!style.isConnected) {
    document.head.append(style);
    turnPoints(() => stopScrolling !== undefined);
  }
  const unsubscribe = deviceWindow.subscribe(follow);
  follow();
  return () => {
    unsubscribe();
    setTurned(false);
  };
}
