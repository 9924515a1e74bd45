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
import {selectorIncludeStageSeries} from '#/state/qa/cheatsSelectors';
import {Container} from '#/ui/controls/Container';

import {SearchContext} from '../search/SearchContext';
import {buildSearchFilters} from '../search/searchIndex';
import {useDubbedSeriesFilter} from '../search/useDubbedSeriesFilter';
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
  const includesStage = useAppSelector(selectorIncludeStageSeries);
  const {filter: dubbedClause} = useDubbedSeriesFilter();
  const tagTitles = useTagTitles();
  const {choice, setChoice, startChoice} = useChoice(tagTitles);
  const [isDubbedChosen, setIsDubbedChosen] = useState(false);
  useFocusEffect(reportShown);
  return (
    <Container paddingTop={paddingTop} backgroundColor="transparent" testID="categories_screen">
      <SearchContext
        key={language}
        filters={buildSearchFilters({
          includesStage,
          dubbedClause: isDubbedChosen ? dubbedClause : undefined,
        })}
        facetFilters={choice.kind === 'tag' && choice.value ? [`tags:${choice.value}`] : undefined}
        hitsPerPage={PAGE_SIZE}
      >
        <FilteredResults
          tagTitles={tagTitles}
          choice={choice}
          isNarrowed={isDubbedChosen || toText(choice) !== toText(startChoice)}
          isDubbedAvailable={dubbedClause !== ''}
          isDubbedChosen={isDubbedChosen}
          onChoose={setChoice}
          onToggleDubbed={() => setIsDubbedChosen(!isDubbedChosen)}
          onReset={() => {
            setChoice(startChoice);
            setIsDubbedChosen(false);
          }}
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

/** The viewer's collection or the first kind, until they choose; a link's genre chooses for them. */
function useChoice(tagTitles: readonly string[]) {
  const dispatch = useAppDispatch();
  const tags = useAppSelector(selectorVisibleTags);
  const language = useAppSelector(selectorLanguage);
  const genre = useAppSelector(selectorPendingHomeGenre);
  const hasCollection = useAppSelector(selectorHasPersonalCollection);
  const startChoice: Choice = hasCollection ? {kind: 'collection'} : {kind: 'tag', value: tagTitles[0] ?? ''};
  const [chosen, setChosen] = useState<{language: string; choice: Choice; genre?: string}>();

  const setChoice = (choice: Choice) => setChosen({language, choice});
  const linkTag = genre ? findTagByLinkCandidate(tags, genre) : undefined;
  const linkValue = linkTag && (linkTag.title[language] || linkTag.title.en);
  if (genre && linkValue && chosen?.genre !== genre)
    setChosen({language, choice: {kind: 'tag', value: linkValue}, genre});
  if (genre === AppConstants.PERSONAL_COLLECTION_GENRE && chosen?.genre !== genre)
    setChosen({language, choice: {kind: 'collection'}, genre});
  const isGenreTaken = genre !== null && tags.length > 0;
  useEffect(() => {
    if (isGenreTaken) dispatch(setPendingHomeGenre(null));
  }, [dispatch, isGenreTaken]);

  // Tags have other names in another language.
  const isCurrent =
    chosen?.language === language && (chosen.choice.kind === 'tag' || hasCollection) && chosen;
  return {choice: isCurrent ? isCurrent.choice : startChoice, setChoice, startChoice};
}
