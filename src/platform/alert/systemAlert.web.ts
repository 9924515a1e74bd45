import {backPress} from '../back/backPress';
import {clock} from '../clock/clock';
import {dismissIndex, DOUBLE_TAP, OK_BUTTON, type SystemAlertButton} from './alertButtons';
import type {SystemAlert} from './systemAlert';

const STYLES = `
dialog.system-alert {
  box-sizing: border-box; width: min(320px, calc(100vw - 48px)); max-height: calc(100% - 48px); margin: auto;
  padding: 24px 24px 12px; border: 0; border-radius: 24px; overflow: auto;
  background: #24232b; color: #f2f2f7; font: 15px/1.45 AlbertSans-Regular, system-ui, sans-serif;
  box-shadow: 0 12px 48px rgb(0 0 0 / 0.6);
}
dialog.system-alert::backdrop { background: rgb(0 0 0 / 0.6); }
dialog.system-alert h2 { margin: 0; font: 20px/1.3 AlbertSans-SemiBold, system-ui, sans-serif; }
dialog.system-alert p { margin: 12px 0 0; color: #bfc0c7; white-space: pre-wrap; }
dialog.system-alert div { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 20px -12px 0 0; }
dialog.system-alert button {
  min-height: 44px; padding: 0 14px; border: 0; border-radius: 22px; cursor: pointer;
  background: none; color: #b7a3ff; font: 15px/1.45 AlbertSans-SemiBold, system-ui, sans-serif;
}
dialog.system-alert button[data-style='destructive'] { color: #ff8a8f; }
dialog.system-alert button:hover { background: rgb(255 255 255 / 0.08); }
dialog.system-alert button:focus-visible { outline: 2px solid currentcolor; outline-offset: -2px; }
`;

/** A dialog of the browser's own: it holds the focus and covers the page for assistive technology too. */
export function showSystemAlert({title, message, buttons = OK_BUTTON}: SystemAlert): Promise<number> {
  const dismissed = dismissIndex(buttons);
  const dialog = drawDialog(title, message, buttons);
  return new Promise(resolve => {
    const close = (choice: number) => {
      if (choice < 0) return;
      stopListening();
      dialog.close();
      dialog.remove();
      shield(document.body);
      resolve(choice);
    };
    const stopListening = backPress.subscribe(() => {
      close(dismissed);
      return true;
    });
    dialog.addEventListener('cancel', event => {
      event.preventDefault();
      close(dismissed);
    });
    dialog.addEventListener('keydown', event => keepFocusInside(dialog, event));
    dialog.addEventListener('click', event => {
      const button = (event.target as Element).closest('button');
      if (button) close(Number(button.value));
      else if (event.target === dialog && isOutside(dialog, event)) close(dismissed);
    });
    shield(dialog);
    dialog.showModal();
  });
}

/** Lies over the window, or over the dialog and all around it, until a double tap is over. */
function shield(place: HTMLElement) {
  const cover = place.appendChild(create('span'));
  cover.style.cssText = 'position: fixed; inset: 0; z-index: 10000';
  clock.after(DOUBLE_TAP, () => cover.remove());
}

function drawDialog(title: string, message: string | undefined, buttons: readonly SystemAlertButton[]) {
  const dialog = create('dialog', {className: 'system-alert', role: 'alertdialog', ariaLabel: title});
  const row = create('div');
  row.append(
    ...buttons.map(({text, style = 'default'}, index) => {
      const button = create('button', {textContent: text, value: String(index), type: 'button'});
      button.dataset.style = style;
      return button;
    }),
  );
  dialog.append(create('style', {textContent: STYLES}), create('h2', {textContent: title}));
  if (message) dialog.append(create('p', {textContent: message}));
  dialog.append(row);
  return document.body.appendChild(dialog);
}

const create = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]> = {},
) => Object.assign(document.createElement(tag), properties);

/** Past the last button the browser would go on to its own bars. */
function keepFocusInside(dialog: HTMLElement, event: KeyboardEvent) {
  if (event.key !== 'Tab') return;
  const buttons = [...dialog.querySelectorAll('button')];
  const leaving = event.shiftKey ? buttons[0] : buttons.at(-1);
  if (document.activeElement !== leaving) return;
  event.preventDefault();
  (event.shiftKey ? buttons.at(-1) : buttons[0])?.focus();
}

function isOutside(dialog: HTMLElement, {clientX, clientY}: MouseEvent) {
  const {left, right, top, bottom} = dialog.getBoundingClientRect();
  return clientX < left || clientX > right || clientY < top || clientY > bottom;
}
