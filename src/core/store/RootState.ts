import {type ThunkDispatch, type UnknownAction} from '@reduxjs/toolkit';
import {type PersistState} from 'redux-persist';

/**
 * The state of the one store. Every slice declares its own part of it where its state type stands, so that
 * selectors can read across slices without importing them.
 */
export interface RootState {
  _persist?: PersistState;
}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
