import {runsOnLocalServices} from '#/platform/services';
import {LOCAL_SERVICES_KEY, LOCAL_SERVICES_ORIGIN, setting} from '#/platform/settings/settings';

import {getLanguageTitle, languages} from '../languages/languages';
import {ONE_SECOND_IN_MS} from './time';

/** What the built-in services expect. For hosted ones nothing stands in: without its setting a service is off. */
const locally = (value: string) => (runsOnLocalServices ? value : '');
const address = (name: string, localPath: string) =>
  setting(name, locally(`${LOCAL_SERVICES_ORIGIN}/${localPath}`));
const key = (name: string) => setting(name, locally(LOCAL_SERVICES_KEY));

const isStage = setting('APP_ENV') === 'stage';

/** The settings of this build. */
export const AppConstants = {
  GET_EXPLORE_FEED_ENDPOINT: address('GET_EXPLORE_FEED_ENDPOINT', 'getExploreFeed'),
  GET_AI_RECOMMENDED_SERIES_ENDPOINT: address('GET_AI_RECOMMENDED_SERIES_ENDPOINT', 'getAiRecommendedSeries'),
  GET_RECOMMENDED_SERIES_ENDPOINT: address('GET_RECOMMENDED_SERIES_ENDPOINT', 'getRecommendedSeriesV2'),
  LOG_AI_USER_EVENT_ENDPOINT: address('LOG_AI_USER_EVENT_ENDPOINT', 'logAiUserEvent'),
  SERVER_TIME_ENDPOINT: address('SERVER_TIME_ENDPOINT', 'serverTime'),
  SERVER_TIME_BEARER_TOKEN: key('SERVER_TIME_BEARER_TOKEN'),
  COUNTRY_DETECTION_ENDPOINT: address('COUNTRY_DETECTION_ENDPOINT', 'countryDetection'),

  APPSFLYER_FETCHER_ENDPOINT: address('APPSFLYER_FETCHER_ENDPOINT', 'appsflyerFetcher'),
  LATE_ATTRIBUTION_ENDPOINT: address(
    'LATE_ATTRIBUTION_ENDPOINT',
    'lateAttribution?source_name=com.tornivelas',
  ),
  /** Part of every link that a message of the messaging service carries. */
  MESSAGING_LINK_MARKER: setting('MESSAGING_LINK_MARKER', '://message?'),
  /** What a copied text must start with to count as a link to a series. */
  CLIPBOARD_LINK_PREFIXES: setting(
    'SHORT_LINK_HOSTS',
    'go.lumvexa.invalid,lumvexa.link.invalid,lumvexa-series.link.invalid',
  )
    .split(',')
    .flatMap(host => [`https://${host}`, `http://${host}`]),

  REGISTER_RESTORE_KEY_ENDPOINT: address('REGISTER_RESTORE_KEY_ENDPOINT', 'registerRestoreKey'),
  RESTORE_USER_SESSION_ENDPOINT: address('RESTORE_USER_SESSION_ENDPOINT', 'restoreUserSession'),
  DELETE_USER_ACCOUNT_ENDPOINT: address('DELETE_USER_ACCOUNT_ENDPOINT', 'deleteUserAccount'),
  CLAIM_TV_LINK_CODE_ENDPOINT: address('CLAIM_TV_LINK_CODE_ENDPOINT', 'claimTvLinkCode'),
  RELEASE_TV_LINK_SESSIONS_ENDPOINT: address('RELEASE_TV_LINK_SESSIONS_ENDPOINT', 'releaseTvLinkSessions'),
  LINK_PROVIDER_ENDPOINT: isStage
    ? address('LINK_PROVIDER_STAGE_ENDPOINT', 'linkProvider')
    : address('LINK_PROVIDER_ENDPOINT', 'linkProvider'),
  USER_DATA_TRANSFER_ENDPOINT: isStage
    ? address('USER_DATA_TRANSFER_STAGE_ENDPOINT', 'userDataTransfer')
    : address('USER_DATA_TRANSFER_ENDPOINT', 'userDataTransfer'),
  PHONE_API_BASE_URL: address('PHONE_API_BASE_URL', 'phoneApi'),
  GOOGLE_AUTH_WEB_CLIENT_ID: key('GOOGLE_AUTH_WEB_CLIENT_ID'),

  OSTRAVINE_EVENTS_ENDPOINT: address('OSTRAVINE_EVENTS_ENDPOINT', 'ostravineEvents'),
  OSTRAVINE_EVENTS_WRITE_KEY: key('OSTRAVINE_EVENTS_WRITE_KEY'),
  AMPLITUDE_API_KEY: key('AMPLITUDE_API_KEY'),
  ALGOLIA_APP_ID: key('ALGOLIA_APP_ID'),
  ALGOLIA_API_KEY: key('ALGOLIA_API_KEY'),
  SUPPORT_CHAT_APP_ID: key('SUPPORT_CHAT_APP_ID'),
  SUPPORT_CHAT_API_KEY: key('SUPPORT_CHAT_API_KEY'),
  SUPPORT_CHAT_IDENTITY_ENDPOINT: address('SUPPORT_CHAT_IDENTITY_ENDPOINT', 'supportChatIdentity'),

  LEGAL_DOCS_MANIFEST_URL: address('LEGAL_DOCS_MANIFEST_URL', 'legalDocsManifest'),
  PRIVACY_POLICY_URL: address('PRIVACY_POLICY_URL', 'privacyPolicy'),
  TERMS_OF_USE_URL: address('TERMS_OF_USE_URL', 'termsOfUse'),
  SUBSCRIPTION_TERMS_URL: address('SUBSCRIPTION_TERMS_URL', 'subscriptionTerms'),
  /** An account created before it is told about the updated terms. */
  POLICY_CHANGE_DATE: Date.parse(setting('POLICY_CHANGE_DATE', '2026-06-01T00:00:00Z')),

  DISCORD_COMMUNITY_FALLBACK_URL: address('DISCORD_COMMUNITY_FALLBACK_URL', 'discordCommunity'),
  HELP_CENTER_BASE_URL: address('HELP_CENTER_BASE_URL', 'helpCenter'),
  FAQ_COLLECTION_PATH: setting('FAQ_COLLECTION_PATH', 'collections/faq'),
  SUPPORT_EMAIL: setting('SUPPORT_EMAIL', locally('support@lumvexa.invalid')),
  SUPPORT_PHONE: setting('SUPPORT_PHONE', locally('+1 555 0100')),
  AWARDS_BASE_URL: address('AWARDS_BASE_URL', 'awards'),
  PROFILE_IMAGES_BASE_URL: address('PROFILE_IMAGES_BASE_URL', 'profile_images'),

  /** What a link's `id` must say to open the tester menu. Empty: no link does. */
  TESTER_ACCESS_CODE: key('TESTER_ACCESS_CODE'),

  AI_SERIES_TYPE: 'AI Series',
  AI_SERIES_SECTION_ID: 'ai_series',
  MOVIE_PROMOTION_ANALYTICS_ID: 'movie_promotion',
  FIRESTORE_MAX_ELEMENTS_PER_REQUEST: 30,
  ADDED_TO_MY_LIST_TOAST_VISIBILITY_TIME: 3 * ONE_SECOND_IN_MS,
  MINIMUM_ITEMS_FOR_CAROUSEL_LOOP: 3,
  RATE_US_EPISODE_THRESHOLD: 10,

  /** Remote-configuration keys that are reported once in a launch. */
  configIds: [
    'home_screen_id',
    'main_screen_abc_variant',
    'onboarding_late_attribution_variant',
    'onboarding_loader_type',
    'post_play_variant',
    'tab_bar_liquid_glass_variant',
  ] as readonly string[],

  /** The series of each collection that a campaign can name by its key. */
  PERSONAL_COLLECTIONS: {
    wedlock: [
      'clause_nine',
      'married_by_elevator',
      'five_years_one_signature',
      'ai_the_dragons_divorce',
      'three_minute_husband',
    ],
  } as Readonly<Record<string, readonly string[] | undefined>>,
  PERSONAL_COLLECTION_AI_SERIES_IDS: ['ai_the_dragons_divorce'] as readonly string[],
  PERSONAL_COLLECTION_GENRE: 'personal_collection',
  /** Genres by the older campaign names; the first that fits counts. */
  LEGACY_CATEGORY_CAMPAIGN_GENRES: {
    contractbride: 'contract_marriage',
    mafiaromance: 'mafia',
    wolfpack: 'werewolves',
  } as Readonly<Record<string, string>>,

  /** The series to which the campaign together with a partner leads. */
  PARTNER_COOPERATION_CAMPAIGN: {videoId: setting('PARTNER_COOPERATION_SERIES_ID', 'clause_nine')},

  languages,
  getLanguageTitle,
};
