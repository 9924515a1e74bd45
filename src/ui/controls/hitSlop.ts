/** A touch area that reaches beyond an element's edges. */
export const hitSlop = (top: number, bottom: number, left: number, right: number) => ({
  top,
  bottom,
  left,
  right,
});
