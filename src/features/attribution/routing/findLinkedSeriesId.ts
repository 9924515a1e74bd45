import {type ConversionData} from '#/core/records/ConversionData';
import {type RootState} from '#/core/store/RootState';
import {selectorPhKeys} from '#/state/catalogue/seriesSelectors';

import {findKelvoranSeriesId} from '../creator/kelvoranLinks';
import {findPhKeyMatch} from '../links/findPhKeyMatch';

/** The series that a record names, by its id or by a key in one of its names. */
export function findLinkedSeriesId(record: ConversionData, state: RootState) {
  const {series_id, adName, adSet, adGroup, utmCampaign, deepLinkSeriesKey} = record;
  const names = [adName, adSet, adGroup, utmCampaign, deepLinkSeriesKey];
  return (
    series_id ||
    findKelvoranSeriesId(state, deepLinkSeriesKey) ||
    findPhKeyMatch(selectorPhKeys(state), names)?.[1]
  );
}
