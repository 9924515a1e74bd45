import {useFocusEffect} from '@react-navigation/native';
import {useEffect, useState} from 'react';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {AppConstants} from '#/core/constants/AppConstants';
import {type ELanguage} from '#/core/constants/enumerations/ELanguage';
import {type TagRecord} from '#/core/records/TagRecord';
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
  const {choice, isDubbed, isNarrowed, openings, choose, toggleDubbed, reset} = useChoice(tagTitles);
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
          // A link finds the list at its top, and no open panel.
          key={openings}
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

type Held = {
  language: string;
  /** The viewer's or a link's. */
  choice?: Choice;
  isDubbed: boolean;
};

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

  const [taken, setTaken] = useState<{genre: string | null; openings: number}>({genre: null, openings: 0});
  const asked = tags.length > 0 ? genre : null;
  if (asked !== taken.genre) {
    const linkChoice = asked && findLinkChoice(tags, asked, language);
    setTaken({genre: asked, openings: taken.openings + (linkChoice ? 1 : 0)});
    if (linkChoice) setHeld({...start, choice: linkChoice});
  }
  useEffect(() => {
    if (asked !== null) dispatch(setPendingHomeGenre(null));
  }, [dispatch, asked]);

  const isLost = current.choice?.kind === 'collection' && !hasCollection;
  const choice = (!isLost && current.choice) || startChoice;
  return {
    choice,
    isDubbed: current.isDubbed,
    isNarrowed: current.isDubbed || toText(choice) !== toText(startChoice),
    /** Counts the links that have chosen. */
    openings: taken.openings,
    // The collection is shown whole, whatever its series' languages.
    choose: (next: Choice) =>
      setHeld({language, choice: next, isDubbed: current.isDubbed && next.kind === 'tag'}),
    // Beside a kind that was chosen; else it stands for itself.
    toggleDubbed: () => {
      const kind = current.choice?.kind === 'tag' && current.choice.value ? current.choice : undefined;
      if (current.isDubbed) setHeld({...start, choice: kind});
      else setHeld({language, choice: kind ?? {kind: 'tag', value: ''}, isDubbed: true});
    },
    reset: () => setHeld(start),
  };
}

function findLinkChoice(tags: readonly TagRecord[], genre: string, language: ELanguage): Choice | undefined {
  if (genre === AppConstants.PERSONAL_COLLECTION_GENRE) return {kind: 'collection'};
  const title = findTagByLinkCandidate(tags, genre)?.title;
  const value = title && (title[language] || title.en);
  return value ? {kind: 'tag', value} : undefined;
}
