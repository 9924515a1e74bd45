import {clock} from '#/platform/clock/clock';

/** The part of the area that scrolls sideways around an element. */
function findRow(area: HTMLElement, inner: Element) {
  let row: Element | null = inner;
  while (row && row !== area && !/auto|scroll/.test(getComputedStyle(row).overflowX)) row = row.parentElement;
  return row === area ? null : (row as HTMLElement | null);
}

const getStops = (row: Element) => [...row.querySelectorAll<HTMLElement>('[tabindex="0"]')];

/**
 * Makes each row in an area a single stop of the keyboard's focus: arrow keys move it along, and it comes back to where
 * it was. Gives what ends that.
 */
export function walkWithArrows(area: HTMLElement) {
  let last: HTMLElement | undefined;

  function walk(event: KeyboardEvent) {
    const row = findRow(area, event.target as Element);
    if (!row) return;
    const stops = getStops(row);
    if (event.key === 'Tab') {
      // The browser looks for the next stop before they are back. A row without any would become one itself.
      for (const each of [row, ...stops]) each.tabIndex = -1;
      clock.after(0, () => stops.forEach(stop => (stop.tabIndex = 0)));
    } else if (event.key === 'ArrowRight' || event.key === 'ArrowLeft') {
      event.preventDefault();
      const isForward = (event.key === 'ArrowRight') === (getComputedStyle(row).direction === 'ltr');
      const step = isForward ? 1 : -1;
      stops[stops.indexOf(event.target as HTMLElement) + step]?.focus();
    }
  }

  function enter(event: FocusEvent) {
    const target = event.target as HTMLElement;
    const row = findRow(area, target);
    if (!row) return;
    const comesByKey =
      !area.contains(event.relatedTarget as Element | null) && target.matches(':focus-visible');
    const due = last && row.contains(last) ? last : getStops(row)[0];
    if (comesByKey && due && due !== target) {
      event.stopPropagation();
      due.focus();
    } else last = target;
  }

  area.addEventListener('keydown', walk);
  area.addEventListener('focusin', enter);
  return () => {
    area.removeEventListener('keydown', walk);
    area.removeEventListener('focusin', enter);
  };
}
