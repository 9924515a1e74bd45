import {type Draft, type PayloadAction} from '@reduxjs/toolkit';

/** For actions that replace one field: `setVolume: set('volume')`. */
export const fieldSetters =
  <State>() =>
  <Field extends keyof State>(field: Field) =>
  (state: Draft<State>, {payload}: PayloadAction<State[Field]>) => {
    (state as State)[field] = payload;
  };
