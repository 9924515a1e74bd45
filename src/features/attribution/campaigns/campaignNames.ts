import {AppConstants} from '#/core/constants/AppConstants';
import {EMarketingCampaign} from '#/core/constants/enumerations/EMarketingCampaign';
import {type ConversionData} from '#/core/records/ConversionData';

import {findPhKeyMatch} from '../links/findPhKeyMatch';

/** What follows the marker, as in "us_asocategory_mafia". */
function readMarkedGenre(name?: string | null) {
  const parts = name?.split('_') ?? [];
  const marker = parts.findIndex(part => part.toLowerCase() === EMarketingCampaign.ASO_CATEGORY);
  return marker < 0 ? undefined : parts.slice(marker + 1).join('_');
}

export function getCategoryCampaignGenre({utmCampaign, ps}: ConversionData) {
  const marked = readMarkedGenre(utmCampaign) || readMarkedGenre(ps);
  if (marked) return marked;
  const legacy = Object.entries(AppConstants.LEGACY_CATEGORY_CAMPAIGN_GENRES);
  return legacy.find(([marker]) => utmCampaign?.includes(marker) || ps?.includes(marker))?.[1];
}

export const getPersonalCollectionKey = ({deepLinkSeriesKey, utmCampaign}: ConversionData) =>
  findPhKeyMatch(AppConstants.PERSONAL_COLLECTIONS, [deepLinkSeriesKey, utmCampaign])?.[0];

export const isIntroCampaign = ({utmCampaign, adName, adSet, adGroup}: ConversionData) =>
  [utmCampaign, adName, adSet, adGroup].some(name => name?.includes(EMarketingCampaign.APPLOVIN_INTRO));

/** A campaign together with a partner leads to one series, whatever else its links name. */
export function evaluatePartnerCooperation({
  utmCampaign,
  config,
}: {
  utmCampaign?: string | null;
  config?: {videoId?: string};
}) {
  const isPartnerCampaign = utmCampaign?.includes(EMarketingCampaign.PARTNER_COOPERATION) ?? false;
  const videoId = config?.videoId ?? '';
  return {isPartnerCampaign, shouldNavigate: isPartnerCampaign && videoId !== '', videoId};
}
