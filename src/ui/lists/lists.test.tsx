import {act, renderHook} from '@testing-library/react-native';
import {type ReactNode} from 'react';

import {clockControls} from '#/platform/clock/clock';
import {DimensionsContext} from '#/ui/dimensions/DimensionsContext';
import {getDimensionsInfo} from '#/ui/dimensions/DimensionsInfo';
import {setNativeScrollAnchoringPending} from '#/ui/dimensions/rotation';

import {useRetainedScrollIndex} from './useRetainedScrollIndex';
import {useStableGridChunks} from './useStableGridChunks';

const layoutOf = (height: number) => ({nativeEvent: {layout: {x: 0, y: 0, width: 1, height}}}) as never;

test('a grid has the same chunks in both orientations and finds the line of an item', () => {
  const wrapper = ({children}: {children: ReactNode}) => (
    <DimensionsContext value={getDimensionsInfo(800, 1280)}>{children}</DimensionsContext>
  );
  const items = Array.from({length: 27}, (_, index) => index);
  const columns = {compact: 3, medium: 4, expanded: 5, large: 7};
  const {result} = renderHook(() => useStableGridChunks(items, columns), {wrapper});
  const grid = result.current;
  expect(grid).toMatchObject({numColumns: 4, chunkSize: 20, cellStyle: {width: '25%'}});
  expect(grid.chunks.map(chunk => chunk.length)).toEqual([20, 7]);
  expect(grid.getScrollToItemParams(25)).toEqual({index: 1, viewPosition: 0.5});
  grid.onListLayout(layoutOf(1000));
  grid.getChunkLayoutHandler(1)(layoutOf(400));
  expect(grid.getScrollToItemParams(25)).toEqual({index: 1, viewPosition: 0, viewOffset: 200});
});

describe('a list after a change of layout', () => {
  function renderList() {
    const scrollToIndex = jest.fn();
    const listRef = {current: {scrollToOffset: jest.fn(), scrollToIndex}};
    const view = renderHook(
      ({layoutBasis}: {layoutBasis: string}) => useRetainedScrollIndex({listRef, layoutBasis}),
      {
        initialProps: {layoutBasis: 'upright'},
      },
    );
    const props = view.result.current.getRetainedScrollProps(50, {columnsPerRow: 2});
    props.onViewableItemsChanged({viewableItems: [{index: 9, isViewable: true}]});
    return {scrollToIndex, props, turn: () => view.rerender({layoutBasis: 'turned'})};
  }

  test('comes back to its item until the viewer scrolls', async () => {
    const {scrollToIndex, props, turn} = renderList();
    turn();
    await act(() => clockControls.advance(300));
    expect(scrollToIndex).toHaveBeenCalledTimes(3);
    expect(scrollToIndex).toHaveBeenLastCalledWith({index: 4, animated: false});
    props.onScrollBeginDrag();
    await act(() => clockControls.advance(6000));
    expect(scrollToIndex).toHaveBeenCalledTimes(3);
  });

  test('stays where the native layer has put it', async () => {
    const {scrollToIndex, turn} = renderList();
    setNativeScrollAnchoringPending(true);
    turn();
    await act(() => clockControls.advance(6000));
    expect(scrollToIndex).not.toHaveBeenCalled();
    setNativeScrollAnchoringPending(false);
  });
});
