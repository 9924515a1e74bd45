import {type ConversionData} from '#/core/records/ConversionData';

import {extractCustomSchemeSeriesKey} from './links/seriesKeys';

type Pending = ConversionData | null | undefined;

const TARGET_FIELDS = [
  'email',
  'utmCampaign',
  'adName',
  'adSet',
  'adGroup',
  'series_id',
  'deepLinkSeriesKey',
  'screen',
] as const;

/** Whether the record names something to open. */
export const hasTarget = (record: ConversionData) => TARGET_FIELDS.some(field => record[field]);

/** It came with the install, not with a link that opened the running app. */
export const isDeferredConversionData = (record: Pending) =>
  Boolean(
    record?.isFetcherFallback ||
    record?.isClipboardFallback ||
    record?.isInstallConversion ||
    record?.isFacebookDeferredLink,
  );

/** The series of this custom-scheme link is on its way by attribution already. */
export const hasPendingCustomSchemeSeries = (record: Pending, link: string) =>
  Boolean(record?.deepLinkSeriesKey) &&
  record?.deepLinkSeriesKey === extractCustomSchemeSeriesKey(link) &&
  !isDeferredConversionData(record);

export const getPendingFacebookDeferredSeriesKey = (record: Pending) =>
  record?.isFacebookDeferredLink ? record.deepLinkSeriesKey : undefined;
