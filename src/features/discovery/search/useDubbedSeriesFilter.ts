/*
 * Tells a search whether it may keep to series dubbed into the app's language, by asking the index
 * for a count of them. An answer in local storage is used at once and renewed in the background,
 * for a later read. Without one the hook probes the index and stays unresolved until the answer or
 * the end of `PATIENCE`. `inFlight` and `refreshed` belong to the module, so what one screen has
 * asked counts for the others too.
 */
import {useEffect, useEffectEvent, useState} from 'react';

import {type ELanguage} from '#/core/constants/enumerations/ELanguage';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {LocalStorage} from '#/core/storage/LocalStorage';
import {useAppSelector} from '#/core/store/hooks';
import {getDubbedClause, getSearchIndexName} from '#/features/catalogue/search/searchIndex';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {searchClient} from '#/platform/services';
import {selectorLanguage} from '#/state/language/languageSelectors';

const PATIENCE = 2500;

const getCacheKey = (language: ELanguage) => `dubbedSeriesAvailable_${language}` as const;

const inFlight = new Map<ELanguage, Promise<boolean>>();
/** Their cached answer has been renewed in this run. */
const refreshed = new Set<ELanguage>();

/** Whether the index has any series for the filter. Never fails. */
async function probeAvailability(language: ELanguage, filters: string) {
  try {
    // Only the count matters: with no hits per page `nbHits` still gives the total.
    const params = {filters, hitsPerPage: 0, analytics: false};
    const {results} = await searchClient.search([{indexName: getSearchIndexName(language), params}]);
    const isAvailable = Boolean(results[0]?.nbHits);
    LocalStorage.saveToStorage(getCacheKey(language), isAvailable);
    return isAvailable;
  } catch (error) {
    // A failure counts as no series but isn't stored, so it can't replace an earlier good answer.
    crashReporter.recordError(error, ErrorIds.searchFetchDubbedSeriesAvailabilityFailed);
    return false;
  }
}

/**
 * Callers that come while a probe for their language runs get the same promise. It is dropped once
 * settled, so a later call asks the index again.
 */
function probeOnce(language: ELanguage) {
  const running = inFlight.get(language);
  if (running) return running;
  const probe = probeAvailability(language, getDubbedClause(language));
  inFlight.set(language, probe);
  void probe.finally(() => inFlight.delete(language));
  return probe;
}

type Answer = {language: ELanguage; isAvailable: boolean; isResolved: boolean};

/**
 * A language without a clause has nothing to wait for: it is resolved and unavailable even with an
 * empty cache.
 */
function readAnswer(language: ELanguage): Answer {
  const key = getCacheKey(language);
  const isCached = LocalStorage.contains(key);
  return {
    language,
    isAvailable: isCached && LocalStorage.getBoolean(key),
    isResolved: isCached || getDubbedClause(language) === '',
  };
}

/** The filter for series that are dubbed into the app's language, empty where there are none. */
export function useDubbedSeriesFilter() {
  const language = useAppSelector(selectorLanguage);
  const [held, setAnswer] = useState(() => readAnswer(language));
  const answer = held.language === language ? held : readAnswer(language);
  // Setting state while rendering lets React start over before it shows anything, so the answer
  // for the former language is never seen.
  if (answer !== held) setAnswer(answer);

  // The cache may have been filled since: then this screen still waits for its answer.
  const isAnswered = useEffectEvent(() => answer.isResolved);
  useEffect(() => {
    if (getDubbedClause(language) === '') return undefined;
    if (isAnswered()) {
      if (!refreshed.has(language)) void probeOnce(language);
      refreshed.add(language);
      return undefined;
    }
    let isCurrent = true;
    const settle = (isAvailable: boolean) => setAnswer({language, isAvailable, isResolved: true});
    // Running out of time doesn't end the probe. If it finds series after 3000 ms, the filter is
    // empty from 2500 on and then set.
    const cancelTimer = clock.after(PATIENCE, () => settle(false));
    void probeOnce(language).then(isAvailable => {
      cancelTimer();
      // After an unmount or a change of language the result is only in storage; settling here
      // would bring back the former language.
      if (!isCurrent) return;
      refreshed.add(language);
      settle(isAvailable);
    });
    return () => {
      isCurrent = false;
      cancelTimer();
    };
  }, [language]);

  return {filter: answer.isAvailable ? getDubbedClause(language) : '', isResolved: answer.isResolved};
}
