import './browserEscapeKey';

import {onBrowserTouch} from '../browserTouch';
import {type Unsubscribe} from '../signal';

import type {BackPress, BackPressListener} from './backPress';

const listeners: BackPressListener[] = [];

// The browser tells of a back press only after it went back. So spare entries stand above the app's own: going back from
// the uppermost is the press, going forward again undoes it.
type Entry = {height: number; isTouched: boolean} | null;
const readEntry = () => history.state as Entry;
const readHeight = () => readEntry()?.height ?? 0;
let height = readHeight();
let uppermost = height;

function addEntry(isTouched: boolean) {
  height = uppermost = readHeight() + 1;
  history.pushState({height, isTouched} satisfies Entry, '');
}

window.addEventListener('popstate', () => {
  const isPress = readHeight() < height;
  height = readHeight();
  if (isPress && !closeModalWindow() && !tellListeners()) history.back();
  else if (height < uppermost) history.forward();
});

// Safari's back button passes over entries that no touch has led to, and the app's own with them. And without a page
// before the app's, an unhandled press leaves it on that.
onBrowserTouch(() => {
  if (listeners.length > 0 && !readEntry()?.isTouched) addEntry(true);
});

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
    if (readHeight() === 0) addEntry(false);
    return () => {
      const index = listeners.indexOf(entry);
      if (index >= 0) listeners.splice(index, 1);
    };
  },
};
