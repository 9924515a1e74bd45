import actors from './data/actors.json';
import blurHashes from './data/blurHashes.json';
import films from './data/films.json';
import sections from './data/home.json';
import series from './data/series.json';
import tags from './data/tags.json';
import {demoTable} from './demoTable';

type SeriesMark =
  | 'exclusive'
  | 'gold'
  | 'prePremiere'
  | 'movie'
  | 'ai'
  | 'creator'
  | 'new'
  | 'stage'
  | 'removed'
  | 'hidden'
  | 'ageRestricted'
  | 'noAiRecommendations'
  | 'noLogo'
  | 'noBlurHash'
  | 'animatedCover'
  | 'lostCover'
  | 'notLocalised';

export type SeriesRow = {
  id: string;
  /** Name and description. */
  texts: {en: [string, string]} & Partial<Record<string, [string, string]>>;
  /** Slugs. */
  tags: string[];
  cast: string[];
  /** Slugs of those on the poster, where that isn't the first of the cast with or without the second. */
  poster?: string[];
  likes?: number;
  episodes: number;
  /** Days from the first start, hours as "-30h", or "stayTuned". */
  released: number | string;
  /** Languages with a dubbed copy. */
  dubbed?: string[];
  marks?: SeriesMark[];
};

type TagRow = {id: string; slug: string; title: Partial<Record<string, string>>};
type ActorRow = {id: string; slug: string; firstName?: string; lastName?: string};
export type ChartPeriod = 'weekly' | 'monthly' | 'yearly';
/** A film plays in one series, with its leads in the poster's clothes. */
export type FilmRow = {name: string; series: string; cast: [her: string, him: string]};
export type SectionRow = {
  id: string;
  type: string;
  title: {en: string} & Partial<Record<string, string>>;
  pick?: {
    top?: number;
    skip?: number;
    newest?: number;
    mark?: SeriesMark;
    tag?: string;
    ids?: string[];
    chart?: ChartPeriod;
  };
};

export type Catalogue = {
  series: SeriesRow[];
  tags: TagRow[];
  actors: ActorRow[];
  films: FilmRow[];
  sections: SectionRow[];
  blurHashes: Partial<Record<string, string>>;
};

export const readCatalogue = (): Catalogue => ({
  series: demoTable<SeriesRow>('series', series, ['id', 'texts', 'tags', 'cast', 'episodes']),
  tags: demoTable<TagRow>('tags', tags, ['id', 'slug', 'title']),
  actors: demoTable<ActorRow>('actors', actors, ['id', 'slug']),
  films: demoTable<FilmRow>('films', films, ['name', 'series', 'cast']),
  sections: demoTable<SectionRow>('home', sections, ['id', 'type', 'title']),
  blurHashes,
});

export const hasMark = (series: SeriesRow, mark: SeriesMark) => series.marks?.includes(mark) ?? false;

const isOut = ({released}: SeriesRow) =>
  typeof released === 'number' ? released <= 0 : released.startsWith('-');

type Passed = {days: number; hours: number};

function releaseAfter(released: SeriesRow['released'], {days, hours}: Passed) {
  if (typeof released === 'number') return released - days;
  return released.endsWith('h') ? `${parseFloat(released) - hours}h` : released;
}

/** As the series stand when days and hours have passed. What has come out isn't before its premiere any more. */
export const afterTime = (series: readonly SeriesRow[], passed: Passed) =>
  series.map(row => {
    const later = {...row, released: releaseAfter(row.released, passed)};
    return isOut(later) ? {...later, marks: row.marks?.filter(mark => mark !== 'prePremiere')} : later;
  });

/** What every viewer can see and play today. */
export const isListed = (series: SeriesRow) =>
  !(['movie', 'stage', 'removed', 'hidden', 'prePremiere'] as const).some(mark => hasMark(series, mark)) &&
  isOut(series);
