import {createSlice, type PayloadAction} from '@reduxjs/toolkit';

import {shuffleArray} from '#/core/lists/shuffleArray';
import {type AiSeriesCard} from '#/core/records/AiMainScreenResult';
import {type LikesPagedSeries} from '#/core/records/LikesPagedSeries';
import {type SectionData} from '#/core/records/SectionData';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type TopChartByPeriod} from '#/core/records/TopChart';
import {fieldSetters} from '#/core/store/fieldSetters';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {clock} from '#/platform/clock/clock';
import {languageChanged} from '#/state/language/languageActions';
import {isViewerGone} from '#/state/profile/accountActions';

import {addLikesPage} from './likesPages';
import {
  getAiMainScreenRecommendedSeriesRequest,
  getComingSoonSeriesRequest,
  getExclusiveSeriesRequest,
  getGoldExclusiveSeriesRequest,
  getMainScreenRequest,
  getMovieSeriesRequest,
  getNewSeriesIdsRequest,
  getNewSeriesRequest,
  getSectionItemsByIdRequest,
  getSectionsDataRequest,
  getTopChartSeriesRequest,
  getWeeklyTopChartSeriesRequest,
  setMarketingSeriesRequest,
} from './mainScreenRequests';
import {
  addSectionItemsPage,
  keepLoadedSectionItems,
  outdateSectionItems,
  type SectionItemsById,
} from './sectionItems';

type MainScreenState = {
  // The home document
  mainScreenId: string | null;
  /** The document's own. */
  lang: string | null;
  /** In which the viewer read when the document was asked for. */
  viewerLanguage: string | null;
  mainScreenCacheKey: string;
  /** When the document was loaded, by the device's clock. */
  updatedAt: string | null;
  isLoading: boolean;

  // Its sections
  sectionsData: SectionData[];
  sectionsDataLoading: boolean;
  /** The last page of headers read; 0 came with the document. */
  sectionsDataPage: number;
  sectionsTotalCount: number;
  sectionItems: SectionItemsById;
  /** Failed first loads of sections that hold nothing yet. */
  sectionItemsFailedAttempts: Partial<Record<string, number>>;

  // Lists
  newSeries: SeriesRecord[];
  newSeriesIds: string[];
  goldExclusiveSeries: SeriesRecord[];
  comingSoonSeries: SeriesRecord[];
  releasedSeries: SeriesRecord[];
  lastComingSoonIds: string[];
  hasComingSoonUnseenSeries: boolean;
  /** By the device's clock. The other dated lists are read with it. */
  comingSoonReadAt: string | null;
  topChartByPeriod: TopChartByPeriod | null;
  exclusiveSeries: LikesPagedSeries | null;
  exclusiveSeriesLoading: boolean;
  movieSeries: LikesPagedSeries | null;
  movieSeriesLoading: boolean;
  marketingSeries: SeriesRecord | null;

  // What the recommendation service chose
  aiCarouselSeries: AiSeriesCard[];
  aiPopularSeries: AiSeriesCard[];
  aiMainScreenAttributionToken: string | null;
  aiMainScreenFetchedAt: number | null;
  aiMainScreenFetchedSession: number | null;
  aiMainScreenFetchedLanguage: string | null;
  aiMainScreenLoading: boolean;
  aiMainScreenError: string | null;
  aiMainScreenFailedAttempts: number;
  /** The finished series that the last request was made for. */
  aiMainScreenCompletedSeriesId: string | null;

  // The screen
  isBannerVideoMuted: boolean;
  isHomeEndBtnAnalyticsEventShown: boolean;
  /** The session in which the lists were shuffled. */
  abcSessionShuffledAt: number | null;
  abcPopularNowPreReleaseSeriesId: string | null;
};

declare module '#/core/store/RootState' {
  interface RootState {
    MainScreen: MainScreenState;
  }
}

