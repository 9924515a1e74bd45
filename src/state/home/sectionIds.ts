/** Sections that other places take their series from. Every home document has them under these ids. */
export const SECTION_IDS = {
  banner: 'banner',
  popularNow: 'trending',
  newReleases: 'new',
  chart: 'top_chart',
} as const;
