import {useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {type SearchTag} from '#/analytics/remoteConfig/configRecords';
import {getSearchTags} from '#/analytics/remoteConfig/remoteConfigGetters';
import {SearchIcon} from '#/assets/icons/SearchIcon';
import {verticalScale} from '#/core/scaling/scaling';
import {type ModalParams} from '#/navigation/RouteParams';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {softKeyboard} from '#/platform/keyboard/softKeyboard';
import {Container} from '#/ui/controls/Container';
import {useStyles} from '#/ui/styles/useStyles';
import {TextInputField} from '#/ui/text/TextInputField';

import {CategoryBullets, CategoryBulletsSkeleton} from './CategoryBullets';
import {DUBBED, SearchAlgoliaList} from './SearchAlgoliaList';
import {SearchHeader} from './SearchHeader';
import {SearchTrendingList} from './SearchTrendingList';
import {useContentSide} from './useContentSide';
import {useDubbedSeriesFilter} from './useDubbedSeriesFilter';
import {useFieldAfterOpening} from './useFieldAfterOpening';

const TRENDING = 'trendingTag';

/** The dubbed series stand beside what trends, where there are any. */
function addDubbedTag(tags: readonly SearchTag[]) {
  const place = tags.findIndex(({key}) => key === TRENDING) + 1;
  return [...tags.slice(0, place), {key: DUBBED, title: 'Dubbed'}, ...tags.slice(place)];
}

type Props = {route: {params: ModalParams['SEARCH']}};

/** Finds a series by a few letters or by its kind. */
export function SearchScreen({route: {params}}: Props) {
  const place = params?.place || 'Home';
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  const field = useFieldAfterOpening();
  const [text, setText] = useState('');
  const [isEdited, setIsEdited] = useState(false);
  const [activeCategory, setActiveCategory] = useState(TRENDING);
  const {filter: dubbedClause, isResolved} = useDubbedSeriesFilter();
  const tags = dubbedClause ? addDubbedTag(getSearchTags()) : getSearchTags();

  function edit(next: string) {
    setIsEdited(true);
    setText(next);
    setActiveCategory(next ? '' : TRENDING);
  }
  function choose(key: string) {
    softKeyboard.dismiss();
    hapticFeedbackLight();
    setActiveCategory(key);
    setText('');
  }
  function showTrendingAgain() {
    if (activeCategory) setActiveCategory(TRENDING);
  }
  return (
    <Container paddingTop={0} testID="search_screen">
      <SearchHeader />
      <View style={[styles.field, {paddingHorizontal: useContentSide()}]}>
        <TextInputField
          ref={field}
          value={text}
          testID="search_field"
          placeholder={(!isEdited && params?.seriesNameInputHint) || t('searchPlaceholder')}
          iconBeforeInput={() => <SearchIcon width={18} color="#A6A6A6" />}
          keepFocusOnKeyboardSubmit
          showClearIcon
          returnKeyType="search"
          autoCorrect={false}
          sizes={FIELD}
          addStyles={styles.input}
          onChangeText={edit}
          onClear={() => edit('')}
          onInputFocus={showTrendingAgain}
        />
      </View>
      {isResolved ? (
        <CategoryBullets keys={tags.map(({key}) => key)} activeKey={activeCategory} onChoose={choose} />
      ) : (
        <CategoryBulletsSkeleton />
      )}
      <View style={styles.results}>
        {activeCategory === TRENDING && !text ? (
          <SearchTrendingList place={place} activeCategory={activeCategory} />
        ) : (
          <SearchAlgoliaList
            text={text}
            activeCategory={activeCategory}
            tag={tags.find(({key}) => key === activeCategory)}
            dubbedClause={dubbedClause}
            place={place}
          />
        )}
      </View>
    </Container>
  );
}

const FIELD = {width: '100%', height: 40} as const;

const createStyles = () =>
  StyleSheet.create({
    field: {marginBottom: verticalScale(12)},
    input: {maxWidth: '100%'},
    results: {flex: 1, marginTop: verticalScale(8)},
  });
