/*
 * Reads one page of the series collection, sorted by falling likes, then drops the removed series
 * and localizes the rest. The caller brings its own filters, to which the listed one is added.
 * Each page also carries the cursor from which the next one starts.
 */
import {FirestoreService} from '#/core/documents/FirestoreService';
import {getLocalizationDocIds} from '#/core/documents/getLocalizationDocIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {listed} from '#/features/catalogue/series/readSeries';
import {withoutRemovedSeries} from '#/features/catalogue/series/withoutRemovedSeries';
import {type FieldFilter} from '#/platform/documents/DocumentDatabase';
import {localizeSeries} from '#/state/catalogue/localizeSeries';
import {type LikesPage, type LikesPageArgument} from '#/state/home/mainScreenRequests';

/**
 * Used when there is no cursor; later pages take PAGE_SIZE.
 */
const FIRST_PAGE_SIZE = 15;
const PAGE_SIZE = 30;

/** A page of the series that pass the filters, best liked first; series liked equally often keep an order. */
export async function readLikesPage(
  {lastVisibleSeriesData: cursor}: LikesPageArgument,
  filters: readonly FieldFilter[],
  language: string,
): Promise<LikesPage> {
  // The cursor pairs the likes with the id, since likes alone can't tell where to go on among
  // series with equal counts.
  const {data, lastVisible, totalCount} = await FirestoreService.getDocumentsWithPagination<SeriesRecord>(
    {collectionName: 'series'},
    cursor ? PAGE_SIZE : FIRST_PAGE_SIZE,
    cursor && {value: cursor.likes, id: cursor.id},
    {fieldPath: 'likes', directionStr: 'desc'},
    [...filters, listed],
    'localization',
    getLocalizationDocIds(language),
  );
  // Counted before removed series are dropped: with 30 read and 2 removed, data holds 28 and the
  // count says 30.
  return {
    data: withoutRemovedSeries(data).map(series => localizeSeries(series, language)),
    currentCountUnfiltered: data.length,
    totalCount,
    lastVisibleSeriesData: lastVisible && {likes: Number(lastVisible.value), id: lastVisible.id},
  };
}
