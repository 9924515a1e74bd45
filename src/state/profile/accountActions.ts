import {createAction, isAnyOf} from '@reduxjs/toolkit';

/** The account is left: by sign-out, deletion or a reset. */
export const clearUserReducer = createAction('User/clearUserReducer');

/** Another account was signed in. */
export const clearAttributionAiSeries = createAction('User/clearAttributionAiSeries');

/** The account has got what a guest had gathered: its lists are to be read again. */
export const belongingsArrived = createAction('User/belongingsArrived');

/** Slices that hold something of a viewer give it up. */
export const isViewerGone = isAnyOf(clearUserReducer, clearAttributionAiSeries);
