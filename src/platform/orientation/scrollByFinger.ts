const SWIPE_STARTS_AT = 24;

function findScroller(target: EventTarget | null) {
  let element = target as Element | null;
  while (element) {
    const {overflowY, scrollSnapType} = getComputedStyle(element);
    const canScroll = element.scrollHeight > element.clientHeight && /auto|scroll/.test(overflowY);
    if (canScroll) return {element, hasPages: scrollSnapType !== 'none'};
    element = element.parentElement;
  }
  return undefined;
}

/** A browser scrolls along the window's axes, also what lies across it. Returns what ends it. */
export function scrollByFinger() {
  const listening = new AbortController();
  const options = {capture: true, signal: listening.signal};
  let finger: {id: number; y: number; scroller: ReturnType<typeof findScroller>} | undefined;

  function follow({pointerId, clientY, target}: PointerEvent) {
    if (finger?.id !== pointerId || !finger.scroller) return;
    const {element, hasPages} = finger.scroller;
    const deltaY = finger.y - clientY;
    if (!hasPages) {
      element.scrollTop += deltaY;
      finger.y = clientY;
    } else if (Math.abs(deltaY) > SWIPE_STARTS_AT) {
      finger = undefined;
      // Lists turn their pages with the wheel.
      target?.dispatchEvent(new WheelEvent('wheel', {deltaY, bubbles: true, cancelable: true}));
    }
  }
  window.addEventListener(
    'pointerdown',
    ({pointerId, clientY, target}) => {
      finger = {id: pointerId, y: clientY, scroller: findScroller(target)};
    },
    options,
  );
  window.addEventListener('pointermove', follow, options);
  window.addEventListener('pointerup', () => (finger = undefined), options);
  return () => listening.abort();
}
