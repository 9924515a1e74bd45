import {demoTable} from './demoTable';

export type DemoLanguage = 'en' | 'de' | 'es';

export type SeriesMark =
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
  texts: {en: [string, string]} & Partial<Record<DemoLanguage, [string, string]>>;
  /** Slugs. */
  tags: string[];
  cast: string[];
  likes?: number;
  episodes: number;
  /** Days from today, hours from now as "-30h", or "stayTuned". */
  released: number | string;
  /** Languages with a dubbed copy. */
  dubbed?: string[];
  marks?: SeriesMark[];
};

export type TagRow = {id: string; slug: string; title: Partial<Record<DemoLanguage, string>>};
export type ActorRow = {id: string; slug: string; firstName?: string; lastName?: string};
export type ClipRow = {name: string; tags: string[]};
export type SectionRow = {
  id: string;
  type: string;
  title: {en: string; de: string};
  pick?: {top?: number; skip?: number; newest?: number; mark?: SeriesMark; tag?: string; ids?: string[]};
};

export type Catalogue = {
  series: SeriesRow[];
  tags: TagRow[];
  actors: ActorRow[];
  clips: ClipRow[];
  sections: SectionRow[];
  blurHashes: Partial<Record<string, string>>;
};

export async function loadCatalogue(): Promise<Catalogue> {
  const [series, tags, actors, clips, sections, blurHashes] = await Promise.all([
    import('./data/series.json'),
    import('./data/tags.json'),
    import('./data/actors.json'),
    import('./data/clips.json'),
    import('./data/home.json'),
    import('./data/blurHashes.json'),
  ]);
  return {
    series: demoTable<SeriesRow>('series', series.default, ['id', 'texts', 'tags', 'cast', 'episodes']),
    tags: demoTable<TagRow>('tags', tags.default, ['id', 'slug', 'title']),
    actors: demoTable<ActorRow>('actors', actors.default, ['id', 'slug']),
    clips: demoTable<ClipRow>('clips', clips.default, ['name', 'tags']),
    sections: demoTable<SectionRow>('home', sections.default, ['id', 'type', 'title']),
    blurHashes: blurHashes.default,
  };
}

export const hasMark = (series: SeriesRow, mark: SeriesMark) => series.marks?.includes(mark) ?? false;

/** What every viewer can see and play today. */
export const isListed = (series: SeriesRow) =>
  !(['movie', 'stage', 'removed', 'hidden', 'prePremiere'] as const).some(mark => hasMark(series, mark)) &&
  (typeof series.released === 'number' ? series.released <= 0 : series.released.startsWith('-'));
