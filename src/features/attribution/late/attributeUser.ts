import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {dispatch} from '#/core/store/appStore';
import {updateLastAttribution} from '#/features/identity/account/updateLastAttribution';
import {hanldeWeb2AppLogin} from '#/features/identity/signIn/hanldeWeb2AppLogin';
import {isUtilityDeepLinkScreen} from '#/navigation/links/deepLinkScreens';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {setIsOrganic} from '#/state/profile/userSlice';

import {AF_STATUS_VALUES, type AttributionData} from '../attributionData';
import {parseBooleanFlag} from '../parseBooleanFlag';
import {reportDeepLinkValue} from './reportDeepLinkValue';

/** What a service found out about an install after its first start. Part of it stands in `data` only. */
export type LateAttributionRecord = {
  screen?: string;
  media_source?: string;
  is_retargeting?: unknown;
  deep_link_value?: string;
  af_ad?: string;
  af_adset?: string;
  campaign?: string;
  data?: AttributionData;
};

const PROPERTIES = {
  media_source: [USER_PROPERTIES.APP_MEDIA_SOURCE, USER_PROPERTIES.APP_MEDIA_SOURCE_MULTIPLE],
  af_ad: [USER_PROPERTIES.APP_AF_AD],
  af_adset: [USER_PROPERTIES.APP_ADSET],
  campaign: [USER_PROPERTIES.APP_CAMPAIGN, USER_PROPERTIES.APP_CAMPAIGN_MULTIPLE],
} as const;

/** A link that opens a tool, such as the signing in of a TV, brought nobody. */
export const isUtilityLink = ({screen, data}: LateAttributionRecord) =>
  isUtilityDeepLinkScreen(screen || data?.screen);

/** The viewer came by a campaign after all. */
export function attributeUser(record: LateAttributionRecord) {
  if (isUtilityLink(record) || record.media_source === 'organic') return;
  const analytics = AnalyticsModule.getInstance();
  const isRetargeting = parseBooleanFlag(record.is_retargeting);
  dispatch(setIsOrganic(false));
  const {af_ad, af_ad_id, af_adset, af_adset_id, media_source, campaign} = record.data ?? {};
  const attributionData = {af_ad, af_ad_id, af_adset, af_adset_id, media_source, campaign};
  void dispatch(updateLastAttribution({attributionData}));

  const known: Record<string, string> = {
    [USER_PROPERTIES.APP_AF_STATUS]: AF_STATUS_VALUES.NON_ORGANIC,
    [USER_PROPERTIES.CURRENT_APP_AF_STATUS]: AF_STATUS_VALUES.NON_ORGANIC,
    [USER_PROPERTIES.IS_LATE_ATTRIBUTED]: AF_STATUS_VALUES.TRUE,
  };
  for (const [field, names] of Object.entries(PROPERTIES)) {
    const value = record[field as keyof typeof PROPERTIES];
    for (const name of value ? names : []) {
      known[`current_${name}`] = value!;
      if (!isRetargeting) known[name] = value!;
    }
  }
  analytics.setUserProperties(known);
  logIn(readLogin(record.deep_link_value, isRetargeting));
}

function readLogin(link: string | undefined, isRetargeting: boolean) {
  try {
    return reportDeepLinkValue(link ?? '', isRetargeting);
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.useAdditionalAttributionHandleDeepLinkValues);
    return {};
  }
}

function logIn({email, custom_token: customToken}: AttributionData) {
  if (!email || !customToken) return;
  const failedCb = () =>
    crashReporter.recordError(
      new Error('Late attributed Login failed'),
      ErrorIds.useAdditionalAttributionHandleLoginDeepLinkFailed,
    );
  void hanldeWeb2AppLogin({email, customToken, failedCb});
}
