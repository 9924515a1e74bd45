import {type RootState} from './RootState';

const bonds = {
  user: (state: RootState) => state.User.user?.userId,
  language: (state: RootState) => state.Language.language,
  /** The loaded home document; loading it again makes another one of it. */
  home: (state: RootState) => state.MainScreen.updatedAt,
};

/** What an answer can belong to. */
export type RequestBond = keyof typeof bonds;

/** A request that names its viewer is theirs, whoever is there when it starts. */
const getOwnUser = (argument: unknown) =>
  (argument as {userId?: string} | null | undefined)?.userId || undefined;

/**
 * Remembers what a request is asked for; the result tells whether that still holds. What was unknown then can't
 * have changed: the first requests of an installation run before it has a user.
 */
export function holdBonds(boundTo: readonly RequestBond[], argument: unknown, getState: () => RootState) {
  const read = () => boundTo.map(bond => bonds[bond](getState()) ?? undefined);
  const askedFor = read().map((value, index) =>
    boundTo[index] === 'user' ? (getOwnUser(argument) ?? value) : value,
  );
  return () => read().every((value, index) => askedFor[index] === undefined || value === askedFor[index]);
}
