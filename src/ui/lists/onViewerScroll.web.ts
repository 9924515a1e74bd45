const EVENTS = ['wheel', 'touchmove', 'pointerdown', 'keydown'] as const;

/** Any way in which a viewer can start to scroll: a wheel, a finger, the scroll bar, a key. */
export function onViewerScroll(listener: () => void) {
  const options = {capture: true, passive: true};
  for (const event of EVENTS) document.addEventListener(event, listener, options);
  return () => {
    for (const event of EVENTS) document.removeEventListener(event, listener, options);
  };
}
