import {
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {ActivityIndicator, StyleSheet, View, type ViewStyle} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {type SharedValue, useSharedValue} from 'react-native-reanimated';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {theme} from '#/core/theme/theme';
import {selectorHasEnteredLargeScreen} from '#/state/app/appSelectors';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {type ScreenSize} from '#/ui/dimensions/DimensionsInfo';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {buildBookTestID} from '#/ui/format/testIds';
import {createTrackedScrollView} from '#/ui/lists/createTrackedScrollView';
import {ListCell} from '#/ui/lists/ListCell';
import {useFeedScrollToTop} from '#/ui/lists/useFeedScrollToTop';
import {useFocusRoom} from '#/ui/lists/useFocusRoom';
import {useRetainedScrollIndex} from '#/ui/lists/useRetainedScrollIndex';
import {useStableGridChunks} from '#/ui/lists/useStableGridChunks';
import {useStyles} from '#/ui/styles/useStyles';

import {type CardSource, type SeriesCard} from '../cards/SeriesCard';
import {type SeriesCardProps} from '../cards/SeriesCardProps';
import {useSeriesCards} from '../cards/useSeriesCards';
import {ListPlaceholder} from './ListPlaceholder';

type Props = {
  /** Brings the list back to its top. */
  ref?: Ref<() => void>;
  /** Undefined until the first of them have been read. */
  series: readonly CardSource[] | undefined;
  /** By the width that the window leaves to the grid. */
  columns: Readonly<Record<ScreenSize, number>>;
  /** Fills its cell's width. */
  renderCard: (card: SeriesCardProps) => ReactElement;
  /** For events: the list's name, and the part of the app that it belongs to. */
  place: string;
  section: string;
  /** Begins the cards' test ids. */
  testIDPrefix: string;
  /** Of the whole list, when it is known before all pages are read. */
  totalCount?: number;
  header?: ReactElement;
  /** Takes the place after the last series. */
  lastCell?: ReactElement;
  /** Below the last line. */
  footer?: ReactElement;
  /** What lies over the list's top, and follows its scrolling. */
  topInset?: number;
  scrollY?: SharedValue<number>;
  /** The shape of one card: cells show it until there are series. */
  placeholder: ReactElement;
  /** What a list without any series says. */
  empty?: ReactElement;
  isLoadingMore?: boolean;
  onEndReached?: () => void;
};

type Cell = SeriesCard | typeof LAST_CELL;

const LAST_CELL = 'last';
const PLACEHOLDER_LINES = 4;
const ADDED_AT_THE_END = {disabled: true};
/** Of the cards that leave upwards. A browser knows only the style, Android only `fadingEdgeLength`. */
const FADE = 16;
const FADING_EDGE = {maskImage: `linear-gradient(transparent, #000 ${FADE}px)`} as ViewStyle;

/** Series in lines of cards. Turning the device, or the next page, leaves the viewer at the same series. */
export function SeriesGrid({
  ref,
  series,
  columns,
  renderCard,
  place,
  section,
  testIDPrefix,
  totalCount,
  header,
  lastCell,
  footer,
  topInset = 0,
  scrollY,
  placeholder,
  empty,
  isLoadingMore = false,
  onEndReached,
}: Props) {
  const list = useRef<FlashListRef<Cell[]>>(null);
  const ownScrollY = useSharedValue(0);
  const [ScrollView] = useState(() => createTrackedScrollView(scrollY ?? ownScrollY));
  const {layoutBasis, height} = useDimensions();
  const styles = useStyles(createStyles, useNavigationBarInset().bottomInset, height, topInset);
  const cards = useSeriesCards(series);
  const cells: readonly Cell[] | undefined = cards && lastCell ? [...cards, LAST_CELL] : cards;
  const grid = useStableGridChunks(cells, columns, useAppSelector(selectorHasEnteredLargeScreen));
  const {numColumns, chunkSize, chunks} = grid;
  const {getRetainedScrollProps} = useRetainedScrollIndex({listRef: list, layoutBasis});
  const {style: focusRoom} = useFocusRoom();
  const isEmpty = !cards?.length;
  useFeedScrollToTop(list);
  useImperativeHandle(ref, () => () => list.current?.scrollToOffset({offset: 0, animated: true}), []);
  useEffect(() => {
    if (isEmpty) list.current?.scrollToOffset({offset: 0, animated: false});
  }, [isEmpty]);

  // A page may hold nothing that is to be shown. Then the next one is due, though nobody scrolls.
  const fetchMore = useEffectEvent(() => onEndReached?.());
  useEffect(() => {
    if (series?.length === 0) fetchMore();
  }, [series]);

  function scrollTo(index: number) {
    const {index: chunkIndex, viewOffset = 0} = grid.getScrollToItemParams(index);
    const chunk = list.current?.getLayout(chunkIndex);
    if (!chunk) return;
    // By its own `scrollToIndex` the list would leave the last lines below the tab bar.
    const offset = list.current!.getFirstItemOffset() + chunk.y - viewOffset;
    list.current!.scrollToOffset({offset, animated: false});
  }
  return (
    <FlashList
      ref={list}
      data={chunks}
      keyExtractor={(_, index) => String(index)}
      CellRendererComponent={ListCell}
      renderItem={({item: chunk, index: chunkIndex}) => (
        <View style={grid.chunkStyle} onLayout={grid.getChunkLayoutHandler(chunkIndex)}>
          {chunk.map((item, indexInChunk) => {
            const index = chunkIndex * chunkSize + indexInChunk;
            if (item === LAST_CELL)
              return (
                <View key="last" style={[grid.cellStyle, styles.cell]}>
                  {lastCell}
                </View>
              );
            const testID = buildBookTestID(testIDPrefix, index, totalCount ?? series?.length ?? 0);
            return (
              <View key={item.videoId} style={[grid.cellStyle, styles.cell]}>
                {renderCard({item, index, place, section, testID, onFocus: () => scrollTo(index)})}
              </View>
            );
          })}
        </View>
      )}
      {...getRetainedScrollProps(cells?.length, {itemsPerChunkedRow: chunkSize})}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListFooterComponent={
        isEmpty ? (
          (series && empty) || (
            <ListPlaceholder>
              <View style={[grid.chunkStyle, styles.placeholder]}>
                {Array.from({length: PLACEHOLDER_LINES * numColumns}, (_, index) => (
                  <View key={index} style={[grid.cellStyle, styles.cell]}>
                    {placeholder}
                  </View>
                ))}
              </View>
            </ListPlaceholder>
          )
        ) : isLoadingMore ? (
          <ActivityIndicator size="large" color={theme.textOnColor} />
        ) : (
          footer
        )
      }
      // A header that grows late must not push its title out of view.
      maintainVisibleContentPosition={ADDED_AT_THE_END}
      onLayout={grid.onListLayout}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
      drawDistance={height}
      overrideProps={{style: [focusRoom, FADING_EDGE]}}
      fadingEdgeLength={FADE}
      renderScrollComponent={ScrollView}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const createStyles = (bottomInset: number, windowHeight: number, topInset: number) =>
  StyleSheet.create({
    content: {
      paddingTop: topInset,
      paddingHorizontal: horizontalScale(12),
      paddingBottom: bottomInset + verticalScale(24),
    },
    cell: {paddingHorizontal: horizontalScale(4)},
    placeholder: {maxHeight: windowHeight, overflow: 'hidden'},
    // It has the whole width.
    header: {marginHorizontal: -horizontalScale(12)},
  });
