import {type ReactElement, useRef} from 'react';
import {type FocusEvent, View} from 'react-native';
import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list';

import {type CardSize} from '#/features/catalogue/cards/cardSizes';
import {isKeyboardFocus} from '#/ui/controls/isKeyboardFocus';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {useRetainedScrollOffset} from '#/ui/lists/useRetainedScrollOffset';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {CardRowSkeleton} from './CardRowSkeleton';

type Props<Item> = Pick<
  FlashListProps<Item>,
  'onEndReached' | 'onViewableItemsChanged' | 'renderScrollComponent'
> & {
  /** Each row comes back at the card where the viewer left it, whichever list draws it. */
  id: string;
  /** None yet: the row keeps their place. */
  items: readonly Item[] | undefined;
  size: CardSize;
  leadingInset?: number;
  /** How far the cards' light reaches up behind what stands above the row. */
  topInset?: number;
  keyExtractor: (item: Item, index: number) => string;
  renderCard: (item: Item, index: number, onFocus: (event: FocusEvent) => void) => ReactElement;
  hasFailed?: boolean;
};

const VIEWABILITY = {itemVisiblePercentThreshold: 50, minimumViewTime: 300};
/** What stays visible before a card that the keyboard reaches. */
const FOCUS_INSET = 30;

/** The cards of a section side by side. */
export function CardRow<Item>({
  id,
  items,
  size,
  leadingInset = 0,
  topInset = 0,
  renderCard,
  hasFailed = false,
  ...listProps
}: Props<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  const {layoutBasis} = useDimensions();
  const {horizontal} = useLayoutScale();
  const retained = useRetainedScrollOffset({listRef: list, layoutBasis, persistKey: `home ${id}`});
  if (!items) return <CardRowSkeleton size={size} leadingInset={leadingInset} isStill={hasFailed} />;

  const scrollToCard = (index: number) => (event: FocusEvent) => {
    if (!isKeyboardFocus(event)) return;
    const offset = leadingInset + index * (size.width + size.gap) - FOCUS_INSET * horizontal;
    list.current?.scrollToOffset({offset: Math.max(0, offset), animated: false});
  };
  return (
    <SideSwipeArea style={{height: size.height + topInset, marginTop: -topInset}}>
      <FlashList
        {...listProps}
        {...retained.getRetainedOffsetProps({itemPitch: size.width + size.gap, leadingInset})}
        ref={list}
        horizontal
        data={items}
        drawDistance={size.width}
        renderItem={({item, index}) => (
          <View style={{width: size.width + size.gap}}>{renderCard(item, index, scrollToCard(index))}</View>
        )}
        contentContainerStyle={{paddingLeft: leadingInset, paddingTop: topInset}}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={VIEWABILITY}
      />
    </SideSwipeArea>
  );
}
