import {type DocumentOrder} from '#/core/documents/DocumentRecord';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {localizeSeries} from '#/state/catalogue/localizeSeries';

import {withoutRemovedSeries} from './withoutRemovedSeries';

export const listed: FieldFilter = {fieldPath: 'isRemoveContentApp', opStr: '==', value: false};
export const released: FieldFilter = {fieldPath: 'status', opStr: '==', value: 'prod'};

type Reading = {
  filters: FieldFilter[];
  language: string;
  order?: DocumentOrder;
  limit?: number;
  /** Also those that lists leave out. */
  includesUnlisted?: boolean;
};

/** Series of the catalogue, in the language. */
export async function readSeries({filters, language, order, limit, includesUnlisted}: Reading) {
  const series = await FirestoreService.getDocuments<SeriesRecord>(
    'series',
    includesUnlisted ? filters : [...filters, listed],
    order,
    limit,
    'localization',
    getLocalizationDocIds(language),
  );
  return withoutRemovedSeries(series).map(one => localizeSeries(one, language));
}
