import {type UnknownAction} from '@reduxjs/toolkit';

import {type SavedSeriesEntry} from '#/core/records/SavedSeriesEntry';
import {replay} from '#/core/store/replay';

import {
  actionSavedSeriesRequest,
  batchDeleteSavedSeriesRequest,
  getSavedSeriesIdsRequest,
  SAVED_PAGE_SIZE,
} from './savedRequests';
import {savedReducer, type SavedState, setSaveTooltipVisible} from './savedSlice';

const reduce = (...actions: UnknownAction[]) => replay(savedReducer, ...actions);

const act = (id: string, isDelete = false) =>
  actionSavedSeriesRequest.fulfilled({id, addedAt: 'now', isDelete}, {userId: 'user', id, isDelete});

function page(from: number, count: number, totalCount?: number) {
  const data: SavedSeriesEntry[] = Array.from({length: count}, (_, index) => ({
    id: `s${from + index}`,
    addedAt: '',
  }));
  return getSavedSeriesIdsRequest.fulfilled(
    {
      data,
      lastVisible: null,
      isLoadMore: totalCount === undefined,
      currentSize: count,
      ...(totalCount === undefined ? {} : {totalCount, totalPages: Math.ceil(totalCount / SAVED_PAGE_SIZE)}),
    },
    {userId: 'user'},
  );
}

const ids = ({savedSeriesIds}: SavedState) => savedSeriesIds.map(({id}) => id);

test('saving twice lists a series once', () => {
  expect(ids(reduce(act('a'), act('b'), act('a')))).toEqual(['a', 'b']);
});

test('a wish shows at once, the last one stands, and one that is refused is taken back', () => {
  const wish = (id: string, isDelete: boolean, requestId: string) =>
    actionSavedSeriesRequest.pending({userId: 'user', id, isDelete}, requestId);
  const answer = (id: string, isDelete: boolean, requestId: string) =>
    actionSavedSeriesRequest.fulfilled(
      {id, addedAt: 'now', isDelete},
      {userId: 'user', id, isDelete},
      requestId,
    );
  const refusal = (id: string, isDelete: boolean, requestId: string) =>
    actionSavedSeriesRequest.rejected('refused', {userId: 'user', id, isDelete}, requestId);

  const wishes = [wish('a', false, '1'), wish('a', true, '2'), wish('b', false, '3')];
  expect(ids(reduce(...wishes))).toEqual(['b']);
  expect(ids(reduce(...wishes, answer('a', false, '1')))).toEqual(['b']);
  expect(ids(reduce(...wishes, answer('a', false, '1'), refusal('a', true, '2')))).toEqual(['a', 'b']);
  expect(ids(reduce(...wishes, refusal('b', false, '3')))).toEqual([]);
});

test('what is saved and removed while a page is on its way stays so', () => {
  const state = reduce(
    getSavedSeriesIdsRequest.pending({userId: 'user'}),
    act('new'),
    act('s1', true),
    page(0, 3, 3),
  );
  expect(ids(state)).toEqual(['new', 's0', 's2']);
  expect(state.currentSize).toBe(state.totalCount);
});

test('the end of the list is still found after saves and removals', () => {
  const held = [
    page(0, 15, 17),
    act('new'),
    act('s3', true),
    batchDeleteSavedSeriesRequest.fulfilled({ids: ['s4']}, {userId: 'user', ids: []}),
  ];
  const before = reduce(...held);
  expect([before.totalCount, before.currentSize]).toEqual([16, 14]);
  const after = reduce(...held, page(15, 2));
  expect(after.currentSize).toBe(after.totalCount);
  expect(ids(after)).toHaveLength(16);
});

test('a series saved again from a page not yet read does not leave the list open for ever', () => {
  // s15 moves to the front on the server, so that the second page comes one short.
  const state = reduce(page(0, 15, 17), act('s15'), page(16, 1));
  expect(state.currentSize).toBe(state.totalCount);
});

test('who follows the invitation to save is not invited again, however long the answer takes', () => {
  const state = reduce(
    setSaveTooltipVisible({visible: true, withOverlay: true}),
    actionSavedSeriesRequest.pending({userId: 'user', id: 'a', isDelete: false}),
  );
  expect(state).toMatchObject({hasSavedAfterTooltip: true, isSaveTooltipVisible: false});
});
