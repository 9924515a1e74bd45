/** What attribution tells of an install or of an opened link. All values are texts. */
export type AttributionData = Partial<Record<string, string>>;

export const AF_DATA_KEYS = {
  AF_STATUS: 'af_status',
  MEDIA_SOURCE: 'media_source',
  CAMPAIGN: 'campaign',
  CAMPAIGN_ID: 'campaign_id',
  AF_C_ID: 'af_c_id',
  ADGROUP_ID: 'adgroup_id',
  ADGROUP: 'adgroup',
  AF_AD: 'af_ad',
  AD_ID: 'ad_id',
  AF_AD_ID: 'af_ad_id',
  AF_ADSET_ID: 'af_adset_id',
  ADSET_ID: 'adset_id',
  AF_ADSET: 'af_adset',
  ADSET: 'adset',
  AF_DP: 'af_dp',
  DEEP_LINK_VALUE: 'deep_link_value',
  /** Short links name campaign and media source so. */
  C: 'c',
  PID: 'pid',
  PS: 'ps',
  IS_RETARGETING: 'is_retargeting',
  IS_FIRST_LAUNCH: 'is_first_launch',
  SERIES_ID: 'series_id',
  SCREEN: 'screen',
  /** Signs a TV in. */
  CODE: 'code',
  LINK: 'link',
  AF_CHANNEL: 'af_channel',
} as const;

export const AF_STATUS_VALUES = {ORGANIC: 'Organic', NON_ORGANIC: 'Non-organic', TRUE: 'true'} as const;

export const ATTRIBUTION_STORAGE_KEYS = {
  ATTR_FETCHED_COUNT: 'attrFetchedCount',
  /** This and the next are in seconds since 1970. */
  INSTALL_DATE: 'installDate',
  ATTR_SESSION_START_TIME: 'attrSessionStartTime',
  ATTR_SESSION_CHECK_TIME: 'attrSessionCheckTime',
} as const;

/** Where analytics say that a series opened by a link came from. */
export const LINK_PLAYER_PLACES = {
  /** During the first start. */
  FIRST_SEEN: 'Deeplink',
  RUNNING_INSTALL: 'Deeplink_App_Installed',
  CLIPBOARD: 'Deeplink_Clipboard',
  APPSFLYER_FETCHER: 'AppsFlyer Fetcher',
  FORCE_START: 'force_start',
  ONBOARDING_REC: 'onboarding_rec',
} as const;
