import {type ConversionData} from '#/core/records/ConversionData';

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
