import {type ReactElement, useRef} from 'react';
import {ActivityIndicator, type FocusEvent, StyleSheet, View} from 'react-native';
import {FlashList, type FlashListRef} from '@shopify/flash-list';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type CardSource, type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {SearchSeriesCard} from './SearchSeriesCard';
import {useContentSide} from './useContentSide';

type Props = {
  series: readonly CardSource[];
  activeCategory: string;
  header?: ReactElement;
  isLoading?: boolean;
  onEndReached?: () => void;
};

const getKey = ({videoId}: SeriesCard) => videoId;

/** Found series, one below the other. */
export function FoundSeriesList({series, activeCategory, header, isLoading = false, onEndReached}: Props) {
  const list = useRef<FlashListRef<SeriesCard>>(null);
  const {isLargeScreen} = useDimensions();
  const {bottom} = useSafeAreaInsets();
  const side = useContentSide();
  const centre = (index: number) =>
    isLargeScreen
      ? (_: FocusEvent) => void list.current?.scrollToIndex({index, viewPosition: 0.5, animated: false})
      : undefined;
  return (
    <FlashList
      ref={list}
      data={useSeriesCards(series)}
      keyExtractor={getKey}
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
      ListFooterComponent={
        isLoading ? (
          <View style={styles.loader}>
            <ActivityIndicator size="large" color={theme.textOnColor} />
          </View>
        ) : undefined
      }
      onEndReached={onEndReached}
      onEndReachedThreshold={1}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingHorizontal: side, paddingBottom: bottom + verticalScale(16)}}
    />
  );
}

const styles = StyleSheet.create({loader: {paddingVertical: 24}});
