/** Series that have something worth trying out; README.md tells what. */
export const special = {
  /** 60 episodes and a trailer. */
  long: 'clause_nine',
  /** Over after 3 and after 2 episodes. */
  short: 'three_minute_husband',
  shortest: 'blink_and_were_over',
  /** Series, episode, quality and language stand in the picture; dubbed in Spanish, also in landscape. */
  labelled: 'midnight_on_orchard_street',
  /** In landscape from the first episode to the last. */
  wide: 'the_alpha_next_door',
  alternative: 'five_years_one_signature',
  /** Audio in English, German, French and Japanese; subtitles in Hebrew, English and French. */
  manyLanguages: 'the_widow_wears_red',
  /** Each of its first episodes fails or plays in its own way. */
  troubled: 'thunder_over_cape_mercy',
  noTrailer: 'seat_14c',
  unknownLength: 'no_refunds_on_fate',
  overstatedLength: 'the_archivists_heart',
  /** Named by the remote list of removed content. */
  hidden: ['not_for_broadcast', 'the_ballad_we_cut'],
} as const;

/** The creator's channel in its own order; the last ones premiere soon. */
export const creatorSeriesIds = [
  'kel_the_glass_conductor',
  'kel_left_rear_leg_of_the_lion',
  'kel_sister_nightshade',
  'kel_toll_of_the_underking',
  'kel_marigold_motel',
  'kel_the_falconers_vow',
  'kel_dust_and_diamonds',
  'kel_the_drowned_chapel',
  'one_crown_two_heads',
  'hallowmere_has_two_moons',
  'the_month_of_long_knives_and_cake',
];

/** Finishing one of these starts the wait for its exclusive continuation. */
export const continuedSeriesIds: string[] = [special.long, special.short, special.shortest];
export const ADDITIONAL_EPISODES = 3;
export const ALTERNATIVE_EPISODES = 20;
