import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {EMainScreenAbcVariant} from '#/core/constants/enumerations/EMainScreenAbcVariant';
import {EOnboardingLateAttributionVariant} from '#/core/constants/enumerations/EOnboardingLateAttributionVariant';
import {EOnboardingLoaderVariant} from '#/core/constants/enumerations/EOnboardingLoaderVariant';
import {ETabBarVariant} from '#/core/constants/enumerations/ETabBarVariant';
import {isPlainObject} from '#/core/isPlainObject';
import {type KelvoranChannelConfig} from '#/core/records/KelvoranChannelConfig';

import {
  type AiRecommendationsConfig,
  type ExclusiveSeriesTextConfig,
  type ExitSeriesRecommendations,
  type ExploreConfig,
  type MoviePromotionConfig,
  type OnboardingPersonalizationConfig,
  type PlayerLoadFallbackConfig,
  type RecommendedSeriesConfig,
  type SearchTag,
  type StartupModalsConfig,
  type WidgetConfig,
} from './configRecords';
import {fillFields, listOf, texts} from './configShapes';
import {flag, json, number, serviceText, text, variant} from './declareConfig';
import {EPostPlayVariant} from './EPostPlayVariant';
import {parseExclusiveTeaserSeries} from './parseExclusiveTeaserSeries';
import {parsePlayerLoadFallback} from './parsePlayerLoadFallback';
import {parsePqFormData} from './parsePqFormData';
import {DEFAULT_PQ_FORM_DATA} from './PqFormData';

/*
 * Every key of remote configuration, declared once: its getter, its default and the reading that makes a
 * value from outside safe to use. Call a getter at the moment of use; it keeps nothing.
 */

export const isPostPlayCardEnabled = flag('enable_postplay_card');
export const isAndroidReinstallRestoreEnabled = flag('enable_android_restore');
export const isRecsPreviewCreativesEnabled = flag('recs_preview_creatives');
export const isScreenAnimationEnabled = flag('enable_screen_animation');
export const isExitSeriesRecommendationEnabled = flag('enable_exit_series_recommendations');
export const isExitRecsSkipEnabled = flag('exit_recs_skip');
export const isHomeRefreshEnabled = flag('enable_home_refresh');
export const isPushConsentOptimizationEnabled = flag('enable_push_consent_optimization');
export const isUpdatedPoliciesModalEnabled = flag('enable_updated_policies_modal');
export const isInAppRateAndroidEnabled = flag('enable_in_app_rate_android');
export const enablePqForm = flag('enable_pq_form');
export const isSynopsisEnabled = flag('enable_synopsis');
export const isPosterBadgesRedesignEnabled = flag('enable_poster_badges_redesign');
export const isLegalEditsEnabled = flag('enable_legal_edits');
export const isVideoDownloadEnabled = flag('enable_video_download');
export const isOneStarSupportFlowEnabled = flag('enable_one_star_support_flow');
export const isMoviesEnabled = flag('enable_movies');
export const isTvSignInEnabled = flag('enable_tv_sign_in');
export const isSearchAiSeriesEnabled = flag('enable_search_ai_series');
export const isPhoneNumberCollectionEnabled = flag('enable_phone_number_collection');
export const isNextGenFlowEnabled = flag('enable_next_gen_flow');
export const isHorizontalFormatEnabled = flag('enable_horizontal_format');
export const isExclusiveTeaserTestArm = flag('exclusive_teaser');
export const isExploreEnabled = flag('explore_enabled');

/** On for any number but 0 and NaN. */
export const isLocalVideoEnabled = number('local_video');

/** Sent with every request for AI recommendations. */
export const DEFAULT_AI_RECS_SERVING_VARIANT = 'default';
const getRawAiRecsServingVariant = text('ai_recs_serving_variant', DEFAULT_AI_RECS_SERVING_VARIANT);
export const getAiRecsServingVariant = () => getRawAiRecsServingVariant().trim();
export const getMainScreenCacheKey = text('main_screen_cache_key');

export const getPostPlayVariant = variant('post_play_variant', EPostPlayVariant);
export const getMainScreenAbcVariant = variant('main_screen_abc_variant', EMainScreenAbcVariant);
export const getTabBarLiquidGlassVariant = variant('tab_bar_liquid_glass_variant', ETabBarVariant);
export const getOnboardingLateAttributionVariant = variant(
  'onboarding_late_attribution_variant',
  EOnboardingLateAttributionVariant,
);
export const getOnboardingLoaderVariant = variant('onboarding_loader_type', EOnboardingLoaderVariant);

type HomeScreenIds = Partial<Record<string, string>>;
/** Languages without a main screen of their own. */
const SHARED_HOME_SCREEN = 'en';
const DEFAULT_HOME_SCREEN_IDS: HomeScreenIds = {
  ...Object.fromEntries(Object.values(ELanguage).map(language => [language, SHARED_HOME_SCREEN])),
  de: 'de',
};
/** The main-screen document of each language; languages without one use that of "en". */
export const getHomeScreenId = json('home_screen_id', DEFAULT_HOME_SCREEN_IDS, (configured, fallback) =>
  isPlainObject(configured) ? (configured as HomeScreenIds) : fallback,
);

export const isMoviePromotionEnabled = json<MoviePromotionConfig>(
  'enable_movie_promotion',
  {
    isEnabled: false,
    isLinkEnabled: false,
    isOrganicOnly: false,
    btnText: '',
    tagText: '',
    movieText: '',
    linkUrl: '',
    videoUrl: '',
    posterUrl: '',
    modalShowAmount: 0,
    bannerShowAmount: 0,
  },
  fillFields,
);

