import {clock, type CancelTimer} from '#/platform/clock/clock';
import {createSignal} from '#/platform/signal';

export const ROTATION_WINDOW_SIZE_EVENT = 'qv:rotationWindowSize';
export const ROTATION_ANCHORING_EVENT = 'qv:rotationAnchoring';
export const ROTATION_SETTLED_EVENT = 'qv:rotationSettled';
const LONGEST_SETTLING = 3000;

const settlingChanged = createSignal();
let isSettling = false;
let isAnchoringPending = false;
let cancelSettling: CancelTimer | undefined;

export const isRotationSettling = () => isSettling;
export const subscribeRotationSettling = (listener: () => void) => settlingChanged.subscribe(listener);

/** Hidden scenes and lists wait while a rotation settles. It ends by itself if nobody says so. */
export function setRotationSettling(on: boolean) {
  cancelSettling?.();
  cancelSettling = on ? clock.after(LONGEST_SETTLING, () => setRotationSettling(false)) : undefined;
  if (isSettling === on) return;
  isSettling = on;
  settlingChanged.emit();
}

/** Whether the native layer itself keeps the visible list in place over the coming change of size. */
export const isNativeScrollAnchoringPending = () => isAnchoringPending;
export const setNativeScrollAnchoringPending = (on: boolean) => void (isAnchoringPending = on);
