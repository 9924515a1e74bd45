import {addTo} from '../signal';

/** Answers true when it has dealt with the escape. */
export type EscapeListener = () => boolean;

/** The device event that the Escape key sends. */
export const ESCAPE_EXIT_EVENT = 'qv:escapeExit';

const blockers = new Set<EscapeListener>();
const handlers = new Set<EscapeListener>();

// Wrapped, each counts by itself: the React compiler makes one function of all blockers.
const register = (stack: Set<EscapeListener>, listener: EscapeListener) => addTo(stack, () => listener());

export const registerEscapeHandler = (handler: EscapeListener) => register(handlers, handler);

/** Blockers are asked before every handler. */
export const registerEscapeBlocker = (blocker: EscapeListener) => register(blockers, blocker);

// A listener may remove others while it runs: those are passed over.
const isHandledBy = (stack: Set<EscapeListener>) =>
  [...stack].reverse().some(listener => stack.has(listener) && listener());

/** Asks the newest first, until one has dealt with the escape. */
export const runEscapeHandlers = () => isHandledBy(blockers) || isHandledBy(handlers);
