import {type RootState} from './RootState';

const bonds = {
  user: (state: RootState) => state.User.user?.userId,
  language: (state: RootState) => state.Language.language,
  /** The loaded home document; loading it again makes another one of it. */
  home: (state: RootState) => `${state.MainScreen.mainScreenId} ${state.MainScreen.updatedAt}`,
  feed: (state: RootState) => state.Explore.batchId,
};

/** What an answer can belong to. */
export type RequestBond = keyof typeof bonds;

/** Remembers what a request is asked for; the result tells whether that still holds. */
export function holdBonds(boundTo: readonly RequestBond[], getState: () => RootState) {
  const read = () => boundTo.map(bond => bonds[bond](getState()));
  const askedFor = read();
  return () => read().every((value, index) => value === askedFor[index]);
}
