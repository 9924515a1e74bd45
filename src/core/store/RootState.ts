import {type ThunkDispatch, type UnknownAction} from '@reduxjs/toolkit';

/**
 * The state of the one store. Every slice declares its own part of it where its state type stands, so that
 * selectors can read across slices without importing them.
 */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface RootState {}

export type AppDispatch = ThunkDispatch<RootState, undefined, UnknownAction>;
