import {type ReactElement, useEffect, useRef} from 'react';
import {type FocusEvent} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {type CardSource, type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {ListCell} from '#/ui/lists/ListCell';

import {SearchSeriesCard} from './SearchSeriesCard';
import {useContentSide} from './useContentSide';

type Props = {
  series: readonly CardSource[];
  activeCategory: string;
  /** What was searched for: the answer to something else is read from its beginning. */
  topic?: string;
  header?: ReactElement;
  footer?: ReactElement;
  onEndReached?: () => void;
};

const getKey = ({videoId}: SeriesCard) => videoId;
const READ_FROM_THE_TOP = {disabled: true};

/** Found series, one below the other. */
export function FoundSeriesList({series, activeCategory, topic, header, footer, onEndReached}: Props) {
  const list = useRef<FlashListRef<SeriesCard>>(null);
  const {isLargeScreen} = useDimensions();
  const {bottom} = useSafeAreaInsets();
  const side = useContentSide();
  const centre = (index: number) =>
    isLargeScreen
      ? (_: FocusEvent) => void list.current?.scrollToIndex({index, viewPosition: 0.5, animated: false})
      : undefined;
  useEffect(() => list.current?.scrollToOffset({offset: 0, animated: false}), [topic]);
  return (
    <FlashList
      ref={list}
      data={useSeriesCards(series)}
      keyExtractor={getKey}
      CellRendererComponent={ListCell}
      extraData={activeCategory}
      renderItem={({item, index}) => (
        <SearchSeriesCard
          series={item}
          index={index}
          activeCategory={activeCategory}
          onFocus={centre(index)}
        />
      )}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
      maintainVisibleContentPosition={READ_FROM_THE_TOP}
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingHorizontal: side, paddingBottom: bottom + verticalScale(16)}}
    />
  );
}
