/** Android's screen readers turn by themselves to what covers the rest. */
export const takeFocus = (_sheet: object | null) => {};
