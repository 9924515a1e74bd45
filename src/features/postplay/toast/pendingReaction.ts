let open: {seriesId: string; goOn?: () => void} | undefined;

/** The player's question for a reaction. The end of the series waits until it is settled. */
export const pendingReaction = {
  isOpen: (seriesId: string) => open?.seriesId === seriesId,
  open(seriesId: string) {
    open = {seriesId};
  },
  whenSettled(goOn: () => void) {
    if (open) open.goOn = goOn;
  },
  settle() {
    const goOn = open?.goOn;
    open = undefined;
    goOn?.();
  },
  /** The viewer has left: nothing goes on. */
  drop() {
    open = undefined;
  },
};
