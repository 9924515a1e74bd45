import {store} from './store';

/** A tap changes the store a dozen times in one go, and each time hundreds of selectors would run: once is enough. */
function subscribe(listener: () => void) {
  let isDue = false;
  return store.subscribe(() => {
    if (isDue) return;
    isDue = true;
    queueMicrotask(() => {
      isDue = false;
      listener();
    });
  });
}

export const storeForScreens = {...store, subscribe};
