import {createAction} from '@reduxjs/toolkit';

/** The account is left: by sign-out, deletion or a reset. Slices that hold something of it answer too. */
export const clearUserReducer = createAction('User/clearUserReducer');

/** Another account was signed in. */
export const clearAttributionAiSeries = createAction('User/clearAttributionAiSeries');
