/*
 * Works out the border widths of a style and the room they leave for a background image. For each
 * side the most specific width wins: the side's own, then start or end for left and right, then
 * `borderWidth`, then 0.
 */
import {type ViewStyle} from 'react-native';

import {type Box} from './linearGradient';

export type BorderInsets = {top: number; right: number; bottom: number; left: number};

export function getBorderInsets(style: ViewStyle): BorderInsets {
  // A side set to 0 stays 0 beside a borderWidth of 2, as `??` passes over only null and
  // undefined.
  const all = style.borderWidth ?? 0;
  return {
    top: style.borderTopWidth ?? all,
    right: style.borderRightWidth ?? style.borderEndWidth ?? all,
    bottom: style.borderBottomWidth ?? all,
    left: style.borderLeftWidth ?? style.borderStartWidth ?? all,
  };
}

export const hasBorder = ({top, right, bottom, left}: BorderInsets) =>
  top > 0 || right > 0 || bottom > 0 || left > 0;

/** The box inside the borders, where a background image is laid; nothing when the borders fill it. */
export function getPaddingBox(box: Box | undefined, {top, right, bottom, left}: BorderInsets) {
  if (!box) return undefined;
  // A box of 100 by 50 with borders of 2 leaves 96 by 46.
  const width = box.width - left - right;
  const height = box.height - top - bottom;
  return width > 0 && height > 0 ? {width, height} : undefined;
}
