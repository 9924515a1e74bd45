import {type UnknownAction} from '@reduxjs/toolkit';

import {EContentFlow, EContentFlowSource} from '#/core/records/ContentFlowRecord';
import {replay} from '#/core/store/replay';

import {clearAttributionAiSeries, clearUserReducer} from './accountActions';
import {
  getAppAttributionRequest,
  getFinishedEpisodesEventsRequest,
  getUserRequest,
  setContentFlowRequest,
  setFinishedEpisodesEventsRequest,
  updateUserRequest,
} from './userRequests';
import {setSessionCounter, setUser, userReducer} from './userSlice';

const reduce = (...actions: UnknownAction[]) => replay(userReducer, ...actions);

const A = {userId: 'A'};

test('each source adds to the record of the same account', () => {
  const state = reduce(
    getUserRequest.fulfilled({...A, signInHistory: {web: 1}, hasOptedOutOfSaleOrSharing: true}, A),
    setUser({...A, displayName: 'Ann', email: 'a@b.c'}),
    updateUserRequest.fulfilled({...A, displayName: null, hasOptedOutOfSaleOrSharing: undefined}, A),
    getUserRequest.fulfilled(undefined, A),
  );
  expect(state.user).toEqual({
    ...A,
    displayName: null,
    email: 'a@b.c',
    signInHistory: {web: 1},
    hasOptedOutOfSaleOrSharing: true,
  });
  expect(userReducer(state, setUser({userId: 'B'})).user).toEqual({userId: 'B'});
});

test('leaving an account keeps what belongs to the device', () => {
  const state = reduce(
    setUser(A),
    setSessionCounter(7),
    setFinishedEpisodesEventsRequest.fulfilled(
      {five: true},
      {
        ...A,
        eventName: 'five',
        eventStatus: true,
      },
    ),
  );
  const left = userReducer(state, clearUserReducer());
  expect(left).toMatchObject({user: null, finishedEpisodesEvents: null, sessionCounter: 7});
  expect(left.guestNameIndex).toBe(state.guestNameIndex);
});

test('a milestone sent while the list was read stays sent', () => {
  const sent = setFinishedEpisodesEventsRequest.fulfilled(
    {finished_5_episodes: true},
    {...A, eventName: 'finished_5_episodes', eventStatus: true},
  );
  const read = getFinishedEpisodesEventsRequest.fulfilled({finished_1_episodes: true}, A);
  expect(reduce(sent, read).finishedEpisodesEvents).toEqual({
    finished_1_episodes: true,
    finished_5_episodes: true,
  });
});

test('the newer content flow counts', () => {
  const flow = (updatedAt: number, name: EContentFlow) => ({
    flow: name,
    source: EContentFlowSource.Link,
    updatedAt,
  });
  const chosen = setContentFlowRequest.fulfilled(undefined, flow(2, EContentFlow.AiSeries));
  const stored = (updatedAt: number) =>
    getAppAttributionRequest.fulfilled({contentFlow: flow(updatedAt, EContentFlow.LiveAction)});
  expect(reduce(chosen, stored(1)).contentFlow?.flow).toBe('ai_series');
  expect(reduce(chosen, stored(3)).contentFlow?.flow).toBe('live_action');
  // Another account has its own, however old.
  expect(reduce(chosen, clearAttributionAiSeries(), stored(1)).contentFlow?.flow).toBe('live_action');
});
