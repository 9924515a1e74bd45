const DATA_PREFIX = 'data?';
const CREDENTIAL = 'custom_token';

/** As it is when it doesn't decode. */
export function decodeText(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Where the list of pairs stands: after "data?", or between the first "?" of an address and the next. */
function locatePairs(link: string) {
  if (link.startsWith(DATA_PREFIX)) return {start: DATA_PREFIX.length, end: link.length};
  const start = link.indexOf('?') + 1;
  const next = link.indexOf('?', start);
  return {start: start || link.length, end: start && next >= 0 ? next : link.length};
}

/** The pairs as they stand in the link, without those that lack a key or a value. */
export function readLinkPairs(link: string): Partial<Record<string, string>> {
  const {start, end} = locatePairs(link);
  const pairs = link
    .slice(start, end)
    .split('&')
    .map(pair => pair.split('='));
  return Object.fromEntries(pairs.filter(([key, value]) => key && value));
}

/** The pairs of a link that came percent-encoded as a whole, or not at all. */
export const parseDeepLinkValueToDict = (link: string) => readLinkPairs(decodeText(link));

/** The link without the sign-in token that it may carry for the web-to-app login. */
export function stripLinkCredentials(link: string) {
  const text = decodeText(link);
  const {start, end} = locatePairs(text);
  const pairs = text.slice(start, end).split('&');
  const kept = pairs.filter(pair => pair.split('=')[0] !== CREDENTIAL);
  if (kept.length === pairs.length) return link;
  return text.slice(0, start) + kept.join('&') + text.slice(end);
}
