import {type FilmRow, type SeriesRow} from './catalogue';

/** What a film shows of a person alone. */
const cutsOf = (films: readonly FilmRow[], person: string) =>
  films.flatMap(({name, cast: [her, him]}) =>
    person === her ? `${name}_her` : person === him ? `${name}_him` : [],
  );

/**
 * The clips that a series plays in turn, from its trailer on. They show nobody but its leads and whom its poster
 * shows, and begin with somebody from the poster.
 */
export function clipsOf({id, cast, poster = []}: SeriesRow, films: readonly FilmRow[]): string[] {
  const [her, him] = cast;
  const own = films.find(({series}) => series === id);
  if (own) return [own.name, `${own.name}_her`, `${own.name}_him`];
  const both = films.filter(film => film.cast[0] === her && film.cast[1] === him).map(({name}) => name);
  const people = new Set([...poster, ...cast.slice(0, 2)]);
  return [...both, ...[...people].flatMap(person => cutsOf(films, person))];
}
