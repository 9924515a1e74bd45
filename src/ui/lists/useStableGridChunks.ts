import {useRef, useState} from 'react';
import {type DimensionValue, type LayoutChangeEvent, type ViewStyle} from 'react-native';

import {chunksOf} from '#/core/lists/chunksOf';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {getContentScreenSize, type ScreenSize} from '#/ui/dimensions/DimensionsInfo';

const chunkStyle: ViewStyle = {flexDirection: 'row', flexWrap: 'wrap'};

/**
 * Cuts a grid's items into chunks that fill whole lines in both orientations. Each chunk is one item of
 * the list, so a rotation leaves the list's indices as they are. Where nothing turns, a chunk is a single line.
 */
export function useStableGridChunks<Item>(
  items: readonly Item[] | undefined,
  columnsBySize: Readonly<Record<ScreenSize, number>>,
  canTurn = true,
) {
  const {contentScreenSize, width, height} = useDimensions();
  const numColumns = columnsBySize[contentScreenSize];
  const turnedColumns = canTurn ? columnsBySize[getContentScreenSize(height, width)] : numColumns;
  const chunkSize = (numColumns * turnedColumns) / greatestCommonDivisor(numColumns, turnedColumns);
  const chunks = chunksOf(items ?? [], chunkSize);

  // Read only when someone scrolls: a new height is no reason to draw.
  const listHeight = useRef(0);
  const [chunkHeights] = useState(() => new Map<number, number>());

  /** Where a list scrolls to bring an item's line to its middle. */
  function getScrollToItemParams(itemIndex: number) {
    const index = Math.floor(itemIndex / chunkSize);
    const lines = Math.ceil((chunks[index]?.length ?? 0) / numColumns);
    const chunkHeight = chunkHeights.get(index);
    if (!chunkHeight || !lines || !listHeight.current) return {index, viewPosition: 0.5};
    const lineHeight = chunkHeight / lines;
    const line = Math.floor((itemIndex % chunkSize) / numColumns);
    return {index, viewPosition: 0, viewOffset: (listHeight.current - lineHeight) / 2 - line * lineHeight};
  }

  return {
    numColumns,
    chunkSize,
    chunks,
    chunkStyle,
    cellStyle: getCellStyle(numColumns),
    onListLayout: ({nativeEvent}: LayoutChangeEvent) => void (listHeight.current = nativeEvent.layout.height),
    getChunkLayoutHandler:
      (index: number) =>
      ({nativeEvent}: LayoutChangeEvent) =>
        void chunkHeights.set(index, nativeEvent.layout.height),
    getScrollToItemParams,
  };
}

const greatestCommonDivisor = (a: number, b: number): number =>
  b === 0 ? a : greatestCommonDivisor(b, a % b);

function getCellStyle(columns: number): ViewStyle {
  // Rounded down: a line must never be too wide by a fraction.
  const width: DimensionValue = `${Math.floor((100 / columns) * 1000) / 1000}%`;
  return {flexGrow: 0, flexShrink: 0, minWidth: 0, width};
}
