import './browserEscapeKey';

import {type Unsubscribe} from '../signal';

import type {BackPress, BackPressListener} from './backPress';

const listeners: BackPressListener[] = [];

// The browser tells of a back press only after it went back. So one entry stands above the app's own:
// going back from it is the press, going forward again undoes it.
const isOnSpareEntry = () => Boolean((history.state as {isSpare?: boolean} | null)?.isSpare);

function keepSpareEntry() {
  if (!isOnSpareEntry()) history.pushState({isSpare: true}, '');
}

window.addEventListener('popstate', () => {
  if (isOnSpareEntry()) return;
  if (closeModalWindow() || tellListeners()) history.forward();
  else history.back();
});

// Without a page before the app's, an unhandled press leaves it on its own entry.
window.addEventListener('pointerdown', () => listeners.length && keepSpareEntry(), true);

function tellListeners() {
  return listeners.toReversed().some(listener => listener() === true);
}

/** A modal window is asked before any listener. Drawn ones know the Escape key as their only way out. */
function closeModalWindow() {
  let isClosed = true;
  const passOn = () => {
    isClosed = false;
  };
  window.addEventListener('keyup', passOn);
  document.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape', bubbles: true}));
  window.removeEventListener('keyup', passOn);
  return isClosed;
}

export const backPress: BackPress = {
  subscribe(listener): Unsubscribe {
    // A wrapper of its own for each call lets the same function be added twice.
    const entry: BackPressListener = () => listener();
    listeners.push(entry);
    keepSpareEntry();
    return () => {
      const index = listeners.indexOf(entry);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
