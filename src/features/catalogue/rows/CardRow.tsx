import {
  type ComponentType,
  Fragment,
  type ReactElement,
  type Ref,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import {
  type FocusEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
} from 'react-native';

import {isKeyboardFocus} from '#/ui/controls/isKeyboardFocus';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {buildBookTestID} from '#/ui/format/testIds';
import {SideSwipeArea} from '#/ui/lists/SideSwipeArea';
import {getRetainedPosition, useRetainedScrollOffset} from '#/ui/lists/useRetainedScrollOffset';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';

import {type CardSize} from '../cards/cardSizes';
import {type CardSource, type SeriesCard} from '../cards/SeriesCard';
import {type SeriesCardProps} from '../cards/SeriesCardProps';
import {useSeriesCards} from '../cards/useSeriesCards';
import {CardRowSkeleton} from './CardRowSkeleton';
import {RowArrows} from './RowArrows';
import {useCardsInView} from './useCardsInView';

type Props = {
  /** Each row comes back at the card where the viewer left it, whatever draws it. */
  id: string;
  /** None yet: the row keeps their place. */
  series: readonly CardSource[] | undefined;
  renderCard: (card: SeriesCardProps) => ReactElement;
  /** Of every card: rows are never measured. */
  size: CardSize;
  leadingInset?: number;
  /** How far the cards' light reaches up behind what stands above the row. */
  topInset?: number;
  /** For events: the row's untranslated name, and the part of the app that it belongs to. */
  place: string;
  section: string;
  /** Begins the cards' test ids. */
  testIDPrefix?: string;
  hasFailed?: boolean;
  onEndReached?: () => void;
  onCardsInView?: (cards: readonly SeriesCard[]) => void;
  /** In place of the plain one. */
  RowScroll?: ComponentType<ScrollViewProps & {ref?: Ref<ScrollView>}>;
};

/** What stays visible before a card that the keyboard reaches. */
const FOCUS_INSET = 30;

/** Cards side by side. Those beyond the window's edge are drawn as the viewer comes near them. */
export function CardRow({
  id,
  series,
  renderCard,
  size,
  leadingInset = 0,
  topInset = 0,
  place,
  section,
  testIDPrefix,
  hasFailed = false,
  onEndReached,
  onCardsInView,
  RowScroll = ScrollView,
}: Props) {
  const {contentWidthWithoutRail: width, layoutBasis} = useDimensions();
  const {horizontal} = useLayoutScale();
  const scrollView = useRef<ScrollView>(null);
  const [list] = useState(() => ({
    current: {
      scrollToOffset: ({offset, animated}: {offset: number; animated: boolean}) =>
        scrollView.current?.scrollTo({x: offset, animated}),
    },
  }));
  const cards = useSeriesCards(series);
  const pitch = size.width + size.gap;
  const cardsInWindow = Math.ceil((width - leadingInset) / pitch);
  const retained = useRetainedScrollOffset({listRef: list, layoutBasis, persistKey: id});
  const {onScroll, ...scrollProps} = retained.getRetainedOffsetProps({itemPitch: pitch, leadingInset});

  const [drawn, setDrawn] = useState({id, count: 0});
  const drawnCount = Math.max(
    drawn.id === id ? drawn.count : 0,
    Math.ceil(Math.max(0, getRetainedPosition(id))) + cardsInWindow,
  );
  const count = cards?.length ?? 0;
  const watch = useCardsInView(onCardsInView);

  function look(position: number) {
    if (position + 1.5 * cardsInWindow >= count) onEndReached?.();
    watch(cards ?? [], position, size, width);
  }
  const lookAtStart = useEffectEvent(() => look(getRetainedPosition(id)));
  useEffect(() => {
    if (cards) lookAtStart();
  }, [id, cards]);

  if (!cards) return <CardRowSkeleton size={size} leadingInset={leadingInset} isStill={hasFailed} />;

  function handleScroll(event: NativeSyntheticEvent<NativeScrollEvent>) {
    onScroll(event);
    const position = getRetainedPosition(id);
    // A row that stands still needs no more than what is in view, one that moves is a window ahead.
    const wanted = Math.min(count, Math.ceil(position) + 2 * cardsInWindow);
    if (wanted > drawnCount) setDrawn({id, count: wanted});
    look(position);
  }
  const scrollToCard = (index: number) => (event: FocusEvent) => {
    if (!isKeyboardFocus(event)) return;
    const offset = leadingInset + index * pitch - FOCUS_INSET * horizontal;
    list.current.scrollToOffset({offset: Math.max(0, offset), animated: false});
  };
  return (
    <SideSwipeArea style={{height: size.height + topInset, marginTop: -topInset}}>
      <RowScroll
        {...scrollProps}
        ref={scrollView}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{
          width: leadingInset + count * pitch,
          gap: size.gap,
          paddingLeft: leadingInset,
          paddingTop: topInset,
        }}
        onScroll={handleScroll}
      >
        {cards.slice(0, drawnCount).map((item, index) => (
          <Fragment key={item.videoId}>
            {renderCard({
              item,
              index,
              place,
              section,
              testID: testIDPrefix && buildBookTestID(testIDPrefix, index, count),
              onFocus: scrollToCard(index),
            })}
          </Fragment>
        ))}
      </RowScroll>
      <RowArrows />
    </SideSwipeArea>
  );
}
