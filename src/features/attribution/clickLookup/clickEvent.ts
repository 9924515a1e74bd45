import {type AttributionData} from '../attributionData';

export type Dls2sClickEvent = Record<string, unknown> & {custom_params?: Record<string, unknown>};

const toText = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : String(value));

/** One level of texts. What the click itself says goes before its link's further parameters. */
export function flattenDls2sClickEvent({custom_params, ...click}: Dls2sClickEvent): AttributionData {
  const fields = [...Object.entries(custom_params ?? {}), ...Object.entries(click)];
  const known = fields.filter(([, value]) => value !== null && value !== undefined && value !== '');
  return Object.fromEntries(known.map(([key, value]) => [key, toText(value)]));
}

/** Tells a click from others. Expects it without credentials, for it is stored. */
export function buildDls2sPayloadSignature({timestamp, ...click}: AttributionData) {
  const link = click.deep_link_value;
  if (link) return timestamp ? `${link}&timestamp=${timestamp}` : link;
  const names = Object.keys(click).sort();
  return names.map(name => `${name}=${click[name]}`).join('&');
}

/** In milliseconds. Without a zone it is universal time. */
export function parseDls2sClickTimestampMs(text?: string) {
  if (!text) return undefined;
  const time = Date.parse(/(z|[+-]\d{2}:?\d{2})$/i.test(text) ? text : `${text}Z`);
  return Number.isNaN(time) ? undefined : time;
}
