/** How far into the series an episode is, from 0 to 1. */
export function getSeriesProgressPercentage(position?: number, total?: number) {
  if (!total || total <= 0 || !Number.isFinite(position)) return undefined;
  return Math.min(1, Math.max(0, position! / total));
}
