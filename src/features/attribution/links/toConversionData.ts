/*
 * Flattens attribution data and the pairs inside its deep link into one record. Where both can
 * name a series, screen, code or language, the data's own field wins over the link's pair. The
 * creator's rules are asked last, when nothing else gave a target.
 */
import {type ConversionData} from '#/core/records/ConversionData';

import {type AttributionData} from '../attributionData';
import {getKelvoranLinkTarget} from '../creator/kelvoranLinks';
import {isDocumentId} from './isDocumentId';
import {decodeText, parseDeepLinkValueToDict, readLinkPairs} from './linkParameters';
import {extractAfDpSeriesKey, extractCustomSchemeSeriesKey} from './seriesKeys';

/**
 * Splitting comes before decoding, so an encoded "&" stays inside its value: "a=x%26y" gives
 * "x&y". A link without pairs, such as "data%3Fscreen%3DME", is decoded as a whole first.
 */
function readDecodedPairs(link: string) {
  const pairs = Object.entries(readLinkPairs(link));
  if (!pairs.length) return parseDeepLinkValueToDict(link);
  return Object.fromEntries(pairs.map(([key, value = '']) => [key, decodeText(value)]));
}

const toId = (text?: string) => (isDocumentId(text) ? text : undefined);

/**
 * "4" gives 4; "0", "-1", "1.5", words and a missing text give undefined.
 */
const toOrder = (text?: string) =>
  Number.isInteger(Number(text)) && Number(text) > 0 ? Number(text) : undefined;

/** What the attribution of an install or a link wants opened. */
export function toConversionData(data: AttributionData): ConversionData {
  const link = data.deep_link_value ?? '';
  const pairs = readDecodedPairs(link);
  const record: ConversionData = {
    utmCampaign: data.campaign || data.c,
    utmSource: data.media_source || data.pid,
    adName: data.af_ad,
    adSet: data.af_adset || data.adset,
    adGroup: data.adgroup,
    ps: data.ps,
    series_id: toId(data.series_id || pairs.series_id),
    deepLinkSeriesKey:
      extractCustomSchemeSeriesKey(link) ??
      extractAfDpSeriesKey(link) ??
      extractAfDpSeriesKey(data.af_dp ?? ''),
    screen: data.screen || pairs.screen,
    tvCode: data.code || pairs.code,
    email: pairs.email,
    custom_token: pairs.custom_token,
    content_id: toId(pairs.content_id),
    order: toOrder(pairs.order),
    lang: data.lang || pairs.lang,
  };
  // The creator's campaigns write their links in a way of their own.
  const {series_id, deepLinkSeriesKey, content_id, screen, utmCampaign} = record;
  // Neither ps nor a campaign counts as a target here, so a record with just those still goes
  // through the creator's rules.
  if (series_id || deepLinkSeriesKey || content_id || screen) return record;
  return {...record, ...getKelvoranLinkTarget({deepLinkValue: link, campaign: utmCampaign ?? undefined})};
}
