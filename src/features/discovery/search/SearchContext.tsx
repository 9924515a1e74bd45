import {
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useState,
} from 'react';
import {InstantSearch, useConfigure, useInfiniteHits, useInstantSearch} from 'react-instantsearch-core';
import {shallowEqual} from 'react-redux';

import {readList} from '#/core/documents/Shape';
import {seriesCopyShape, type SeriesRecord} from '#/core/records/SeriesRecord';
import {useAppSelector} from '#/core/store/hooks';
import {getSearchIndexName} from '#/features/catalogue/search/searchIndex';
import {searchClient} from '#/platform/services';
import {selectorNetworkAvailable} from '#/state/app/appSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';

import {createPatientClient} from './createPatientClient';

type Parameters = {
  filters: string;
  optionalFilters?: string[];
  /** Each must hold. */
  facetFilters?: string[];
  hitsPerPage?: number;
};
type Props = Parameters & {children: ReactNode};

const KEPT = {preserveSharedStateOnUnmount: true};

const FailureContext = createContext({hasFailed: false, tryAgain: () => {}});

/** A search of its own on the index of the app's language. */
export function SearchContext({children, ...parameters}: Props) {
  const language = useAppSelector(selectorLanguage);
  const [hasFailed, setHasFailed] = useState(false);
  const [{client, tryAgain}] = useState(() => createPatientClient(searchClient, setHasFailed));
  return (
    <InstantSearch searchClient={client as never} indexName={getSearchIndexName(language)} future={KEPT}>
      <Configuration {...parameters} />
      <FailureContext value={{hasFailed, tryAgain}}>{children}</FailureContext>
    </InstantSearch>
  );
}

/** The search keeps its page when its parameters change: another choice would begin in the middle. */
function Configuration(parameters: Parameters) {
  const {indexUiState, setIndexUiState} = useInstantSearch();
  useConfigure(parameters);
  const startOver = useEffectEvent(() => {
    if (indexUiState.page) setIndexUiState(state => ({...state, page: undefined}));
  });
  const changes = JSON.stringify(parameters);
  useLayoutEffect(() => startOver(), [changes]);
  return null;
}

/** A search lists what it holds anew whenever its status changes. Who follows the list waits for an answer. */
function useAnswered(items: readonly SeriesRecord[]) {
  const [held, setHeld] = useState(() => toAnswer(items));
  if (shallowEqual(held.items, items)) return held.series;
  const answer = toAnswer(items);
  setHeld(answer);
  return answer.series;
}

const toAnswer = (items: readonly SeriesRecord[]) => ({items, series: readList(items, seriesCopyShape)});

/** What has been found so far, and how the search stands. */
export function useFoundSeries() {
  const {items, isLastPage, showMore} = useInfiniteHits<SeriesRecord>();
  const series = useAnswered(items);
  const {status, indexUiState, results} = useInstantSearch();
  const {hasFailed, tryAgain} = useContext(FailureContext);
  const isOnline = useAppSelector(selectorNetworkAvailable);

  // What failed for want of a network is asked for again when that returns.
  const comeBack = useEffectEvent(() => {
    if (hasFailed) tryAgain();
  });
  useEffect(() => {
    if (isOnline) comeBack();
  }, [isOnline]);

  return {
    series,
    isLastPage,
    // Before the first answer there is an empty one that nobody gave.
    isIdle: status === 'idle' && !results.__isArtificial,
    hasFailed,
    /** The last request was for more of the same. */
    isPaging: (indexUiState.page ?? 1) > 1,
    tryAgain,
    showMore: () => !isLastPage && status === 'idle' && showMore(),
  };
}
