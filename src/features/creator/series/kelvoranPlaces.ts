/** Where analytics say that a series of the channel was opened. */
export const KELVORAN_PLACE = {
  homeBlock: 'kelvoran_home_block',
  banner: 'kelvoran_banner',
  top5: 'kelvoran_top5',
  comingSoon: 'kelvoran_coming_soon',
  continueWatching: 'kelvoran_continue_watching',
  previews: 'kelvoran_previews',
  allSeries: 'kelvoran_all_series',
} as const;
export type KelvoranPlace = (typeof KELVORAN_PLACE)[keyof typeof KELVORAN_PLACE];

/** From where the viewer enters the channel's tab. */
export const KELVORAN_TAB_ENTRY_PLACE = {
  popularBlock: 'sub_popular',
  topTabs: 'Home',
  deepLink: 'Deeplink',
} as const;
