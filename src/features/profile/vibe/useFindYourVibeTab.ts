import {useState} from 'react';

import {useAppSelector} from '#/core/store/hooks';
import {usePageRequest} from '#/features/catalogue/loading/usePageRequest';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  selectorFindYourVibeTabLoading,
  selectorFindYourVibeTabSeries,
} from '#/state/profile/profileSelectors';

import {getSeriesByTags} from './getSeriesByTags';
import {type VibeTab} from './vibeTabs';

/** The series of a mood, read when the viewer first looks at it. */
export function useFindYourVibeTab({id, tagIds}: VibeTab, isActive: boolean) {
  const series = useAppSelector(state => selectorFindYourVibeTabSeries(state, id));
  const language = useAppSelector(selectorLanguage);
  /** The language in which nothing was found. */
  const [emptyIn, setEmptyIn] = useState<string>();
  // Who comes back to a mood asks again.
  if (!isActive && emptyIn) setEmptyIn(undefined);

  usePageRequest(
    state => {
      const isDue =
        isActive &&
        emptyIn !== selectorLanguage(state) &&
        selectorFindYourVibeTabSeries(state, id).length === 0 &&
        !selectorFindYourVibeTabLoading(state, id);
      return isDue ? `vibe ${id} ${selectorLanguage(state)}` : null;
    },
    () => async dispatch => {
      const end = await dispatch(getSeriesByTags({tabId: id, tagIds: [...tagIds]}));
      if (getSeriesByTags.fulfilled.match(end) && end.payload.series.length === 0) setEmptyIn(language);
    },
  );
  return {series, isEmpty: emptyIn === language};
}
