/** By the view that keeps the focus out: what gets it afterwards. */
const held = new WeakMap<Element, HTMLElement>();
/** What was let in while a window on its way out still had the focus. */
let dueAfterWindow: HTMLElement | undefined;

export function requestFocus(element: object | null) {
  if (!(element instanceof HTMLElement)) return;
  const block = element.closest('[inert]');
  if (block) held.set(block, element);
  else element.focus({preventScroll: true});
}

export function holdFocus(view: HTMLElement) {
  const focused = document.activeElement as HTMLElement | null;
  if (focused && view.contains(focused)) held.set(view, focused);
  view.inert = true;
}

export function releaseFocus(view: HTMLElement) {
  view.inert = false;
  const element = held.get(view);
  held.delete(view);
  giveBack(element);
}

export function returnFocus() {
  const element = dueAfterWindow;
  dueAfterWindow = undefined;
  giveBack(element);
}

/** Unless the focus has moved on. */
function giveBack(element: HTMLElement | undefined) {
  if (!element) return;
  const focused = document.activeElement;
  if (focused === document.body || element.closest('[inert]')) requestFocus(element);
  else if (focused?.closest('[aria-modal]')) dueAfterWindow = element;
}
