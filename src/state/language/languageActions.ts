import {createAction} from '@reduxjs/toolkit';

/** The viewer reads in another language from now on. Slices that hold texts of the catalogue give them up. */
export const languageChanged = createAction('Language/changed');
