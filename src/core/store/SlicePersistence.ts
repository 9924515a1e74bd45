/** What of a slice outlives the process. */
export type SlicePersistence<State> = (
  | {
      /** Fields that begin anew with every launch: flags of the moment, page cursors, handles, secrets. */
      transient: readonly (keyof State)[];
    }
  | {
      /** For slices that mostly describe the running app: the few fields that stay. */
      kept: readonly (keyof State)[];
    }
) & {
  /**
   * Copies of what a server holds for this viewer and language. They are big: written when the app is left, given
   * up when the device has no room.
   */
  caches?: 'all' | readonly (keyof State)[];
  /** Trims what is saved, and again what is restored. */
  trim?: (state: State) => State;
};
