/** Answers true when it has dealt with the escape. */
export type EscapeListener = () => boolean;

type Registration = {listener: EscapeListener};

/** The device event that the Escape key sends. */
export const ESCAPE_EXIT_EVENT = 'qv:escapeExit';

const blockers = new Set<Registration>();
const handlers = new Set<Registration>();

function register(stack: Set<Registration>, listener: EscapeListener) {
  const registration = {listener};
  stack.add(registration);
  return () => {
    stack.delete(registration);
  };
}

export const registerEscapeHandler = (handler: EscapeListener) => register(handlers, handler);

/** Blockers are asked before every handler. */
export const registerEscapeBlocker = (blocker: EscapeListener) => register(blockers, blocker);

// A listener may remove others while it runs: those are passed over.
const isHandledBy = (stack: Set<Registration>) =>
  [...stack].reverse().some(registration => stack.has(registration) && registration.listener());

/** Asks the newest first, until one has dealt with the escape. */
export const runEscapeHandlers = () => isHandledBy(blockers) || isHandledBy(handlers);
