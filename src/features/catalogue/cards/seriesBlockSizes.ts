import {EListType} from '#/core/constants/enumerations/EListType';
import {fontSize, verticalScale} from '#/core/scaling/scaling';

const HEIGHT_TO_WIDTH = 1.5;
const TWO_CAPTION_LINES = 36;
const TAG_LINE = 24;

/** Between a cover and its texts. */
export const COVER_GAP = 6;

export const getCoverHeight = (width: number) => width * HEIGHT_TO_WIDTH;

export const getSeriesBlockHeight = (width: number, type: EListType) =>
  getCoverHeight(width) + COVER_GAP + getFooterHeight(type);

/** Every footer of a list takes the room of the longest, so that rows stay even. */
function getFooterHeight(type: EListType) {
  if (type === EListType.LIST) return verticalScale(32);
  const name = fontSize(TWO_CAPTION_LINES);
  return type === EListType.TOP_RATED ? name : verticalScale(TAG_LINE) + name;
}
