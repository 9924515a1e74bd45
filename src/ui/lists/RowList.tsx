import {
  type ComponentType,
  memo,
  type ReactNode,
  type Ref,
  startTransition,
  useCallback,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {useFocusEffect} from '@react-navigation/native';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';

import {type CancelTimer, clock} from '#/platform/clock/clock';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';

import {getRowWindow, letRowsIn, type RowHeights} from './rowWindow';
import {type FeedList} from './useFeedScrollToTop';
import {useHeldRow} from './useHeldRow';

type Props<Row> = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'showsVerticalScrollIndicator' | 'style'
> & {
  ref?: Ref<FeedList>;
  rows: readonly Row[];
  renderRow: (row: Row) => ReactNode;
  header?: ReactNode;
  /** Drawn when the viewer comes near. */
  footer?: ReactNode;
  RowsScroll: ComponentType<ScrollViewProps & {ref?: Ref<ScrollView>}>;
  /** The first rows stand in their places. */
  onDrawn: () => void;
  /** Two screens before it. */
  onEndReached: () => void;
  /** Before the viewer has seen anything, rows may come where they belong. */
  isCovered: boolean;
};

/** Of a screen: how often the list looks which rows are near. */
const STEP = 0.25;
const RESTS_AFTER_MS = 150;

/** Rows of unlike heights, drawn one after the other as the viewer comes near. */
export function RowList<Row extends {id: string}>({
  ref,
  rows,
  renderRow,
  header,
  footer,
  RowsScroll,
  onDrawn,
  onEndReached,
  isCovered,
  ...scrollProps
}: Props<Row>) {
  const {height} = useDimensions();
  const scrollView = useRef<ScrollView>(null);
  const scrollOffset = useRef(0);
  const cancelRest = useRef<CancelTimer>(undefined);
  const [offset, setOffset] = useState(0);
  // Of the rows. Until it is known, the header may fill the screen: a single row is drawn with it.
  const [start, setStart] = useState(height);
  const [heights, setHeights] = useState<RowHeights>(new Map());
  const view = {top: offset - start, height};

  const [isInView, setIsInView] = useState(true);
  useFocusEffect(
    // By hand: a new function at each draw would draw it again, without end.
    useCallback(() => {
      setIsInView(true);
      return () => setIsInView(false);
    }, []),
  );

  const [given, setGiven] = useState(rows);
  const [ordered, setOrdered] = useState(rows);
  if (given !== rows) {
    setGiven(rows);
    const isUnseen = isCovered || (!isInView && offset === 0);
    setOrdered(isUnseen ? rows : letRowsIn(ordered, rows, heights, view));
  }
  const [isResting, setIsResting] = useState(false);
  const {from, to, before, end, after} = getRowWindow(ordered, heights, view, isResting && isInView);

  useImperativeHandle(ref, () => ({
    getAbsoluteLastScrollOffset: () => scrollOffset.current,
    getFirstItemOffset: () => start,
    scrollToOffset: ({offset: y, animated}) => scrollView.current?.scrollTo({y, animated}),
  }));

  const letRowGo = useHeldRow({scrollView, scrollOffset, rows: ordered, heights, start});

  const isDrawn = heights.size > 0;
  const tellDrawn = useEffectEvent(onDrawn);
  useEffect(() => {
    if (isDrawn) tellDrawn();
  }, [isDrawn]);
  const isNearEnd = to === ordered.length && end < view.top + 3 * height;
  const tellEnd = useEffectEvent(onEndReached);
  useEffect(() => {
    if (isNearEnd) tellEnd();
  }, [isNearEnd, offset, ordered]);

  function rest() {
    cancelRest.current?.();
    cancelRest.current = clock.after(RESTS_AFTER_MS, () => startTransition(() => setIsResting(true)));
  }
  const restAtFirst = useEffectEvent(rest);
  useEffect(() => {
    if (!isCovered) restAtFirst();
    return () => cancelRest.current?.();
  }, [isCovered]);

  function follow({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
    const {y} = nativeEvent.contentOffset;
    scrollOffset.current = y;
    rest();
    if (isResting) startTransition(() => setIsResting(false));
    const next = Math.floor(y / (STEP * height)) * STEP * height;
    if (next === offset) return;
    const isDrawnThere = next >= before && next + (1 + STEP) * height <= start + end;
    if (isDrawnThere) startTransition(() => setOffset(next));
    else setOffset(next);
  }
  return (
    <RowsScroll {...scrollProps} ref={scrollView} onScroll={follow} onScrollBeginDrag={letRowGo}>
      {header}
      <View style={styles.rows} onLayout={({nativeEvent: {layout}}) => setStart(layout.y)}>
        <View style={{height: before}} />
        {ordered.slice(from, to).map(row => (
          <Place key={row.id} row={row} renderRow={renderRow} setHeights={setHeights} />
        ))}
        <View style={{height: after}} />
      </View>
      {isNearEnd && footer}
    </RowsScroll>
  );
}

type PlaceProps<Row> = Pick<Props<Row>, 'renderRow'> & {
  row: Row;
  setHeights: (change: (heights: RowHeights) => RowHeights) => void;
};

/** The list is drawn anew with each row that joins it: the others are left alone. */
const Place = memo(function Place<Row extends {id: string}>({row, renderRow, setHeights}: PlaceProps<Row>) {
  function measure({nativeEvent: {layout}}: LayoutChangeEvent) {
    // A hidden page has no size.
    if (layout.width === 0) return;
    startTransition(() =>
      setHeights(heights =>
        heights.get(row.id) === layout.height ? heights : new Map(heights).set(row.id, layout.height),
      ),
    );
  }
  return (
    <View style={styles.rows} onLayout={measure}>
      {renderRow(row)}
    </View>
  );
}) as <Row extends {id: string}>(props: PlaceProps<Row>) => ReactNode;

// The row above may reach into it: it takes no touches itself.
const styles = StyleSheet.create({rows: {pointerEvents: 'box-none'}});
