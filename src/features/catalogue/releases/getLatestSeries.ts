import {ErrorIds} from '#/core/constants/ErrorIds';
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest} from '#/core/store/createRequest';
import {type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {getLatestSeriesRequest} from '#/state/catalogue/latestSeriesRequests';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {byLikes} from '../series/byLikes';
import {compareTexts} from '../series/compareTexts';
import {listed, released} from '../series/readSeries';
import {withoutRemovedSeries} from '../series/withoutRemovedSeries';

const DEFAULT_PAGE_SIZE = 8;

/** Neither without a date nor with one yet to be told, which would stand first. */
const dated: FieldFilter[] = [
  {fieldPath: 'releaseDate', opStr: '>', value: ''},
  {fieldPath: 'releaseDate', opStr: '<', value: 'stayTuned'},
];

const byReleaseThenLikes = (one: SeriesRecord, other: SeriesRecord) =>
  compareTexts(other.releaseDate, one.releaseDate) || byLikes(one, other);

/** A page of released series, newest first. */
export const getLatestSeries = createRequest(
  getLatestSeriesRequest,
  async ({lastVisible, latestSeriesPageSize}, {getState}) => {
    const language = selectorLanguage(getState());
    const page = await FirestoreService.getDocumentsWithPagination<SeriesRecord>(
      {collectionName: 'series'},
      latestSeriesPageSize || DEFAULT_PAGE_SIZE,
      lastVisible,
      {fieldPath: 'releaseDate', directionStr: 'desc'},
      [released, listed, ...dated],
      'localization',
      getLocalizationDocIds(language),
    );
    const data = withoutRemovedSeries(page.data)
      .map(series => localizeSeries(series, language))
      .sort(byReleaseThenLikes);
    return {
      ...page,
      data,
      isLoadMore: Boolean(lastVisible),
      currentSize: data.length,
      currentSizeUnfiltered: page.data.length,
    };
  },
  {errorId: ErrorIds.latestSeriesGetLatestSeriesFailed, retries: false},
);
