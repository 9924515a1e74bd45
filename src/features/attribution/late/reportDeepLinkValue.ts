import {AnalyticsModule} from '#/analytics/AnalyticsModule';

import {readLinkPairs} from '../links/linkParameters';

/**
 * Describes the viewer by a link's parameters. Gives them back by the names under which they were reported:
 * those of a plain address for a returning viewer count as "current" ones. Fails when the link doesn't decode.
 */
export function reportDeepLinkValue(value: string, isCurrent: boolean) {
  const link = decodeURIComponent(value);
  const pairs = Object.entries(readLinkPairs(link));
  const analytics = AnalyticsModule.getInstance();
  const isData = link.startsWith('data?');
  for (const [key, text] of pairs) {
    if (!isCurrent) analytics.setAttributionUserProperty(key, text);
    if (isCurrent || isData) analytics.setAttributionUserProperty(`current_${key}`, text);
  }
  const named = pairs.map(([key, text]) => [isCurrent && !isData ? `current_${key}` : key, text]);
  return Object.fromEntries(named) as Partial<Record<string, string>>;
}
