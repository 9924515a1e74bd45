import {type ReactElement, useEffect, useRef} from 'react';
import {ActivityIndicator, View} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';

import {type LikesPagedSeries} from '#/core/records/LikesPagedSeries';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {useNavigationBarInset} from '#/ui/dimensions/useNavigationBarInset';
import {buildBookTestID, buildSectionPrefix} from '#/ui/format/testIds';
import {useRetainedScrollIndex} from '#/ui/lists/useRetainedScrollIndex';
import {useStableGridChunks} from '#/ui/lists/useStableGridChunks';
import {useStyles} from '#/ui/styles/useStyles';

import {SubTabPlaceholder} from '../frame/SubTabPlaceholder';
import {useFeedScrollToTop} from '../frame/useFeedScrollToTop';
import {ExclusivesSeriesBlock} from './ExclusivesSeriesBlock';
import {ExclusivesSeriesSkeleton} from './ExclusivesSeriesSkeleton';

const COLUMNS = {compact: 3, medium: 4, expanded: 5, large: 7};
const TEST_ID_PREFIX = buildSectionPrefix(1);

type Props = {
  list: LikesPagedSeries | null;
  isLoading: boolean;
  /** Tells events where a series was opened. */
  place: string;
  header?: ReactElement;
  onEndReached: () => void;
};

/** A paged list as a grid of posters. Turning the device leaves the viewer at the same series. */
export function ExclusivesSeriesGrid({list, isLoading, place, header, onEndReached}: Props) {
  const ref = useRef<FlashListRef<SeriesRecord[]>>(null);
  const {layoutBasis, height} = useDimensions();
  const {bottomInset} = useNavigationBarInset();
  const contentStyle = useStyles(createContentStyle, bottomInset);
  const {numColumns, chunkSize, chunks, chunkStyle, cellStyle, ...grid} = useStableGridChunks(
    list?.data,
    COLUMNS,
  );
  const {getRetainedScrollProps} = useRetainedScrollIndex({listRef: ref, layoutBasis});
  const isEmpty = chunks.length === 0;
  useFeedScrollToTop(ref);
  useEffect(() => {
    if (isEmpty) ref.current?.scrollToOffset({offset: 0, animated: false});
  }, [isEmpty]);

  const scrollTo = (index: number) =>
    void ref.current?.scrollToIndex({...grid.getScrollToItemParams(index), animated: false});
  return (
    <FlashList
      ref={ref}
      data={chunks}
      keyExtractor={(_, index) => `exclusives-chunk-${index}`}
      renderItem={({item: chunk, index: chunkIndex}) => (
        <View style={chunkStyle} onLayout={grid.getChunkLayoutHandler(chunkIndex)}>
          {chunk.map((series, indexInChunk) => {
            const index = chunkIndex * chunkSize + indexInChunk;
            return (
              <View key={series.videoId} style={cellStyle}>
                <ExclusivesSeriesBlock
                  series={series}
                  index={index}
                  place={place}
                  testID={buildBookTestID(TEST_ID_PREFIX, index, list?.totalCount ?? 0)}
                  onFocus={() => scrollTo(index)}
                />
              </View>
            );
          })}
        </View>
      )}
      {...getRetainedScrollProps(list?.data.length, {itemsPerChunkedRow: chunkSize})}
      ListHeaderComponent={header}
      ListFooterComponent={
        isEmpty ? (
          <SubTabPlaceholder>
            <ExclusivesSeriesSkeleton numColumns={numColumns} />
          </SubTabPlaceholder>
        ) : isLoading ? (
          <ActivityIndicator size="large" color={theme.textOnColor} />
        ) : undefined
      }
      onLayout={grid.onListLayout}
      onEndReached={onEndReached}
      onEndReachedThreshold={4}
      drawDistance={height}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
    />
  );
}

const createContentStyle = (bottomInset: number) => ({
  paddingHorizontal: horizontalScale(16),
  paddingBottom: bottomInset + verticalScale(32),
});
