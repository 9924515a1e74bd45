import {createAction} from '@reduxjs/toolkit';

/** The player is left, whichever way. What was meant for one visit must not meet the next series. */
export const playerClosed = createAction('Player/closed');
