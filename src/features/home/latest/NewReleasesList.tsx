/*
 * Draws series as large cards in one to four columns, depending on the screen size, below a header
 * that scrolls with them. The caller owns the data and loads more through onEndReached. A change
 * of the column count mounts a new list, and the retained scroll props are told of that by the
 * same number. Each card is a component of its own that opens the player.
 */
import {type ReactElement, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {PremiereCard} from '#/features/catalogue/cards/PremiereCard';
import {useNavigateToPlayer} from '#/navigation/useNavigateToPlayer';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {buildBookTestID, buildSectionPrefix} from '#/ui/format/testIds';
import {useRetainedScrollIndex} from '#/ui/lists/useRetainedScrollIndex';
import {useStyles} from '#/ui/styles/useStyles';

import {useFeedScrollToTop} from '../frame/useFeedScrollToTop';
import {useFocusRoom} from '../frame/useFocusRoom';

/**
 * Columns for each size class of the content area. The number is also the list's key, so going
 * from compact to medium builds the list anew.
 */
const COLUMNS = {compact: 1, medium: 2, expanded: 3, large: 4};
const TEST_ID_PREFIX = buildSectionPrefix(2);

type Props = {
  series: readonly SeriesRecord[];
  /**
   * Scrolls away with the cards and is drawn even while there are no series.
   */
  header: ReactElement;
  /** Drawn while there are no series. */
  placeholder: ReactElement;
  place: string;
  /**
   * Called when the end is within two screen lengths, so the next page can arrive before the
   * reader does.
   */
  onEndReached: () => void;
};

/**
 * Switches off FlashList's holding of the visible items when content above them grows. As a
 * constant it is the same object on each render.
 */
const HEADER_PUSHES_DOWN = {disabled: true};

/** A large card for each series, newest first. */
export function NewReleasesList({series, header, placeholder, place, onEndReached}: Props) {
  const list = useRef<FlashListRef<SeriesRecord>>(null);
  const {contentScreenSize, layoutBasis, height} = useDimensions();
  const styles = useStyles(createStyles, useNavigationBarInset().bottomInset);
  const numColumns = COLUMNS[contentScreenSize];
  // Needs the same list ref that FlashList gets below, and so does the scroll to top.
  const {getRetainedScrollProps} = useRetainedScrollIndex({listRef: list, layoutBasis});
  const focusRoom = useFocusRoom();
  useFeedScrollToTop(list);
  // The placeholder takes the footer's place, so the header stays above it, and it goes as soon as
  // one series is there. Cards are drawn up to one window height beyond the visible part.
  return (
    <FlashList
      key={numColumns}
      ref={list}
      data={series}
      numColumns={numColumns}
      keyExtractor={({videoId}) => videoId}
      renderItem={({item, index}) => (
        <NewRelease
          series={item}
          index={index}
          place={place}
          testID={buildBookTestID(TEST_ID_PREFIX, index, series.length)}
        />
      )}
      {...getRetainedScrollProps(series.length, {remountKey: numColumns, columnsPerRow: numColumns})}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListFooterComponent={series.length > 0 ? undefined : placeholder}
      // The coming-soon row joins the header late and must not push the title out of view.
      maintainVisibleContentPosition={HEADER_PUSHES_DOWN}
      onEndReached={onEndReached}
      onEndReachedThreshold={2}
      drawDistance={height}
      overrideProps={focusRoom}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

type ReleaseProps = {series: SeriesRecord; index: number; place: string; testID: string};

/**
 * A component and not a plain render function, since each card needs its own navigation hook with
 * its series and index.
 */
function NewRelease({series, index, place, testID}: ReleaseProps) {
  const {navigateToPlayer} = useNavigateToPlayer({item: series, place, index});
  return <PremiereCard series={series} testID={testID} onPress={navigateToPlayer} />;
}

/**
 * The header's margin of -8 takes back the list's side padding of 8, so the header is as wide as
 * the list while the cards stay inset. The bottom padding keeps the last card clear of the
 * navigation bar.
 */
const createStyles = (bottomInset: number) =>
  StyleSheet.create({
    content: {
      paddingBottom: bottomInset + verticalScale(24),
      paddingHorizontal: horizontalScale(8),
    },
    // Its row of series runs from edge to edge.
    header: {marginHorizontal: horizontalScale(-8)},
  });
