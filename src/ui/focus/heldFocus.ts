type Focusable = {focus(options?: {preventScroll?: boolean}): void};

/** Gives it the focus; in a browser, which keeps the focus out of what is covered, once nothing covers it any longer. */
export const requestFocus = (element: Focusable | null) => element?.focus({preventScroll: true});

/** For windows that have gone: a browser's leave the focus nowhere. */
export const returnFocus = () => {};
