import {EPqTrigger} from './PqOpening';

const DUE_SESSION = 2;

type Known = {firedTriggers: readonly string[]; sessionCounter: number};

/** The trigger that depends on nothing but the viewer's sessions. */
export const resolveDueTrigger = ({firedTriggers, sessionCounter}: Known) =>
  sessionCounter === DUE_SESSION && !firedTriggers.includes(EPqTrigger.AfterFirstSession)
    ? EPqTrigger.AfterFirstSession
    : null;
