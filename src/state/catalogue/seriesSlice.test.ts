import {type UnknownAction} from '@reduxjs/toolkit';

import {EPostPlayBranch} from '#/core/records/PostPlayAnswers';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {replay} from '#/core/store/replay';
import {clearAttributionAiSeries} from '#/state/profile/accountActions';

import {getSeriesByIdRequest, getSeriesByIdsListRequest} from './seriesRequests';
import {seriesReducer, setEpisodesData, setPostPlayAnswers} from './seriesSlice';

const reduce = (...actions: UnknownAction[]) => replay(seriesReducer, ...actions);

const names = (count: number) => Array.from({length: count}, (_, index) => `s${index}`);
const series = (id: string) => ({id, videoId: id}) as SeriesRecord;
const store = (ids: string[]) => getSeriesByIdsListRequest.fulfilled(ids.map(series), {seriesIds: ids});
const readAgain = (id: string) => getSeriesByIdRequest.fulfilled(series(id), {seriesId: id});

test('the cache lets the series go that was met longest ago', () => {
  const state = reduce(store(names(500)), readAgain('s0'), readAgain('new'));
  expect(state.seriesByIdOrder).toHaveLength(500);
  expect(state.seriesByIdOrder.slice(-2)).toEqual(['s0', 'new']);
  expect(Object.keys(state.seriesById)).toHaveLength(500);
  expect(state.seriesById.s1).toBeUndefined();
});

test('after a login the catalogue and an open player stay, what the other viewer answered goes', () => {
  const answers = {branch: EPostPlayBranch.Love, tagSlugs: []};
  const state = reduce(
    store(['a']),
    setPostPlayAnswers({seriesId: 'a', answers}),
    setEpisodesData({list: [], array: [0, 1]}),
    clearAttributionAiSeries(),
  );
  expect(state.episodes).toEqual([0, 1]);
  expect(state.seriesById.a).toBeDefined();
  expect(state.postPlayAnswersBySeriesId).toEqual({});
});

test.each([
  ['names', (index: number) => `s${index}`],
  ['numbers', (index: number) => String(1000 - index)],
])('answers are kept for the 500 series answered last, whose ids are %s', (_, getId) => {
  const answer = (seriesId: string) =>
    setPostPlayAnswers({seriesId, answers: {branch: EPostPlayBranch.Love, tagSlugs: []}});
  const first = Array.from({length: 500}, (__, index) => answer(getId(index)));
  const held = reduce(...first, answer(getId(0)), answer(getId(500))).postPlayAnswersBySeriesId;
  expect(Object.keys(held)).toHaveLength(500);
  expect(held[getId(0)]).toBeDefined();
  expect(held[getId(1)]).toBeUndefined();
});
