import {decodeText} from './linkParameters';

const CUSTOM_SCHEME = 'lumvexa://';
const PERCENT_ESCAPES = /(?:%[0-9a-f]{2})+/gi;

/** The key that follows "/series/". Campaigns' keys are no series ids: `ph_keys` leads from one to the other. */
export const extractSeriesKeyFromDeepLink = (link: string) => /\/series\/(\w+)/.exec(link)?.[1];

/** For links that may be percent-encoded in part. */
export const extractAfDpSeriesKey = (link: string) =>
  extractSeriesKeyFromDeepLink(link.replace(PERCENT_ESCAPES, decodeText));

export const extractCustomSchemeSeriesKey = (link: string) =>
  link.startsWith(CUSTOM_SCHEME) ? extractSeriesKeyFromDeepLink(link.replace(/\?.*/s, '')) : undefined;
