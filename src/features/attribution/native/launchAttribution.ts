/*
 * Lets a test launch feed its own attribution in at one of four places: the install's answer, an
 * opened link, the late lookup or the click lookup. Each reader asks readOverrides for its own
 * place and reshapes the given names into what that place expects. Undefined means that there is
 * nothing to replace.
 */
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {clock} from '#/platform/clock/clock';

import {AF_STATUS_VALUES, type AttributionData} from '../attributionData';
import {type Dls2sResponse} from '../clickLookup/findClick';
import {decodeText} from '../links/linkParameters';
import {type UdlDeepLinkPayload} from './udlDeepLink';

/**
 * Used wherever the launch names no media source, so overridden data has one in any case.
 */
const TEST_MEDIA_SOURCE = 'maestro_override';

/** What a test launch wants to enter at this place; nothing in builds that honour no launch parameters. */
function readOverrides(
  place: NonNullable<typeof appLaunchParamsUtils.attrPlace>,
): AttributionData | undefined {
  // A launch that names no place counts as "late", so its overrides reach
  // readLaunchLateAttribution and no other reader.
  const {areLaunchParamsAllowed, attrPlace} = appLaunchParamsUtils;
  if (!areLaunchParamsAllowed || (attrPlace ?? 'late') !== place) return undefined;
  const overrides = appLaunchParamsUtils.getAttributionOverrides();
  return Object.keys(overrides).length ? overrides : undefined;
}

/** Conversion data that a test launch puts in place of the real one. */
export function readLaunchConversion(isFirstLaunch: boolean): AttributionData | undefined {
  const given = readOverrides('conversation_data');
  if (!given) return undefined;
  // The launch's ad_name and ad_set become af_ad and af_adset, the names that toConversionData
  // reads. The status is fixed, so such an install doesn't count as organic.
  const data: AttributionData = {
    campaign: given.campaign,
    af_ad: given.ad_name,
    af_adset: given.ad_set,
    adgroup: given.ad_group || given.adgroup,
    ps: given.ps,
    screen: given.screen,
    code: given.code,
    af_channel: given.af_channel,
    series_id: given.series_id,
    deep_link_value: given.deep_link_value && decodeText(given.deep_link_value),
    media_source: given.media_source || TEST_MEDIA_SOURCE,
    is_first_launch: String(isFirstLaunch),
    af_status: AF_STATUS_VALUES.NON_ORGANIC,
  };
  // Drops missing and empty fields. is_first_launch stays even when it is "false", because it is a
  // non-empty text by then.
  return Object.fromEntries(Object.entries(data).filter(([, value]) => value));
}

/** A link that a test launch opens as if the running app had received it. */
export function readLaunchDeepLink(): UdlDeepLinkPayload | undefined {
  const given = readOverrides('deep_link');
  if (!given) return undefined;
  const decoded = Object.entries(given).map(([key, value = '']) => [key, decodeText(value)]);
  // What isn't named here becomes the click event, which udlDeepLinkToAppOpenData spreads back
  // into the data; a series_id given at launch gets through that way.
  const {deep_link_value, media_source, campaign, ...clickEvent} = Object.fromEntries(
    decoded,
  ) as AttributionData;
  // "FOUND" and not deferred is the combination that takeDeepLink opens at once instead of holding
  // it for comparison.
  return {
    status: 'FOUND',
    isDeferred: false,
    afId: '',
    deepLinkValue: deep_link_value ?? '',
    mediaSource: media_source || TEST_MEDIA_SOURCE,
    campaign: campaign ?? '',
    campaignId: '',
    clickEvent,
  };
}

/** What a test launch wants the service to find out late. */
export function readLaunchLateAttribution(): AttributionData | undefined {
  const given = readOverrides('late');
  if (!given) return undefined;
  // Unlike the install's override, this one has no fields for series_id, screen, code or ps.
  const data: AttributionData = {
    media_source: given.media_source || TEST_MEDIA_SOURCE,
    af_status: AF_STATUS_VALUES.NON_ORGANIC,
    campaign: given.campaign,
    af_ad: given.ad_name,
    af_adset: given.ad_set,
    adgroup: given.ad_group || given.adgroup,
    deep_link_value: given.deep_link_value && decodeText(given.deep_link_value),
  };
  return Object.fromEntries(Object.entries(data).filter(([, value]) => value));
}

/** A click that a test launch puts in place of the service's answer. */
export function readLaunchClick(): Dls2sResponse | undefined {
  const given = readOverrides('fetcher');
  if (!given) return undefined;
  const {found, click_timestamp: time, media_source, campaign, ...custom_params} = given;
  // A missing "found", or any text but "false" in whatever letter case, counts as a click.
  if (found?.toLowerCase() === 'false') return {found: false};
  // custom_params is a new object made by the rest pattern, so this write leaves the given
  // overrides alone.
  if (custom_params.deep_link_value)
    custom_params.deep_link_value = decodeText(custom_params.deep_link_value);
  // Text that is no number passes as it stands. A number is read as milliseconds since 1970: "0"
  // gives "1970-01-01T00:00:00.000Z". Without a time the click happened now.
  const timestamp = time && Number.isNaN(Number(time)) ? time : toDateText(Number(time || clock.now()));
  return {
    found: true,
    click_event: {campaign, custom_params, media_source: media_source || TEST_MEDIA_SOURCE, timestamp},
  };
}

const toDateText = (time: number) => new Date(time).toISOString();
