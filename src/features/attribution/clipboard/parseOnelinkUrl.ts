import {AppConstants} from '#/core/constants/AppConstants';
import {readQuery} from '#/platform/links/readQuery';

import {type AttributionData} from '../attributionData';

/** After the host nothing may follow that would make it another one. */
export const isShortLink = (text: string) =>
  AppConstants.CLIPBOARD_LINK_PREFIXES.some(
    prefix => text.startsWith(prefix) && /^([/?#]|$)/.test(text.slice(prefix.length)),
  );

/** What a short link tells of its campaign; undefined: nothing. Texts are often copied with a closing quote. */
export function parseOnelinkUrl(text: string): AttributionData | undefined {
  const link = text.trim().replace(/["']$/, '');
  const data = readQuery(link.replaceAll('+', ' '));
  return Object.keys(data).length ? data : undefined;
}
