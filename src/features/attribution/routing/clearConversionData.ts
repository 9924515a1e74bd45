import {type ConversionData} from '#/core/records/ConversionData';
import {setConversionData} from '#/state/profile/userSlice';

/** What stays of a record that was dealt with. */
export const CLEARED: ConversionData = {
  adName: null,
  adSet: null,
  adGroup: null,
  utmCampaign: null,
  ps: null,
  series_id: null,
  deepLinkSeriesKey: null,
  clickTimestamp: null,
  screen: null,
  tvCode: null,
  isClipboardFallback: false,
  isFetcherFallback: false,
  isInstallConversion: false,
};

export const clearConversionData = () => setConversionData(CLEARED);
