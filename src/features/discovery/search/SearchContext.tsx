import {type ReactNode, useEffect, useEffectEvent} from 'react';
import {Configure, InstantSearch, useInfiniteHits, useInstantSearch} from 'react-instantsearch-core';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {searchClient} from '#/platform/services';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {getSearchIndexName} from './searchIndex';

type Props = {
  filters: string;
  optionalFilters?: string[];
  /** Each must hold. */
  facetFilters?: string[];
  hitsPerPage?: number;
  children: ReactNode;
};

const KEPT = {preserveSharedStateOnUnmount: true};

/** A search of its own on the index of the app's language. */
export function SearchContext({children, ...parameters}: Props) {
  const language = useAppSelector(selectorLanguage);
  return (
    <InstantSearch
      searchClient={searchClient as never}
      indexName={getSearchIndexName(language)}
      future={KEPT}
    >
      <Configure {...parameters} />
      {children}
    </InstantSearch>
  );
}

/** What has been found so far, and how the search stands. */
export function useFoundSeries() {
  const {items, isLastPage, showMore} = useInfiniteHits<SeriesRecord>();
  const {status, refresh} = useInstantSearch({catchError: true});
  const isOnline = useAppSelector(selectorNetworkAvailable);
  const hasFailed = status === 'error';

  // What failed for want of a network is asked for again when that returns.
  const comeBack = useEffectEvent(() => {
    if (hasFailed) refresh();
  });
  useEffect(() => {
    if (isOnline) comeBack();
  }, [isOnline]);

  return {
    series: items as readonly SeriesRecord[],
    isLastPage,
    isIdle: status === 'idle',
    hasFailed,
    tryAgain: refresh,
    showMore: () => !isLastPage && status === 'idle' && showMore(),
  };
}
