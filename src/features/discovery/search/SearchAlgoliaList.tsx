import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {useSearchBox} from 'react-instantsearch-core';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {type SearchTag} from '#/analytics/remoteConfig/configRecords';
import {isSearchAiSeriesEnabled} from '#/analytics/remoteConfig/remoteConfigGetters';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {EMPTY_LIST} from '#/core/store/emptyList';
import {useAppSelector} from '#/core/store/hooks';
import {clock} from '#/platform/clock/clock';
import {UNSPACED} from '#/platform/text/unspacedScripts';
import {selectorIsRemoteConfigInit} from '#/state/app/appSelectors';
import {type TranslationKey} from '#/translations/TranslationKey';

import {FoundSeriesList} from './FoundSeriesList';
import {NotFound} from './NotFound';
import {SearchContext, useFoundSeries} from './SearchContext';
import {SearchFailed} from './SearchFailed';
import {SearchSpinner} from './SearchSpinner';
import {useSearchFilters} from './useSearchFilters';

export const DUBBED = 'dubbedBadge';

const WITHDRAWN_LAST = ['isRemoveContentApp:false'];
const SHORTEST_TEXT = 3;
/** Long enough in scripts that aren't alphabets. */
const SHORT_WORD = new RegExp(`${UNSPACED}{2}`, 'u');

type Props = {text: string; activeCategory: string; tag?: SearchTag; dubbedClause: string; place: string};

/** What the index answers to a text or to a category. */
export function SearchAlgoliaList(props: Props) {
  const isConfigured = useAppSelector(selectorIsRemoteConfigInit);
  const [canFindAiSeries] = useState(() => isConfigured && isSearchAiSeriesEnabled());
  const isDubbed = props.activeCategory === DUBBED;
  const withAiSeries = canFindAiSeries && !isDubbed;
  const filters = useSearchFilters({withAiSeries, dubbedClause: isDubbed ? props.dubbedClause : undefined});
  return (
    <SearchContext filters={filters} optionalFilters={withAiSeries ? WITHDRAWN_LAST : undefined}>
      <Results {...props} />
    </SearchContext>
  );
}

function Results({text, activeCategory, tag, place}: Props) {
  const {t} = useTranslation();
  const {query, refine} = useSearchBox();
  const found = useFoundSeries();
  const {series, isIdle, hasFailed, isPaging} = found;
  const firstResults = useFirstResults(series, activeCategory);
  const searches = useRef(0);

  function search(wanted: string) {
    searches.current += 1;
    if (wanted !== query) refine(wanted);
  }
  const searchText = useEffectEvent(() => {
    const isLongEnough = text.length >= SHORTEST_TEXT || SHORT_WORD.test(text);
    if (!activeCategory && isLongEnough && text !== query) search(text);
  });
  useEffect(() => clock.after(ONE_SECOND_IN_MS, () => searchText()), [text]);

  const searchCategory = useEffectEvent(() =>
    search(activeCategory === DUBBED ? '' : t(activeCategory as TranslationKey)),
  );
  useEffect(() => {
    if (activeCategory) searchCategory();
  }, [activeCategory]);

  const report = useEffectEvent(() => {
    if (firstResults.length === 0) return;
    const count = String(series.length);
    const analytics = AnalyticsModule.getInstance();
    if (series === firstResults)
      analytics.logEvent('question_shown', {place, id: 'Search', option: count, type: 'Trending'});
    analytics.logEvent('question_answered', {
      place,
      number: String(searches.current),
      id: 'Search',
      option: series.length ? count : 'no_results',
      type: activeCategory ? tag?.title : 'text',
      value: text,
    });
  });
  useEffect(() => report(), [series]);

  const failure = hasFailed ? <SearchFailed onTryAgain={found.tryAgain} /> : undefined;
  if (failure && series.length === 0) return failure;
  if (isIdle && series.length === 0) return <NotFound items={firstResults} />;
  const below = failure ?? (isIdle ? undefined : <SearchSpinner />);
  return (
    <FoundSeriesList
      series={series}
      activeCategory={activeCategory}
      topic={`${query} ${activeCategory}`}
      header={isPaging ? undefined : failure}
      footer={isPaging || !failure ? below : undefined}
      onEndReached={found.showMore}
    />
  );
}

/** The first that were found in this list, or since its category was chosen. */
function useFirstResults(series: readonly SeriesRecord[], activeCategory: string) {
  const [held, setHeld] = useState({
    activeCategory,
    before: series,
    first: EMPTY_LIST as readonly SeriesRecord[],
  });
  const isChosenAnew = activeCategory !== '' && activeCategory !== held.activeCategory;
  if (isChosenAnew) setHeld({activeCategory, before: series, first: EMPTY_LIST});
  else if (held.first.length === 0 && series.length > 0 && series !== held.before)
    setHeld({...held, first: series});
  return held.first;
}
