import {type FilmRow, type SeriesRow} from './catalogue';

/** Cut from one film: both people, her and him. */
const cutsOf = ({name}: FilmRow) => ({both: name, her: `${name}_her`, him: `${name}_him`});

/** The clips that a series plays in turn. They show nobody but its leads, first of all those of its own film. */
export function clipsOf({id, cast: [her, him]}: SeriesRow, films: readonly FilmRow[]): string[] {
  const own = films.find(({series}) => series === id);
  if (own) return Object.values(cutsOf(own));
  const both = films.filter(({cast}) => cast[0] === her && cast[1] === him).map(film => cutsOf(film).both);
  const hers = films.filter(({cast}) => cast[0] === her).map(film => cutsOf(film).her);
  const his = films.filter(({cast}) => cast[1] === him).map(film => cutsOf(film).him);
  const inTurn = Array.from({length: Math.max(hers.length, his.length)}, (_, index) =>
    [hers[index], his[index]].filter(clip => clip !== undefined),
  );
  return [...both, ...inTurn.flat()];
}
