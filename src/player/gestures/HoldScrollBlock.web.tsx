import {useEffect} from 'react';

const keepStill = (event: TouchEvent) => event.preventDefault();

/** While it is there, a moving finger scrolls nothing. Otherwise the browser would take the touch for its own. */
export function HoldScrollBlock() {
  useEffect(() => {
    window.addEventListener('touchmove', keepStill, {passive: false});
    return () => window.removeEventListener('touchmove', keepStill);
  }, []);
  return null;
}
