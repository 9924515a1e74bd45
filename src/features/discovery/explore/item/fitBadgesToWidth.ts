export type BadgeItem = {
  key: string;
  label: string;
  /** A small mark of the series' status; else the pill of a tag. */
  compact: boolean;
  hasArrow: boolean;
};

/** All widths in the same unit. */
type BadgeMetrics = {
  charWidth: number;
  gap: number;
  compactPadding: number;
  pillPadding: number;
  arrowWidth: number;
};

/** They take the room of two letters. */
const EAST_ASIAN = /[\u2e80-\uffef]/g;

/** The first badges, as many as one row takes. Their widths are estimated. */
export function fitBadgesToWidth<Badge extends Pick<BadgeItem, 'label' | 'compact' | 'hasArrow'>>(
  badges: readonly Badge[],
  maxWidth: number,
  {charWidth, gap, compactPadding, pillPadding, arrowWidth}: BadgeMetrics,
) {
  let width = 0;
  const tooWide = badges.findIndex(({label, compact, hasArrow}, index) => {
    width += label.replace(EAST_ASIAN, 'mm').length * charWidth + (compact ? compactPadding : pillPadding);
    width += (hasArrow ? arrowWidth : 0) + (index > 0 ? gap : 0);
    return width > maxWidth;
  });
  return tooWide < 0 ? [...badges] : badges.slice(0, tooWide);
}
