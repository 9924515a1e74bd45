/** Where the fill stood when the button last changed its width. */
export type FillAnchor = {progress: number; edge: number; width: number};

/** Beyond any button. */
export const FULL_EDGE = 2_000;

/** How far the fill reaches. From its anchor on it comes to the button's end just when the countdown does. */
export function getFillEdge(progress: number, anchor: FillAnchor) {
  'worklet';
  const reached = Math.min(Math.max(progress, 0), 1);
  if (reached >= 1) return FULL_EDGE;
  if (reached < anchor.progress) return reached * anchor.width;
  const share = (reached - anchor.progress) / (1 - anchor.progress);
  return anchor.edge + share * (anchor.width - anchor.edge);
}
