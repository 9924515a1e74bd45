import {type AttributionData} from '../attributionData';
import {decodeText} from '../links/linkParameters';

/** A link as the attribution SDK resolved it. */
export type UdlDeepLinkPayload = {
  /** "FOUND", "ERROR" or another text. */
  status: string;
  /** The link was tapped before the install. */
  isDeferred: boolean;
  afId: string;
  deepLinkValue: string;
  mediaSource: string;
  campaign: string;
  campaignId: string;
  clickEvent: Record<string, unknown>;
  error?: string;
};

const isPlain = (value: unknown) => ['string', 'number', 'boolean'].includes(typeof value);

export function udlDeepLinkToAppOpenData(payload: UdlDeepLinkPayload): AttributionData {
  const {clickEvent, deepLinkValue, mediaSource, campaign, campaignId} = payload;
  const clicked = Object.entries(clickEvent ?? {})
    .filter(([key, value]) => key !== 'is_deferred' && isPlain(value))
    .map(([key, value]) => [key, String(value)]);
  return {
    ...Object.fromEntries(clicked),
    ...(deepLinkValue && {deep_link_value: deepLinkValue}),
    ...(mediaSource && {media_source: mediaSource}),
    ...(campaign && {campaign}),
    ...(campaignId && {campaign_id: campaignId}),
  };
}

/** Whether the install's conversion data and the resolved link disagree on where the link leads. */
export function isUdlDeferredMismatch(
  conversionLink: string | undefined,
  {status, deepLinkValue}: UdlDeepLinkPayload,
) {
  const told = decodeText(conversionLink ?? '');
  const resolved = status === 'FOUND' ? decodeText(deepLinkValue ?? '') : '';
  return told && resolved ? resolved !== told && !resolved.startsWith(`${told}&`) : told !== resolved;
}
