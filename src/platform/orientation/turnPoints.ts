import {deviceWindow} from '../window/deviceWindow';

function turnPair(prototype: object, horizontal: string, vertical: string, isTurned: () => boolean) {
  const getAcross = Object.getOwnPropertyDescriptor(prototype, horizontal)?.get;
  const getDown = Object.getOwnPropertyDescriptor(prototype, vertical)?.get;
  if (!getAcross || !getDown) return;
  const define = (name: string, read: (point: object) => unknown) =>
    Object.defineProperty(prototype, name, {
      configurable: true,
      get(this: object) {
        return read(this);
      },
    });
  define(horizontal, point => (isTurned() ? getDown : getAcross).call(point) as number);
  define(vertical, point =>
    isTurned() ? deviceWindow.window().width - (getAcross.call(point) as number) : getDown.call(point),
  );
}

function turnBoxes(prototype: {getBoundingClientRect(): DOMRect}, isTurned: () => boolean) {
  const measure = Object.getOwnPropertyDescriptor(prototype, 'getBoundingClientRect')!.value as () => DOMRect;
  prototype.getBoundingClientRect = function (this: object) {
    const box = measure.call(this);
    if (!isTurned()) return box;
    return new DOMRect(box.top, deviceWindow.window().width - box.right, box.height, box.width);
  };
}

/** Tells points and boxes as a turned page sees them, so that gestures work as on a device that was turned. */
export function turnPoints(isTurned: () => boolean) {
  for (const {prototype} of [MouseEvent, globalThis.Touch].filter(Boolean)) {
    turnPair(prototype, 'clientX', 'clientY', isTurned);
    turnPair(prototype, 'pageX', 'pageY', isTurned);
  }
  turnBoxes(Element.prototype, isTurned);
  turnBoxes(Range.prototype, isTurned);
}
