import {createSignal} from '../signal';
import type {DeviceWindow, WindowSize} from './deviceWindow';

// The layout viewport: neither a soft keyboard nor pinching changes it.
const pageSize = (): WindowSize => ({
  width: document.documentElement.clientWidth,
  height: document.documentElement.clientHeight,
});

// The browser's own setting. It tells of no change while the page is open.
const fontScale = Math.max(1, parseFloat(getComputedStyle(document.documentElement).fontSize) / 16);

const changed = createSignal();
let size = pageSize();

window.addEventListener('resize', () => {
  const next = pageSize();
  if (next.width === size.width && next.height === size.height) return;
  size = next;
  changed.emit();
});

/** The page is the device's screen, whatever monitor it is shown on. */
export const deviceWindow: DeviceWindow = {
  window: () => size,
  screen: () => size,
  fontScale: () => fontScale,
  subscribe: changed.subscribe,
};
