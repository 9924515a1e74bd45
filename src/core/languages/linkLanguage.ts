import {type ConversionData} from '../records/ConversionData';
import {findLanguage} from './languages';

/** The language that an ad's or a campaign's name carries: summer_local_(FR)_v2 names French. */
export function getLanguageFromDeepLink(name: string) {
  if (!name.includes('_local_')) return undefined;
  const code = /^[^(]*\(([^)]*)\)/.exec(name)?.[1];
  return code === undefined ? undefined : findLanguage(code.toLowerCase())?.key;
}

export const getLanguageKeyFromDeepLink = ({adName, utmCampaign}: ConversionData) =>
  adName && utmCampaign
    ? (getLanguageFromDeepLink(adName) ?? getLanguageFromDeepLink(utmCampaign))
    : undefined;
