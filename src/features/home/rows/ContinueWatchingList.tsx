import {StyleSheet, View} from 'react-native';
import {createSelector} from '@reduxjs/toolkit';

import {EListType} from '#/core/constants/enumerations/EListType';
import {useAppSelector} from '#/core/store/hooks';
import {type RootState} from '#/core/store/RootState';
import {RefreshWatchedItem} from '#/features/catalogue/cards/RefreshWatchedItem';
import {SeriesBlockWatched} from '#/features/catalogue/cards/SeriesBlockWatched';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {useContinueWatchingIds} from '#/features/library/history/useContinueWatchingIds';
import {useWatchHistoryPages} from '#/features/library/history/useWatchHistoryPages';
import {buildBookTestID} from '#/ui/format/testIds';

import {CardRow} from './CardRow';
import {type HomeRowProps} from './HomeRow';
import {SectionHeader} from './SectionHeader';
import {useRowLook} from './useRowLook';

/** A series whose record is still on its way joins the row when it is there. */
const selectWatched = createSelector(
  (state: RootState) => state.Series.seriesById,
  (_: RootState, ids: readonly string[]) => ids,
  (seriesById, ids) => ids.flatMap(id => seriesById[id] ?? []),
);

const getKey = ({videoId}: SeriesCard) => videoId;

/** What the viewer has begun, the latest first. */
export function ContinueWatchingList({row: {section, testIdSectionPrefix}, isRefresh}: HomeRowProps) {
  const ids = useContinueWatchingIds();
  const fetchNextPage = useWatchHistoryPages();
  const series = useSeriesCards(useAppSelector(state => selectWatched(state, ids)));
  // The name alone stands below these covers.
  const {size, ...insets} = useRowLook(EListType.LIST, isRefresh);
  const Card = isRefresh ? RefreshWatchedItem : SeriesBlockWatched;
  if (ids.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeader title={section.title} isRefresh={isRefresh} />
      <CardRow
        id={section.sectionDataId}
        items={series.length > 0 ? series : undefined}
        size={size}
        leadingInset={insets.leadingInset}
        keyExtractor={getKey}
        onEndReached={fetchNextPage}
        renderCard={(item, index, onFocus) => (
          <Card
            item={item}
            place={section.originalTitle}
            section="Home"
            index={index}
            type={EListType.LIST}
            coverWidth={size.width}
            testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, index, series.length)}
            onFocus={onFocus}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({section: {paddingBottom: 8}});
