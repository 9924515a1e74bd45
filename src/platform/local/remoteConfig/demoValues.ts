/*
 * Defines the configuration that the local server starts with, as one flat map from key to text.
 * The entries are written as ordinary values, some of them taken from the demo's data, and turned
 * into strings once, when the module loads. `localRemoteConfig` copies the result at its start and
 * again on a reset, so updates to its copy leave this map as it was. For testers,
 * `main_screen_abc_variant` is then overlaid with another value.
 */
import {demoAccounts} from '#demo/accounts';
import {homeLanguages} from '#demo/homeLanguages';
import {getMoviePromotion} from '#demo/moviePromotion';
import {creatorSeriesIds, special} from '#demo/specialSeries';

import {LOCAL_SERVICES_ORIGIN} from '../../settings/settings';

/** What the local configuration server publishes: texts as they are, anything else as JSON. */
const published = {
  // Home and the tabs
  home_screen_id: Object.fromEntries(homeLanguages.map(language => [language, language])),
  main_screen_cache_key: '1',
  main_screen_abc_variant: 'A',
  tab_bar_liquid_glass_variant: 'A',
  enable_home_refresh: true,
  enable_next_gen_flow: true,
  enable_screen_animation: true,
  enable_poster_badges_redesign: true,
  hidden_tags: ['afterDark'],
  remove_content_data: special.hidden,

  // The player
  enable_synopsis: true,
  enable_horizontal_format: true,
  player_load_fallback: {enabled: true, awsFallback: true, penaltyMinutes: 10, openTimeoutSeconds: 20},
  alternative_series_episodes_enabled: [special.alternative],
  exclusive_teaser: true,
  exclusive_teaser_series: [
    {seriesId: special.long, type: 'alternative_ending'},
    {seriesId: special.short, type: 'behind_the_scenes'},
    {seriesId: special.shortest, type: 'exclusive_part'},
  ],

  // Links
  ph_keys: {
    mainscreen: 'mainscreen',
    clausenine: special.long,
    orchardstreet: special.labelled,
    glassconductor: creatorSeriesIds[0],
  },

  // The first run
  onboarding_personalization: {personalisation: true, minLikes: 1_000},
  onboarding_late_attribution_variant: 'C',

  // The account
  enable_android_restore: true,

  // Switched on as their features arrive
  explore_enabled: true,
  enable_movies: true,
  enable_movie_promotion: getMoviePromotion(LOCAL_SERVICES_ORIGIN),
  kelvoran_channel: {enabled: true, seriesIds: creatorSeriesIds, topSeriesIds: creatorSeriesIds.slice(0, 5)},
  enable_video_download: true,
  post_play_variant: 'D',
  enable_postplay_card: true,
  recommended_series_config: {displayOnSeriesCompletion: true, displayBeforeExitingPlayer: true},
  ai_recommendations_config: {enableMainScreen: false, enableExit: true},
  // The first start belongs to the viewer: prompts wait for a later one, and each start shows one at most.
  startup_modals_data: {
    modals: {
      UpdatedTermsOfUse: {priority: 1, sessionPeriodicity: 2},
      ForYouIntro: {priority: 2, sessionPeriodicity: 2, lifetimeShowLimit: 1},
      MoviePromotion: {priority: 3, sessionPeriodicity: 2, lifetimeShowLimit: 2},
      NewSeries: {priority: 4, sessionPeriodicity: 2},
      EmailConfirmation: {priority: 5, sessionPeriodicity: 2, lifetimeShowLimit: 1},
      Engagement: {priority: 6, sessionPeriodicity: 3},
    },
    maxModalsPerSession: 1,
  },
  enable_updated_policies_modal: true,
  enable_push_consent_optimization: true,
  enable_in_app_rate_android: true,
  enable_one_star_support_flow: true,
  widget_data: {enableWidget: true, showInNew: true},
  enable_pq_form: true,
  enable_tv_sign_in: true,
  enable_phone_number_collection: true,

  // Testers, by their accounts or advertising ids
  whitelisted_devices: [{id: demoAccounts.regular.uid}],

  // Experiments of this device
  enable_ab_home_look: {name: 'home_look', variation_id: 'refresh', start_date: '2026-01-15'},
  enable_ab_synopsis: {name: 'player_synopsis', variation_id: 'on', start_date: '2026-03-01'},
};

/**
 * Strings are kept bare, because `JSON.stringify` would add quotes: 'A' stays A, while `true`
 * becomes the text true, which `asBoolean` accepts, and `onboarding_personalization` becomes
 * {"personalisation":true,"minLikes":1000}. Readers of lists and objects have to parse them.
 * `remoteConfigControls.update` converts by the same rule and compares the texts, so publishing an
 * equal value again announces nothing; for objects that also requires the same order of keys. A
 * value must be one that JSON can express, as `undefined` would yield no text.
 */
export const demoValues: Record<string, string> = Object.fromEntries(
  Object.entries(published).map(([key, value]) => [
    key,
    typeof value === 'string' ? value : JSON.stringify(value),
  ]),
);
