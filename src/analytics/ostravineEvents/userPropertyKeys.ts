import {USER_PROPERTIES} from '../USER_PROPERTIES';

/** Remote-configuration values that are reported as user properties: too bulky for the events client. */
export const OSTRAVINE_EXCLUDED_USER_PROPERTY_KEYS = [
  'onboarding_personalisation',
  'onboarding_personalization',
  'onboarding_v3_data',
  'ph_keys',
  'remove_content_data',
  'share_link_data',
  'user_feedback_data',
  'whitelisted_devices',
];

const ACCOUNT_KEYS = new Set([
  'appsflyer_id',
  'content_flow',
  'crm_ab_group',
  'custom_token',
  'email',
  'external_id',
  'is_first_launch',
  'is_tester',
  'retargeting_count',
  'web_user_id',
]);

const ATTRIBUTION_KEYS = new Set<string>([
  ...Object.values(USER_PROPERTIES),
  'af_fetcher_data',
  'af_fetcher_found',
  'clipboard_deep_link_value',
]);

const CLICK_ID_NAMES = new Set([
  'ad',
  'ad_id',
  'adgroup',
  'adgroup_id',
  'adset',
  'adset_id',
  'c',
  'campaign',
  'campaign_id',
  'clickid',
  'client_ip_address',
  'fbc',
  'fbclid',
  'fbp',
  'gbraid',
  'gclid',
  'media_source',
  'msclkid',
  'pid',
  'sccid',
  'series_id',
  'ttclid',
  'ttp',
  'twclid',
  'user_agent',
  'wbraid',
]);

const CURRENT = 'current_';
const ATTRIBUTION_PREFIXES = ['af_', 'deep_link_sub', 'utm_', CURRENT];

/** Belongs to an account: never carried over to the next user of the device. */
export const isOstravineAccountKey = (name: string) => ACCOUNT_KEYS.has(name.replace(/^(current_)+/, ''));

export const isOstravineAttributionKey = (name: string) =>
  ATTRIBUTION_KEYS.has(name) && !isOstravineAccountKey(name);

/** Finds attribution among properties that were stored before attribution was remembered apart. */
export const looksLikeAttribution = (name: string, properties: Record<string, unknown>) =>
  !isOstravineAccountKey(name) &&
  (ATTRIBUTION_KEYS.has(name) ||
    CLICK_ID_NAMES.has(name) ||
    ATTRIBUTION_PREFIXES.some(prefix => name.startsWith(prefix)) ||
    CURRENT + name in properties);
