import {useIsFocused} from '@react-navigation/native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {type ComponentProps, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {usePersonalCollectionSeries} from '#/features/library/personalCollection/usePersonalCollectionSeries';
import {WayBack} from '#/platform/back/WayBack';
import {Loader} from '#/ui/controls/Loader';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {buildBookTestID, buildSectionPrefix} from '#/ui/format/testIds';
import {ListCell} from '#/ui/lists/ListCell';
import {useFeedScrollToTop} from '#/ui/lists/useFeedScrollToTop';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';

import {NothingFound} from '../search/NotFound';
import {useFoundSeries} from '../search/SearchContext';
import {SearchFailed} from '../search/SearchFailed';
import {SearchSpinner} from '../search/SearchSpinner';
import {useContentSide} from '../search/useContentSide';
import {CategoriesSeriesCard} from './CategoriesSeriesCard';
import {CategoriesSeriesSkeleton} from './CategoriesSeriesSkeleton';
import {TagsSelectSection} from './TagsSelectSection';

type Props = Omit<ComponentProps<typeof TagsSelectSection>, 'tagsOpen' | 'room' | 'toggleTags'>;

const getKey = ({videoId}: SeriesCard) => videoId;
const READ_FROM_THE_TOP = {disabled: true};

/** The chosen kind's series below the panel that chooses. */
export function FilteredResults({onChoose, onToggleDubbed, onReset, ...panel}: Props) {
  const {choice} = panel;
  const list = useRef<FlashListRef<SeriesCard>>(null);
  const side = useContentSide({isInTab: true});
  const {bottomInset} = useNavigationBarInset();
  const focusRoom = useFocusRoom();
  const found = useFoundSeries();
  const collection = usePersonalCollectionSeries();
  const isCollection = choice.kind === 'collection';
  const cards = useSeriesCards(isCollection ? collection : found.series);
  const isComplete = isCollection || found.isLastPage;
  const [height, setHeight] = useState(0);
  const [areTagsOpen, setAreTagsOpen] = useState(false);
  // They close when the sub-tab is left.
  if (!useIsFocused() && areTagsOpen) setAreTagsOpen(false);
  const toggleTags = () => setAreTagsOpen(!areTagsOpen);
  useFeedScrollToTop(list);

  function change(apply: () => void) {
    apply();
    setAreTagsOpen(false);
    list.current?.scrollToOffset({offset: 0, animated: false});
  }
  const isHeld = !isCollection && cards.length > 0;
  const isLoading = isHeld && !found.isIdle && !found.hasFailed;
  const failure = isHeld && found.hasFailed ? <SearchFailed onTryAgain={found.tryAgain} /> : undefined;
  const below = failure ?? (isLoading ? <SearchSpinner /> : undefined);
  return (
    <View style={styles.fill} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
      <View style={[styles.above, {paddingHorizontal: side}]}>
        <TagsSelectSection
          {...panel}
          tagsOpen={areTagsOpen}
          room={height - bottomInset}
          toggleTags={toggleTags}
          onChoose={wanted => change(() => onChoose(wanted))}
          onToggleDubbed={() => change(onToggleDubbed)}
          onReset={() => change(onReset)}
        />
      </View>
      <FocusBlockView blocked={areTagsOpen} style={styles.fill}>
        <FlashList
          ref={list}
          data={cards}
          keyExtractor={getKey}
          CellRendererComponent={ListCell}
          renderItem={({item, index}) => (
            <CategoriesSeriesCard
              item={item}
              index={index}
              fromAttributionLink={isCollection}
              testID={buildBookTestID(buildSectionPrefix(1), index, isComplete ? cards.length : 0)}
            />
          )}
          ListEmptyComponent={<Nothing isCollection={isCollection} found={found} />}
          ListHeaderComponent={found.isPaging ? undefined : failure}
          ListFooterComponent={found.isPaging ? below : undefined}
          maintainVisibleContentPosition={READ_FROM_THE_TOP}
          onEndReached={isCollection ? undefined : found.showMore}
          onEndReachedThreshold={1}
          overrideProps={focusRoom}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{paddingHorizontal: side, paddingBottom: bottomInset + verticalScale(16)}}
        />
        {isLoading && !found.isPaging && <Loader bgColor="transparent" />}
      </FocusBlockView>
      {areTagsOpen && (
        <>
          <WayBack onBack={toggleTags} />
          <Pressable style={styles.dimmed} aria-hidden tabIndex={-1} onPress={toggleTags} />
        </>
      )}
    </View>
  );
}

type NothingProps = {isCollection: boolean; found: ReturnType<typeof useFoundSeries>};

function Nothing({isCollection, found}: NothingProps) {
  if (isCollection) return <CategoriesSeriesSkeleton />;
  if (found.hasFailed) return <SearchFailed onTryAgain={found.tryAgain} />;
  return found.isIdle ? <NothingFound /> : <CategoriesSeriesSkeleton />;
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  above: {zIndex: 2},
  dimmed: {...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'rgba(0, 0, 0, 0.55)'},
});
