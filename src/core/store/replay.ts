import {type Reducer, type UnknownAction} from '@reduxjs/toolkit';

/** The state that a slice is in after the actions; without any, its initial one. */
export const replay = <State>(reducer: Reducer<State>, ...actions: UnknownAction[]) =>
  actions.reduce(reducer, reducer(undefined, {type: 'initial'}));
