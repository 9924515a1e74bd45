/*
 * Writes to analytics what brought the viewer, then hands the same data to the log of the
 * creator's links. Listed fields and the deep link's pairs become "current_" properties on each
 * call; an install also sets the names without the prefix.
 */
import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {USER_PROPERTIES} from '#/analytics/USER_PROPERTIES';
import {withoutCredentials} from '#/analytics/withoutCredentials';
import {getState} from '#/core/store/appStore';

import {AF_DATA_KEYS, type AttributionData} from '../attributionData';
import {isKelvoranFreshInstall} from '../creator/kelvoranLinks';
import {logKelvoranLinkOpened} from '../creator/logKelvoranLinkOpened';
import {readLinkPairs} from '../links/linkParameters';

/**
 * Pairs of a field in the data and the property it is reported under; a field that is missing or
 * empty is skipped.
 */
const PROPERTIES = [
  [AF_DATA_KEYS.MEDIA_SOURCE, USER_PROPERTIES.APP_MEDIA_SOURCE],
  [AF_DATA_KEYS.CAMPAIGN, USER_PROPERTIES.APP_CAMPAIGN],
  [AF_DATA_KEYS.CAMPAIGN_ID, USER_PROPERTIES.APP_CAMPAIGN_ID],
  [AF_DATA_KEYS.ADGROUP_ID, USER_PROPERTIES.APP_ADGROUP_ID],
  [AF_DATA_KEYS.AF_AD, USER_PROPERTIES.APP_AF_AD],
  [AF_DATA_KEYS.AD_ID, USER_PROPERTIES.APP_AD_ID],
  [AF_DATA_KEYS.ADSET_ID, USER_PROPERTIES.APP_ADSET_ID],
  [AF_DATA_KEYS.ADSET, USER_PROPERTIES.APP_ADSET],
  [AF_DATA_KEYS.AF_AD_ID, USER_PROPERTIES.APP_AF_AD_ID],
  [AF_DATA_KEYS.AF_ADSET_ID, USER_PROPERTIES.APP_AF_ADSET_ID],
  [AF_DATA_KEYS.AF_C_ID, USER_PROPERTIES.APP_AF_C_ID],
] as const;

/** Describes the viewer by what brought them: the latest link, and the install when that is what it was. */
export function reportAttribution(data: AttributionData, isInstall: boolean) {
  const known: Record<string, string> = {};
  for (const [key, name] of PROPERTIES) if (data[key]) known[name] = data[key];
  // The deep link inside the data may carry a sign-in token, so credentials come out before the
  // whole is stored as text.
  known[USER_PROPERTIES.DATA] = JSON.stringify(withoutCredentials(data));
  // The token is split off by name here, or the loop below would report it as a property like the
  // other pairs.
  const {custom_token: _credential, ...pairs} = readLinkPairs(data.deep_link_value ?? '');

  const analytics = AnalyticsModule.getInstance();
  if (isInstall) analytics.setAttributionUserPropertiesOnce(known);
  for (const [name, value] of Object.entries({...known, ...pairs})) {
    analytics.setAttributionUserProperty(`current_${name}`, value);
    // The link's pairs aren't part of the set-once call above. On an install "series_id=one"
    // therefore sets both current_series_id and series_id here.
    if (isInstall && name in pairs) analytics.setAttributionUserProperty(name, value);
  }
  const {campaign, af_channel: channel, deep_link_value: deepLinkValue} = data;
  // startNativeAttribution calls this before it dispatches the new record, so the state doesn't
  // hold that record yet.
  const isNewInstall = isKelvoranFreshInstall(getState());
  logKelvoranLinkOpened({campaign, channel, deepLinkValue, isNewInstall});
}
