import {createSignal} from '#/platform/signal';

/** Lower goes first. */
export enum LoadingRank {
  InView,
  Next,
  Previous,
}

const waiting = new Map<object, LoadingRank>();
const changed = createSignal();

/** Players load one after the other, so that the one in view never shares the line with its neighbours. */
export const loadingOrder = {
  isTurnOf: (rank: LoadingRank) => [...waiting.values()].every(other => other >= rank),
  /** Until `settle`, who comes later waits. */
  wait(owner: object, rank: LoadingRank) {
    if (waiting.get(owner) === rank) return;
    waiting.set(owner, rank);
    changed.emit();
  },
  settle(owner: object) {
    if (waiting.delete(owner)) changed.emit();
  },
  subscribe: (listener: () => void) => changed.subscribe(listener),
};
