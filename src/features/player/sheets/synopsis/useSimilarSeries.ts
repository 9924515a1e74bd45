import {useEffect, useState} from 'react';

import {getRemoveContentData} from '#/analytics/remoteConfig/remoteConfigGetters';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {searchClient} from '#/platform/services';
import {selectorRecommendedSeries} from '#/state/library/recommendedSeriesSelectors';
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';

import {buildSimilarSeriesFilter} from './similarSeriesFilter';
import {useSeriesLanguage} from './useSeriesTexts';

/** Tags come as titles. */
export type SimilarSeries = Partial<SeriesRecord> & Pick<SeriesRecord, 'videoId' | 'name' | 'coverUrl'>;

/** They have no texts of their own to search. */
const LANGUAGES_WITHOUT_INDEX = ['ar', 'he'];

/** Null while nothing is found yet. The viewer's recommendations follow what the search finds. */
export function useSimilarSeries(seriesId: string, tags: readonly string[]): SimilarSeries[] | null {
  const language = useSeriesLanguage();
  const indexName = `series_${LANGUAGES_WITHOUT_INDEX.includes(language) ? 'en' : language}`;
  const includesStage = useAppSelector(selectorIncludeStageSeries);
  const recommended = useAppSelector(selectorRecommendedSeries);
  const excludedIds = [...getRemoveContentData(), ...(seriesId ? [seriesId] : [])];
  const filters = buildSimilarSeriesFilter({tags, excludedIds, includesStage});
  const [hits, setHits] = useState<SimilarSeries[] | null>(null);

  useEffect(() => {
    let isCurrent = true;
    const show = (found: SimilarSeries[]) => {
      if (isCurrent) setHits(found);
    };
    const params = {filters, attributesToRetrieve: ['*', 'byteVideoLangs']};
    searchClient.search<SimilarSeries>([{indexName, params}]).then(
      ({results}) => show(results[0]?.hits ?? []),
      () => show([]),
    );
    return () => {
      isCurrent = false;
    };
  }, [indexName, filters]);

  const found = new Set([seriesId, ...(hits ?? []).map(({videoId}) => videoId)]);
  return hits && [...hits, ...recommended.filter(({videoId}) => !found.has(videoId))];
}
