import {useEffect, useState} from 'react';

import {readList} from '#/core/documents/Shape';
import {seriesCopyShape, type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {getSearchIndexName} from '#/features/catalogue/search/searchIndex';
import {searchClient} from '#/platform/services';
import {selectorRecommendedSeries} from '#/state/library/recommendedSeriesSelectors';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

import {buildSimilarSeriesFilter} from './similarSeriesFilter';
import {useSeriesLanguage} from './useSeriesTexts';

/** Tags come as titles. */
export type SimilarSeries = Partial<SeriesRecord> & Pick<SeriesRecord, 'videoId' | 'name' | 'coverUrl'>;

/** Null while nothing is found yet. The viewer's recommendations follow what the search finds. */
export function useSimilarSeries(seriesId: string, tags: readonly string[]): SimilarSeries[] | null {
  const indexName = getSearchIndexName(useSeriesLanguage());
  const includesStage = useAppSelector(selectorIncludeStageSeries);
  const recommended = useAppSelector(selectorRecommendedSeries);
  const filters = buildSimilarSeriesFilter({seriesId, tags, includesStage});
  const [hits, setHits] = useState<SimilarSeries[] | null>(null);

  useEffect(() => {
    let isCurrent = true;
    const show = (found: SimilarSeries[]) => {
      if (isCurrent) setHits(found);
    };
    const params = {filters, attributesToRetrieve: ['*', 'byteVideoLangs']};
    searchClient.search<SimilarSeries>([{indexName, params}]).then(
      ({results}) => show(readList(results[0]?.hits ?? [], seriesCopyShape)),
      () => show([]),
    );
    return () => {
      isCurrent = false;
    };
  }, [indexName, filters]);

  const found = new Set([seriesId, ...(hits ?? []).map(({videoId}) => videoId)]);
  return hits && [...hits, ...recommended.filter(({videoId}) => !found.has(videoId))];
}
