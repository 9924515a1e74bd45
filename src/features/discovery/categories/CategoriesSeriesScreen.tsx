import {useFocusEffect} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {selectorVisibleTags} from '#/features/catalogue/tags/visibleTags';
import {selectorPendingHomeGenre} from '#/state/app/appSelectors';
import {setPendingHomeGenre} from '#/state/app/appSlice';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {selectorHasPersonalCollection} from '#/state/profile/userSelectors';
import {Container} from '#/ui/controls/Container';

import {SearchContext} from '../search/SearchContext';
import {useDubbedSeriesFilter} from '../search/useDubbedSeriesFilter';
import {useSearchFilters} from '../search/useSearchFilters';
import {FilteredResults} from './FilteredResults';
import {findTagByLinkCandidate} from './findTagByLinkCandidate';
import {type Choice} from './TagsSelectSection';

const PAGE_SIZE = 20;

function reportShown() {
  const parameters = {id: 'sub_categories', place: 'sub_categories'};
  AnalyticsModule.getInstance().logEvent('section_shown', parameters);
}

/** Series by their kind: Home's sub-tab for browsing. */
export function CategoriesSeriesScreen({paddingTop}: {paddingTop: number}) {
  const language = useAppSelector(selectorLanguage);
  const {filter: dubbedClause} = useDubbedSeriesFilter();
  const tagTitles = useTagTitles();
  const {choice, isDubbed, isNarrowed, choose, toggleDubbed, reset} = useChoice(tagTitles);
  const filters = useSearchFilters({dubbedClause: isDubbed ? dubbedClause : undefined});
  useFocusEffect(reportShown);
  return (
    <Container paddingTop={paddingTop} backgroundColor="transparent" testID="categories_screen">
      <SearchContext
        key={language}
        filters={filters}
        facetFilters={choice.kind === 'tag' && choice.value ? [`tags:${choice.value}`] : undefined}
        hitsPerPage={PAGE_SIZE}
      >
        <FilteredResults
          tagTitles={tagTitles}
          choice={choice}
          isNarrowed={isNarrowed}
          isDubbedAvailable={dubbedClause !== ''}
          isDubbedChosen={isDubbed}
          onChoose={choose}
          onToggleDubbed={toggleDubbed}
          onReset={reset}
        />
      </SearchContext>
    </Container>
  );
}

const toText = (choice: Choice) => (choice.kind === 'tag' ? `tag ${choice.value}` : choice.kind);

/** As the index of the app's language has them. */
function useTagTitles() {
  const tags = useAppSelector(selectorVisibleTags);
  const language = useAppSelector(selectorLanguage);
  return tags.flatMap(({title}) => title[language] || title.en || []);
}

type Held = {language: string; choice?: Choice; isDubbed: boolean; genre?: string};

/** The viewer's collection or the first kind, until they choose; a link's genre chooses for them. */
function useChoice(tagTitles: readonly string[]) {
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectorVisibleTags);
  const language = useAppSelector(selectorLanguage);
  const genre = useAppSelector(selectorPendingHomeGenre);
  const hasCollection = useAppSelector(selectorHasPersonalCollection);
  const startChoice: Choice = hasCollection ? {kind: 'collection'} : {kind: 'tag', value: tagTitles[0] ?? ''};
  const start: Held = {language, isDubbed: false};
  const [held, setHeld] = useState(start);
  // Tags have other names in another language.
  const current = held.language === language ? held : start;

  const linkTag = genre ? findTagByLinkCandidate(tags, genre) : undefined;
  const linkValue = linkTag && (linkTag.title[language] || linkTag.title.en);
  if (genre && current.genre !== genre) {
    if (linkValue) setHeld({...start, choice: {kind: 'tag', value: linkValue}, genre});
    if (genre === AppConstants.PERSONAL_COLLECTION_GENRE)
      setHeld({...start, choice: {kind: 'collection'}, genre});
  }
  const isGenreTaken = genre !== null && tags.length > 0;
  useEffect(() => {
    if (isGenreTaken) dispatch(setPendingHomeGenre(null));
  }, [dispatch, isGenreTaken]);

  const isLost = current.choice?.kind === 'collection' && !hasCollection;
  const choice = (!isLost && current.choice) || startChoice;
  return {
    choice,
    isDubbed: current.isDubbed,
    isNarrowed: current.isDubbed || toText(choice) !== toText(startChoice),
    // The collection is shown whole, whatever its series' languages.
    choose: (next: Choice) =>
      setHeld({language, choice: next, isDubbed: current.isDubbed && next.kind === 'tag'}),
    toggleDubbed: () =>
      setHeld({
        language,
        choice: choice.kind === 'collection' ? {kind: 'tag', value: ''} : choice,
        isDubbed: !current.isDubbed,
      }),
    reset: () => setHeld(start),
  };
}