export const getKelvoranChannelConfig = json<KelvoranChannelConfig>(
  'kelvoran_channel',
  {enabled: false, seriesIds: [], topSeriesIds: []},
  configured => {
    const {enabled, seriesIds, topSeriesIds} = isPlainObject(configured) ? configured : {};
    return {enabled: enabled === true, seriesIds: texts(seriesIds), topSeriesIds: texts(topSeriesIds)};
  },
);
export const isKelvoranChannelEnabled = () => getKelvoranChannelConfig().enabled;

export const DEFAULT_PLAYER_LOAD_FALLBACK_CONFIG: PlayerLoadFallbackConfig = {
  enabled: true,
  awsFallback: true,
  penaltyMinutes: 10,
  openTimeoutSeconds: 20,
};
export const getPlayerLoadFallbackConfig = json<PlayerLoadFallbackConfig>(
  'player_load_fallback',
  DEFAULT_PLAYER_LOAD_FALLBACK_CONFIG,
  parsePlayerLoadFallback,
);

export const getPqFormData = json('pq_form_data', DEFAULT_PQ_FORM_DATA, parsePqFormData);
export const getExclusiveTeaserSeries = json('exclusive_teaser_series', [], parseExclusiveTeaserSeries);

export const getHiddenTagSlugs = json<string[]>('hidden_tags', [], texts);
export const DEFAULT_SEARCH_TAGS: SearchTag[] = [
  {key: 'trendingTag', title: 'Trending'},
  {key: 'billionaire', title: 'Billionaire'},
  {key: 'werewolves', title: 'Werewolves'},
  {key: 'enemiesToLovers', title: 'Enemies to Lovers'},
  {key: 'mafia', title: 'Mafia'},
  {key: 'contractMarriage', title: 'Contract Marriage'},
  {key: 'secondChance', title: 'Second Chance'},
  {key: 'comedy', title: 'Comedy'},
];
const isSearchTag = (value: unknown): value is SearchTag =>
  isPlainObject(value) && typeof value.key === 'string';
const getAllSearchTags = json('search_tags', DEFAULT_SEARCH_TAGS, (configured, fallback) =>
  Array.isArray(configured) ? configured.filter(isSearchTag) : fallback,
);
export function getSearchTags(): SearchTag[] {
  const hidden = new Set(getHiddenTagSlugs().flatMap(slug => [slug, `${slug}Tag`]));
  return getAllSearchTags().filter(tag => !hidden.has(tag.key));
}

/** Campaign names to series; the value of `mainscreen` stands for Home. */
const DEFAULT_PH_KEYS = {mainscreen: 'mainscreen'};
/** Loaded once at the start into the Series slice, past any override. */
export const getPhKeysText = serviceText('ph_keys', JSON.stringify(DEFAULT_PH_KEYS));

/** Series that no list, query or search may show. */
export const getRemoveContentData = json<string[]>('remove_content_data', [], texts);

type WhiteListedDevice = {id: string};
const isWhiteListedDevice = (entry: unknown): entry is WhiteListedDevice =>
  isPlainObject(entry) && typeof entry.id === 'string';
const getWhiteListedDevicesText = serviceText('whitelisted_devices', '[]');
/** Who may use the testers' menu. An override can't let anybody in. */
export function getWhiteListedDevices(): WhiteListedDevice[] {
  try {
    return listOf(JSON.parse(getWhiteListedDevicesText())).filter(isWhiteListedDevice);
  } catch {
    return [];
  }
}

export const getStartupModalsData = json<StartupModalsConfig>(
  'startup_modals_data',
  {modals: {}},
  (configured, fallback) =>
    isPlainObject(configured) && isPlainObject(configured.modals)
      ? ({...configured, modals: configured.modals} as StartupModalsConfig)
      : fallback,
);

const getAlternativeEpisodesSeriesIds = json<string[]>('alternative_series_episodes_enabled', [], texts);
export const isAlternativeSeriesEpisodesEnabled = (seriesId: string) =>
  getAlternativeEpisodesSeriesIds().includes(seriesId);

export const getAiRecommendationsConfig = json<AiRecommendationsConfig>(
  'ai_recommendations_config',
  {enableMainScreen: false, enableExit: false},
  fillFields,
);

export const getRecommendedSeriesConfig = json<RecommendedSeriesConfig>(
  'recommended_series_config',
  {
    maxRecommendationsCount: 3,
    shouldShuffleRecommendationList: false,
    enableRecommendationsByActor: true,
    enableRecommendationsByTag: true,
    minLikesForRecommendations: 0,
    enableRecommendationsContinueWatchingAtLeastTwoEpisodes: false,
    enableRecommendationAutomatization: false,
    displayOnSeriesCompletion: false,
    displayBeforeExitingPlayer: false,
    maxModalDisplaysPerSession: 1,
  },
  fillFields,
);

export const getExitSeriesRecommendationsData = json<ExitSeriesRecommendations>(
  'exit_series_recommendations_data',
  {},
  (configured, fallback) =>
    isPlainObject(configured) ? (configured as ExitSeriesRecommendations) : fallback,
);

export const getExploreV2Data = json<ExploreConfig>(
  'explore_v2_data',
  {variant: 'A', newReleasesPerPage: 2},
  fillFields,
);

export const getWidgetData = json<WidgetConfig>(
  'widget_data',
  {enableWidget: false, showInNew: false},
  fillFields,
);

export const onboardingPersonalizationData = json<OnboardingPersonalizationConfig>(
  'onboarding_personalization',
  {personalisation: false, minLikes: 0},
  fillFields,
);

export const getExclusiveSeriesTextData = json<ExclusiveSeriesTextConfig>(
  'exclusive_series_text_data',
  {seriesCount: 0},
  fillFields,
);
