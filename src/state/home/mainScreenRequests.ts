import {type AiMainScreenResult} from '#/core/records/AiMainScreenResult';
import {type LikesCursor} from '#/core/records/LikesPagedSeries';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TopChartByPeriod, type TopChartEntry} from '#/core/records/TopChart';
import {defineRequest} from '#/core/store/defineRequest';

type MainScreenResult = {
  mainScreenCacheKey: string;
  mainScreenId: string;
  lang: string;
  viewerLanguage: string;
  sectionsTotalCount: number;
  sectionsData: SectionData[];
  /** First cards of sections that the former document didn't have. */
  newSections: SectionItemsPage[];
};

/** The argument is the document's id. */
export const getMainScreenRequest = defineRequest<string, MainScreenResult>('mainScreen/getMainScreen');

export const getSectionsDataRequest = defineRequest<
  {mainScreenId: string; page: number},
  {fetchedPage: number; data: SectionData[]}
>('mainScreen/getSectionsData', 'home');

export type SectionItemsPage = {
  sectionDataId: string;
  page: number;
  /** Counted with the first page only. */
  totalCount: number | null;
  /** Documents read, hidden ones included. */
  currentSize: number;
  data: SectionItem[];
  /** `order` of the last document read. */
  lastDocOrder: number | null;
};

export const getSectionItemsByIdRequest = defineRequest<
  {sectionDataId: string; page: number; limit: number},
  SectionItemsPage
>('mainScreen/getSectionItemsById', 'home');

type InLanguage = {language: string};

export const getNewSeriesRequest = defineRequest<InLanguage, SeriesRecord[]>(
  'mainScreen/fetchNewSeries',
  'language',
);

export const getGoldExclusiveSeriesRequest = defineRequest<InLanguage, SeriesRecord[]>(
  'mainScreen/fetchGoldExclusiveSeries',
  'language',
);

export const getComingSoonSeriesRequest = defineRequest<
  InLanguage,
  {released: SeriesRecord[]; comingSoon: SeriesRecord[]}
>('mainScreen/fetchComingSoonSeries', 'language');

export const setMarketingSeriesRequest = defineRequest<{series: SeriesRecord}, SeriesRecord>(
  'mainScreen/setMarketingSeries',
);

export const getTopChartSeriesRequest = defineRequest<void, TopChartByPeriod>('mainScreen/getTopChartSeries');

export const getWeeklyTopChartSeriesRequest = defineRequest<void, TopChartEntry[]>(
  'mainScreen/getWeeklyTopChartSeries',
);

export const getNewSeriesIdsRequest = defineRequest<void, string[]>('mainScreen/getNewSeriesIds');

/** Without a cursor: the first page. */
export type LikesPageArgument = {lastVisibleSeriesData?: LikesCursor | null};

export type LikesPage = {
  data: SeriesRecord[];
  /** Documents read, before any was dropped. */
  currentCountUnfiltered: number;
  /** Counted with the first page only. */
  totalCount?: number;
  /** Null: the page was empty, the list has ended. */
  lastVisibleSeriesData: LikesCursor | null;
};

export const getExclusiveSeriesRequest = defineRequest<LikesPageArgument, LikesPage>(
  'mainScreen/getExclusiveSeries',
  'language',
);

export const getMovieSeriesRequest = defineRequest<LikesPageArgument, LikesPage>(
  'mainScreen/getMovieSeries',
  'language',
);

export const getAiMainScreenRecommendedSeriesRequest = defineRequest<
  InLanguage & {
    trigger: string;
    attributes?: Record<string, unknown>;
    validateOnly?: boolean;
    completedSeriesId?: string | null;
  },
  AiMainScreenResult
>('mainScreen/getAiRecommendedSeries', 'language', 'user');
