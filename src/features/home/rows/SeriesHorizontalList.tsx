import {StyleSheet, View} from 'react-native';
import {type FlashListProps} from '@shopify/flash-list';

import {EListType} from '#/core/constants/enumerations/EListType';
import {type CardSource, type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {LAST_RANK} from '#/features/catalogue/cards/topChartArt';
import {useSeriesCards} from '#/features/catalogue/cards/useSeriesCards';
import {buildBookTestID} from '#/ui/format/testIds';

import {CardRow} from './CardRow';
import {SectionHeader} from './SectionHeader';
import {useRowLook} from './useRowLook';

type Props = Pick<FlashListProps<SeriesCard>, 'onEndReached' | 'onViewableItemsChanged'> & {
  sectionDataId: string;
  /** Untranslated: events tell by it where a series was opened. */
  originalTitle: string;
  title: string;
  type: EListType;
  /** None yet: the row keeps their place. */
  items: readonly CardSource[] | undefined;
  hasFailed?: boolean;
  testIdSectionPrefix?: string;
  isRefresh: boolean;
};

const isTopChart = (type: EListType) =>
  type === EListType.TOP_CHART_LIST || type === EListType.TOP_CHART_LIST_2ROWS;

const getKey = ({videoId}: SeriesCard) => videoId;

/** A title over a row of cards. */
export function SeriesHorizontalList({
  sectionDataId,
  originalTitle,
  title,
  type,
  items,
  testIdSectionPrefix,
  isRefresh,
  ...rowProps
}: Props) {
  const {Card, size, ...insets} = useRowLook(type, isRefresh);
  // A chart has as many places as there are numbers drawn for them.
  const cards = useSeriesCards(isTopChart(type) ? items?.slice(0, LAST_RANK) : items);
  if (cards?.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeader title={title} isRefresh={isRefresh} />
      <CardRow
        {...rowProps}
        {...insets}
        id={sectionDataId}
        items={cards}
        size={size}
        keyExtractor={getKey}
        renderCard={(item, index, onFocus) => (
          <Card
            item={item}
            place={originalTitle}
            index={index}
            section="Home"
            type={type}
            coverWidth={size.width}
            testID={testIdSectionPrefix && buildBookTestID(testIdSectionPrefix, index, cards?.length ?? 0)}
            onFocus={onFocus}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({section: {paddingBottom: 8}});
