const SHORTEST = 6;

/** A series that was only opened shows a sliver as well. */
export function getProgressFillWidth(trackWidth: number, watched: number, total: number) {
  const ratio = total > 0 ? Math.min(1, Math.max(0, watched / total)) : 0;
  return Math.max(SHORTEST, Math.round(trackWidth * ratio));
}