const withoutAiSeries = {
  aiCarouselSeries: [],
  aiPopularSeries: [],
  aiMainScreenAttributionToken: null,
  aiMainScreenFetchedAt: null,
  aiMainScreenFetchedSession: null,
  aiMainScreenFetchedLanguage: null,
  aiMainScreenLoading: false,
  aiMainScreenError: null,
  aiMainScreenFailedAttempts: 0,
  aiMainScreenCompletedSeriesId: null,
} satisfies Partial<MainScreenState>;

const initialState: MainScreenState = {
  mainScreenId: null,
  lang: null,
  viewerLanguage: null,
  mainScreenCacheKey: '',
  updatedAt: null,
  isLoading: false,
  sectionsData: [],
  sectionsDataLoading: false,
  sectionsDataPage: 0,
  sectionsTotalCount: 0,
  sectionItems: {},
  sectionItemsFailedAttempts: {},
  newSeries: [],
  newSeriesIds: [],
  goldExclusiveSeries: [],
  comingSoonSeries: [],
  releasedSeries: [],
  lastComingSoonIds: [],
  hasComingSoonUnseenSeries: false,
  comingSoonReadAt: null,
  topChartByPeriod: null,
  exclusiveSeries: null,
  exclusiveSeriesLoading: false,
  movieSeries: null,
  movieSeriesLoading: false,
  marketingSeries: null,
  ...withoutAiSeries,
  isBannerVideoMuted: true,
  isHomeEndBtnAnalyticsEventShown: false,
  abcSessionShuffledAt: null,
  abcPopularNowPreReleaseSeriesId: null,
};

export const mainScreenPersistence: SlicePersistence<MainScreenState> = {
  fields: {
    mainScreenId: 'cache',
    lang: 'cache',
    viewerLanguage: 'cache',
    mainScreenCacheKey: 'cache',
    updatedAt: 'cache',
    isLoading: 'transient',
    sectionsData: 'cache',
    sectionsDataLoading: 'transient',
    sectionsDataPage: 'cache',
    sectionsTotalCount: 'cache',
    sectionItems: 'cache',
    sectionItemsFailedAttempts: 'transient',
    newSeries: 'cache',
    newSeriesIds: 'cache',
    goldExclusiveSeries: 'cache',
    comingSoonSeries: 'cache',
    releasedSeries: 'cache',
    lastComingSoonIds: 'cache',
    hasComingSoonUnseenSeries: 'cache',
    comingSoonReadAt: 'cache',
    topChartByPeriod: 'cache',
    exclusiveSeries: 'cache',
    exclusiveSeriesLoading: 'transient',
    movieSeries: 'cache',
    movieSeriesLoading: 'transient',
    marketingSeries: 'cache',
    aiCarouselSeries: 'cache',
    aiPopularSeries: 'cache',
    aiMainScreenAttributionToken: 'cache',
    aiMainScreenFetchedAt: 'cache',
    // Each launch is another session.
    aiMainScreenFetchedSession: 'transient',
    aiMainScreenFetchedLanguage: 'cache',
    aiMainScreenLoading: 'transient',
    aiMainScreenError: 'transient',
    aiMainScreenFailedAttempts: 'transient',
    aiMainScreenCompletedSeriesId: 'cache',
    isBannerVideoMuted: 'cache',
    isHomeEndBtnAnalyticsEventShown: 'cache',
    abcSessionShuffledAt: 'cache',
    abcPopularNowPreReleaseSeriesId: 'cache',
  },
  trim: state => ({...state, sectionItems: keepLoadedSectionItems(state.sectionItems)}),
};

const set = fieldSetters<MainScreenState>();

