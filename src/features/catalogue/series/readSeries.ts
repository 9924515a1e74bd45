import {type DocumentOrder} from '#/core/documents/DocumentRecord';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type RootState} from '#/core/store/RootState';
import {type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

import {withoutRemovedSeries} from './withoutRemovedSeries';

export const listed: FieldFilter = {fieldPath: 'isRemoveContentApp', opStr: '==', value: false};
export const released: FieldFilter = {fieldPath: 'status', opStr: '==', value: 'prod'};
const releasedOrStaged: FieldFilter = {fieldPath: 'status', opStr: 'in', value: ['prod', 'stage']};

/** Only testers get what is staged. The database refuses all others even queries for episodes that could find it. */
export const releasedFor = (state: RootState) =>
  selectorIncludeStageSeries(state) ? releasedOrStaged : released;

type Reading = {
  filters: FieldFilter[];
  /** Without one no texts are read but the series' own. */
  language?: string;
  order?: DocumentOrder;
  limit?: number;
  /** Also those that lists leave out. */
  includesUnlisted?: boolean;
};

/** Series of the catalogue. */
export async function readSeries({filters, language = '', order, limit, includesUnlisted}: Reading) {
  const series = await FirestoreService.getDocuments<SeriesRecord>(
    'series',
    includesUnlisted ? filters : [...filters, listed],
    order,
    limit,
    language && 'localization',
    getLocalizationDocIds(language),
  );
  return withoutRemovedSeries(series).map(one => localizeSeries(one, language));
}
