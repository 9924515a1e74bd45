/** What a link or a campaign wants opened. Texts are as the source delivered them. */
export type ConversionData = {
  utmCampaign?: string | null;
  utmSource?: string | null;
  adName?: string | null;
  adSet?: string | null;
  adGroup?: string | null;
  ps?: string | null;
  series_id?: string | null;
  deepLinkSeriesKey?: string | null;
  screen?: string | null;
  tvCode?: string | null;
  /** In ms since 1970. */
  clickTimestamp?: number | null;
  email?: string | null;
  /** Signs the viewer in: never stored, logged or sent to analytics. */
  custom_token?: string | null;
  content_id?: string | null;
  order?: number | null;
  lang?: string | null;
  isInstallConversion?: boolean;
  isFetcherFallback?: boolean;
  isClipboardFallback?: boolean;
  isFacebookDeferredLink?: boolean;
};