export const {
  name: mainScreenName,
  reducer: mainScreenReducer,
  actions: {
    setBannerVideoMuted,
    setIsHomeEndBtnAnalyticsEventShown,
    shuffleSectionItemsAboveLikesThreshold,
    setAbcSessionShuffleState,
    acknowledgeComingSoon,
  },
} = createSlice({
  name: 'MainScreen',
  initialState,
  reducers: {
    setBannerVideoMuted: set('isBannerVideoMuted'),
    setIsHomeEndBtnAnalyticsEventShown: set('isHomeEndBtnAnalyticsEventShown'),
    shuffleSectionItemsAboveLikesThreshold(
      state,
      {payload}: PayloadAction<{sectionDataId: string; likesThreshold: number}>,
    ) {
      const section = state.sectionItems[payload.sectionDataId];
      const isLiked = ({likes = 0}: {likes?: number}) => likes > payload.likesThreshold;
      const liked = section?.data?.filter(isLiked) ?? [];
      if (!section?.data || liked.length < 2) return;
      const shuffled = shuffleArray(liked);
      section.data = section.data.map(item => (isLiked(item) ? (shuffled.shift() ?? item) : item));
      section.updatedAt = new Date(clock.now()).toISOString();
    },
    setAbcSessionShuffleState(
      state,
      {payload}: PayloadAction<{sessionCounter: number; preReleaseSeriesId: string | null}>,
    ) {
      state.abcSessionShuffledAt = payload.sessionCounter;
      state.abcPopularNowPreReleaseSeriesId = payload.preReleaseSeriesId;
    },
    acknowledgeComingSoon(state, {payload}: PayloadAction<string[]>) {
      if (payload.length === 0) return;
      state.lastComingSoonIds = payload;
      state.hasComingSoonUnseenSeries = false;
    },
  },
  extraReducers: builder =>
    builder
      .addCase(languageChanged, state => {
        state.exclusiveSeries = null;
        state.movieSeries = null;
      })
      .addCase(getMainScreenRequest.pending, state => {
        state.isLoading = true;
      })
      .addCase(getMainScreenRequest.fulfilled, (state, {payload: {newSections, ...document}}) => ({
        ...state,
        ...document,
        sectionsData: [...document.sectionsData].sort((one, other) => one.order - other.order),
        sectionsDataPage: 0,
        // Requests for the former document are dropped and lower no flag.
        sectionsDataLoading: false,
        sectionItems: {
          ...outdateSectionItems(state.sectionsData, state.sectionItems),
          ...Object.fromEntries(
            newSections.map(page => [page.sectionDataId, addSectionItemsPage(undefined, page)]),
          ),
        },
        sectionItemsFailedAttempts: {},
        // They may hold series that were removed since.
        exclusiveSeries: null,
        movieSeries: null,
        updatedAt: new Date(clock.now()).toISOString(),
      }))

      .addCase(getSectionsDataRequest.pending, state => {
        state.sectionsDataLoading = true;
      })
      .addCase(getSectionsDataRequest.fulfilled, (state, {payload}) => {
        const known = new Set(state.sectionsData.map(({sectionDataId}) => sectionDataId));
        state.sectionsData.push(...payload.data.filter(({sectionDataId}) => !known.has(sectionDataId)));
        state.sectionsDataPage = payload.fetchedPage;
        state.sectionsDataLoading = false;
      })
      .addCase(getSectionsDataRequest.rejected, state => {
        state.sectionsDataLoading = false;
      })

      .addCase(getSectionItemsByIdRequest.pending, (state, {meta}) => {
        const {sectionDataId} = meta.arg;
        state.sectionItems[sectionDataId] = {...state.sectionItems[sectionDataId], isLoading: true};
      })
      .addCase(getSectionItemsByIdRequest.fulfilled, (state, {payload}) => {
        const {sectionDataId} = payload;
        state.sectionItems[sectionDataId] = addSectionItemsPage(state.sectionItems[sectionDataId], payload);
        delete state.sectionItemsFailedAttempts[sectionDataId];
      })
      .addCase(getSectionItemsByIdRequest.rejected, (state, {meta}) => {
        const {sectionDataId} = meta.arg;
        const section = state.sectionItems[sectionDataId];
        if (section) section.isLoading = false;
        if (!section?.data)
          state.sectionItemsFailedAttempts[sectionDataId] =
            (state.sectionItemsFailedAttempts[sectionDataId] ?? 0) + 1;
      })

      .addCase(getNewSeriesRequest.fulfilled, (state, {payload}) => {
        const exclusive = payload.filter(({isExclusive}) => isExclusive);
        state.newSeries = [...exclusive, ...payload.filter(({isExclusive}) => !isExclusive)];
      })
      .addCase(getNewSeriesIdsRequest.fulfilled, (state, {payload}) => {
        state.newSeriesIds = payload;
      })
      .addCase(getGoldExclusiveSeriesRequest.fulfilled, (state, {payload}) => {
        state.goldExclusiveSeries = payload;
      })
      .addCase(getComingSoonSeriesRequest.fulfilled, (state, {payload}) => {
        state.releasedSeries = payload.released;
        state.comingSoonSeries = payload.comingSoon;
        state.comingSoonReadAt = new Date(clock.now()).toISOString();
        if (payload.comingSoon.some(({id}) => !state.lastComingSoonIds.includes(id)))
          state.hasComingSoonUnseenSeries = true;
      })
      .addCase(setMarketingSeriesRequest.fulfilled, (state, {payload}) => {
        state.marketingSeries = payload;
      })
      .addCase(getTopChartSeriesRequest.fulfilled, (state, {payload}) => {
        state.topChartByPeriod = payload;
      })
      .addCase(getWeeklyTopChartSeriesRequest.fulfilled, (state, {payload}) => {
        state.topChartByPeriod = {weekly: payload, monthly: [], yearly: []};
      })

      .addCase(getExclusiveSeriesRequest.pending, state => {
        state.exclusiveSeriesLoading = true;
      })
      .addCase(getExclusiveSeriesRequest.fulfilled, (state, {payload, meta}) => {
        state.exclusiveSeries = addLikesPage(state.exclusiveSeries, meta.arg, payload);
      })
      .addCase(getMovieSeriesRequest.pending, state => {
        state.movieSeriesLoading = true;
      })
      .addCase(getMovieSeriesRequest.fulfilled, (state, {payload, meta}) => {
        state.movieSeries = addLikesPage(state.movieSeries, meta.arg, payload);
      })

      .addCase(getAiMainScreenRecommendedSeriesRequest.pending, (state, {meta}) => {
        state.aiMainScreenLoading = true;
        state.aiMainScreenError = null;
        if (meta.arg.completedSeriesId !== undefined)
          state.aiMainScreenCompletedSeriesId = meta.arg.completedSeriesId;
      })
      .addCase(getAiMainScreenRecommendedSeriesRequest.fulfilled, (state, {payload, meta}) => {
        state.aiCarouselSeries = payload.carousel;
        state.aiPopularSeries = payload.popular;
        state.aiMainScreenAttributionToken = payload.attributionToken;
        state.aiMainScreenFetchedAt = clock.now();
        state.aiMainScreenFetchedSession = payload.fetchedSession;
        state.aiMainScreenFetchedLanguage = meta.arg.language;
        state.aiMainScreenFailedAttempts = 0;
      })
      .addCase(getAiMainScreenRecommendedSeriesRequest.rejected, (state, {payload}) => {
        state.aiMainScreenError = payload || 'Unknown error';
        state.aiMainScreenFailedAttempts += 1;
      })

      .addMatcher(getMainScreenRequest.settled, state => {
        state.isLoading = false;
      })
      .addMatcher(getExclusiveSeriesRequest.settled, state => {
        state.exclusiveSeriesLoading = false;
      })
      .addMatcher(getMovieSeriesRequest.settled, state => {
        state.movieSeriesLoading = false;
      })
      .addMatcher(getAiMainScreenRecommendedSeriesRequest.settled, state => {
        state.aiMainScreenLoading = false;
      })
      // They were chosen for the viewer who left.
      .addMatcher(isViewerGone, state => ({...state, ...withoutAiSeries, isBannerVideoMuted: true})),
});
