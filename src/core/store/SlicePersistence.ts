import {type Shape} from '../documents/Shape';

/** What becomes of a field when the process ends. */
type Fate =
  /** Only this device knows it: it stays. */
  | 'kept'
  /**
   * A copy of what a server holds for this viewer, language and version of the app. They are big: written when the
   * app is left, given up when the device has no room.
   */
  | 'cache'
  /** It begins anew with every launch: flags of the moment, page cursors, handles, secrets. */
  | 'transient';

export type SlicePersistence<State> = {
  fields: Readonly<Record<keyof State, Fate>>;
  /** Of kept fields that hold documents: an earlier version of the app may have read them as they came. */
  documents?: Partial<Shape<State>>;
  /** Trims what is saved, and again what is restored. */
  trim?: (state: State) => State;
};
