import {getKelvoranLinkTarget} from '../creator/kelvoranLinks';
import {decodeText} from '../links/linkParameters';
import {extractSeriesKeyFromDeepLink} from '../links/seriesKeys';

const CUSTOM_SCHEME = 'lumvexa://';
const DECODING_PASSES = 3;
/** Where an advertisement's address may carry the app's own link, the likeliest first. */
const LINK_PARAMETERS = ['deep_link_value', 'af_dp', 'link', 'deeplink', 'target_url'];

/** Advertisements encode links more than once. */
function toCustomSchemeLink(text: string) {
  let link = text.trim();
  for (let pass = 0; pass < DECODING_PASSES && !link.startsWith(CUSTOM_SCHEME); pass++)
    link = decodeText(link).trim();
  return link.startsWith(CUSTOM_SCHEME) ? link : undefined;
}

/** Here a value may hold further "?" and "=". */
function readParameters(url: string): Partial<Record<string, string>> {
  const [, query = ''] = /\?(.*)/s.exec(url) ?? [];
  const pairs = query.split('&').flatMap(pair => {
    const [, key, value = ''] = /^([^=]+)=(.*)/s.exec(pair) ?? [];
    return key ? [[key, decodeText(value)]] : [];
  });
  return Object.fromEntries(pairs);
}

function readTargetUrl(json = '') {
  try {
    const {target_url} = JSON.parse(json) as {target_url?: unknown};
    return typeof target_url === 'string' ? target_url : undefined;
  } catch {
    return undefined;
  }
}

const readSeriesKey = (link: string) =>
  extractSeriesKeyFromDeepLink(link) ??
  getKelvoranLinkTarget({deepLinkValue: readParameters(link).deep_link_value}).deepLinkSeriesKey;

/** The series to which an advertisement's address leads, by its key. */
export function getDeferredLinkSeriesKey(url: string) {
  const own = toCustomSchemeLink(url);
  if (own) return readSeriesKey(own);
  const parameters = readParameters(url);
  const texts = [readTargetUrl(parameters.al_applink_data), ...LINK_PARAMETERS.map(name => parameters[name])];
  for (const text of texts) {
    const link = toCustomSchemeLink(text ?? '');
    const key = link && readSeriesKey(link);
    if (key) return key;
  }
  return undefined;
}
