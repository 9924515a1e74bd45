import {clock} from '#/platform/clock/clock';

const PULL_STARTS_AT = 6;

const isRow = (element: Element) =>
  element.scrollWidth > element.clientWidth && /auto|scroll/.test(getComputedStyle(element).overflowX);

/** Lets a mouse pull what is in an element as a finger does, rows of cards too. Gives what ends that. */
export function pullWithMouse(element: HTMLElement) {
  let endPull = () => {};

  function start({button, pointerType, clientX, target}: PointerEvent) {
    if (pointerType !== 'mouse' || button !== 0) return;
    let row = target as Element | null;
    while (row && row !== element && !isRow(row)) row = row.parentElement;
    pull(row === element ? null : row, clientX);
  }

  /** Without a row something else follows the pull, such as a carousel. */
  function pull(row: Element | null, startX: number) {
    const startOffset = row?.scrollLeft ?? 0;
    let isPulled = false;
    const listening = new AbortController();
    const {signal} = listening;
    endPull = () => listening.abort();
    const follow = ({clientX}: PointerEvent) => {
      isPulled ||= Math.abs(clientX - startX) > PULL_STARTS_AT;
      if (row && isPulled) row.scrollLeft = startOffset + startX - clientX;
    };
    const end = () => {
      endPull();
      // The click that follows means no card.
      if (!isPulled) return;
      const swallow = (event: Event) => event.stopPropagation();
      window.addEventListener('click', swallow, {capture: true, once: true});
      clock.after(0, () => window.removeEventListener('click', swallow, {capture: true}));
    };
    window.addEventListener('pointermove', follow, {signal});
    window.addEventListener('pointerup', end, {signal});
    window.addEventListener('pointercancel', end, {signal});
  }

  // A browser would take the picture along instead.
  const keepPictures = (event: Event) => event.preventDefault();
  element.addEventListener('pointerdown', start);
  element.addEventListener('dragstart', keepPictures);
  return () => {
    endPull();
    element.removeEventListener('pointerdown', start);
    element.removeEventListener('dragstart', keepPictures);
  };
}
