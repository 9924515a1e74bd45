import {EPqTrigger} from './PqOpening';

const DUE_SESSION = 2;

type Known = {firedTriggers: readonly string[]; sessionCounter: number; hasWatched: boolean};

/** The trigger that depends on nothing but what the viewer has done. Who has seen nothing can't judge it. */
export const resolveDueTrigger = ({firedTriggers, sessionCounter, hasWatched}: Known) =>
  sessionCounter === DUE_SESSION && hasWatched && !firedTriggers.includes(EPqTrigger.AfterFirstSession)
    ? EPqTrigger.AfterFirstSession
    : null;
