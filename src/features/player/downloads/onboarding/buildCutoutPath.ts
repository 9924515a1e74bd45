import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';

export type Cutout = {x: number; y: number; width: number; height: number};

/** A hole with round corners about the button, as far below it as above. It never reaches into the status bar. */
export function buildCutoutPath({x, y, width, height}: Cutout, topInset: number) {
  const left = x - horizontalScale(13);
  const top = Math.max(y - verticalScale(15), topInset);
  const right = left + width + 2 * horizontalScale(13);
  const bottom = top + height + 2 * (y - top);
  const r = Math.min(moderateScale(12), (right - left) / 2, (bottom - top) / 2);
  const cornerTo = (endX: number, endY: number) => `A${r} ${r} 0 0 1 ${endX} ${endY}`;
  return [
    `M${left + r} ${top}`,
    `H${right - r}${cornerTo(right, top + r)}`,
    `V${bottom - r}${cornerTo(right - r, bottom)}`,
    `H${left + r}${cornerTo(left, bottom - r)}`,
    `V${top + r}${cornerTo(left + r, top)}Z`,
  ].join('');
}
