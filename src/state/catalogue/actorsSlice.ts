import {createSlice} from '@reduxjs/toolkit';

import {type ActorRecord} from '#/core/records/ActorRecord';
import {type SlicePersistence} from '#/core/store/SlicePersistence';

import {getActorsBySlugsRequest} from './actorsRequests';

type ActorsState = {actors: ActorRecord[]; error: boolean};

declare module '#/core/store/RootState' {
  interface RootState {
    Actors: ActorsState;
  }
}

const initialState: ActorsState = {actors: [], error: false};

export const actorsPersistence: SlicePersistence<ActorsState> = {
  fields: {
    actors: 'cache',
    error: 'transient',
  },
};

export const {name: actorsName, reducer: actorsReducer} = createSlice({
  name: 'Actors',
  initialState,
  reducers: {},
  extraReducers: builder =>
    builder
      .addCase(getActorsBySlugsRequest.pending, state => {
        state.error = false;
      })
      .addCase(getActorsBySlugsRequest.fulfilled, (state, {payload}) => {
        const held = new Set(state.actors.map(({actorId}) => actorId));
        state.actors.push(...payload.filter(({actorId}) => !held.has(actorId)));
      })
      .addCase(getActorsBySlugsRequest.rejected, state => {
        state.error = true;
      }),
});
