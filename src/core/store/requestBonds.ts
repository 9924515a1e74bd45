import {type RootState} from './RootState';

const bonds = {
  user: (state: RootState) => state.User.user?.userId,
  language: (state: RootState) => state.Language.language,
  /** The loaded home document; loading it again makes another one of it. */
  home: (state: RootState) => state.MainScreen.updatedAt,
};

/** What an answer can belong to. */
export type RequestBond = keyof typeof bonds;

/**
 * Remembers what a request is asked for; the result tells whether that still holds. What was unknown then can't
 * have changed: the first requests of an installation run before it has a user.
 */
export function holdBonds(boundTo: readonly RequestBond[], getState: () => RootState) {
  const read = () => boundTo.map(bond => bonds[bond](getState()) ?? undefined);
  const askedFor = read();
  return () => read().every((value, index) => askedFor[index] === undefined || value === askedFor[index]);
}
