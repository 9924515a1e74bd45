import {useIsFocused} from '@react-navigation/native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {type ComponentProps, useEffect, useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Easing, useSharedValue, withTiming} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {usePersonalCollectionSeries} from '#/features/library/personalCollection/usePersonalCollectionSeries';
import {selectorHasPersonalCollection} from '#/state/profile/userSelectors';
import {Loader} from '#/ui/controls/Loader';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {buildBookTestID, buildSectionPrefix} from '#/ui/format/testIds';
import {useFeedScrollToTop} from '#/ui/lists/useFeedScrollToTop';

import {NothingFound} from '../search/NotFound';
import {useFoundSeries} from '../search/SearchContext';
import {SearchFailed} from '../search/SearchFailed';
import {SearchSpinner} from '../search/SearchSpinner';
import {useContentSide} from '../search/useContentSide';
import {CategoriesSeriesCard} from './CategoriesSeriesCard';
import {CategoriesSeriesSkeleton} from './CategoriesSeriesSkeleton';
import {TAGS_PANEL_DESIGN_HEIGHT, TagsSelectSection} from './TagsSelectSection';

const MOTION = {duration: 200, easing: Easing.linear};
const CLOSED = {rotation: 90, height: 0};
const OPEN = {rotation: 270, height: TAGS_PANEL_DESIGN_HEIGHT};

type Panel = ComponentProps<typeof TagsSelectSection>;
type Props = Omit<
  Panel,
  'tagsOpen' | 'rotation' | 'tagsSectionHeight' | 'room' | 'toggleTags' | 'hasPersonalCollection'
>;

const getKey = ({videoId}: SeriesCard) => videoId;
const READ_FROM_THE_TOP = {disabled: true};

/** The chosen kind's series below the panel that chooses. */
export function FilteredResults({onChoose, onToggleDubbed, onReset, ...panel}: Props) {
  const {choice} = panel;
  const list = useRef<FlashListRef<SeriesCard>>(null);
  const side = useContentSide({isInTab: true});
  const {bottomInset} = useNavigationBarInset();
  const hasPersonalCollection = useAppSelector(selectorHasPersonalCollection);
  const found = useFoundSeries();
  const collection = usePersonalCollectionSeries();
  const isCollection = choice.kind === 'collection';
  const cards = useSeriesCards(isCollection ? collection : found.series);
  const isComplete = isCollection || found.isLastPage;
  const [height, setHeight] = useState(0);
  const tags = useTagsPanel();
  useFeedScrollToTop(list);

  function change(apply: () => void) {
    apply();
    tags.close();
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
          hasPersonalCollection={hasPersonalCollection}
          tagsOpen={tags.isOpen}
          rotation={tags.rotation}
          tagsSectionHeight={tags.height}
          room={height - bottomInset}
          toggleTags={tags.toggle}
          onChoose={wanted => change(() => onChoose(wanted))}
          onToggleDubbed={() => change(onToggleDubbed)}
          onReset={() => change(onReset)}
        />
      </View>
      <FocusBlockView blocked={tags.isOpen} style={styles.fill}>
        <FlashList
          ref={list}
          data={cards}
          keyExtractor={getKey}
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
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{paddingHorizontal: side, paddingBottom: bottomInset + verticalScale(16)}}
        />
        {isLoading && !found.isPaging && <Loader bgColor="transparent" />}
      </FocusBlockView>
      {tags.isOpen && <Pressable style={styles.dimmed} aria-hidden tabIndex={-1} onPress={tags.toggle} />}
    </View>
  );
}

type NothingProps = {isCollection: boolean; found: ReturnType<typeof useFoundSeries>};

function Nothing({isCollection, found}: NothingProps) {
  if (isCollection) return <CategoriesSeriesSkeleton />;
  if (found.hasFailed) return <SearchFailed onTryAgain={found.tryAgain} />;
  return found.isIdle ? <NothingFound /> : <CategoriesSeriesSkeleton />;
}

/** It closes when the sub-tab is left. */
function useTagsPanel() {
  const isFocused = useIsFocused();
  const [isOpen, setIsOpen] = useState(false);
  const rotation = useSharedValue(CLOSED.rotation);
  const height = useSharedValue(CLOSED.height);
  if (isOpen && !isFocused) setIsOpen(false);
  useEffect(() => {
    const frame = isOpen ? OPEN : CLOSED;
    rotation.value = withTiming(frame.rotation, MOTION);
    height.value = withTiming(frame.height, MOTION);
  }, [height, isOpen, rotation]);
  return {
    isOpen,
    rotation,
    height,
    toggle: () => setIsOpen(!isOpen),
    close: () => setIsOpen(false),
  };
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  above: {zIndex: 2},
  dimmed: {...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'rgba(0, 0, 0, 0.55)'},
});
