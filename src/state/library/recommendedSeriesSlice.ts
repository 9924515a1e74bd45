import {createSlice, isAnyOf, type PayloadAction} from '@reduxjs/toolkit';

import {type AiSeriesAttribution} from '#/core/records/AiSeriesAttribution';
import {key, listOf, or, recordOf} from '#/core/documents/Shape';
import {type RecommendedSeries, recommendedSeriesShape} from '#/core/records/RecommendedSeries';
import {fieldSetters} from '#/core/store/fieldSetters';
import {pickFields} from '#/core/store/pickFields';
import {type SlicePersistence} from '#/core/store/SlicePersistence';
import {getAiMainScreenRecommendedSeriesRequest} from '#/state/home/mainScreenRequests';
import {languageChanged} from '#/state/language/languageActions';
import {playerClosed} from '#/state/playback/playerActions';
import {isViewerGone} from '#/state/profile/accountActions';

import {
  type AiExitResult,
  getAiExitRecommendedSeriesRequest,
  getOnboardingLateAttributionSeriesRequest,
  getPersonalCollectionOnboardingSeriesRequest,
  getRecommendedAutomatizationSeriesRequest,
  getRecommendedOnboardingSeriesRequest,
  getRecommendedSeriesRequest,
} from './recommendedSeriesRequests';

type RecommendedSeriesState = {
  // By rules: the sheets on leaving and at the end of a series
  recommendedSeries: RecommendedSeries[];
  recommendedSeriesModalVisible: boolean;
  recommendedSeriesModalShownCount: number;
  /** Since a player was last left without it. */
  recommendedSeriesModalHasAlreadyBeenShown: boolean;
  finishRecommendedSeries: RecommendedSeries[];
  finishRecommendedSeriesModalVisible: boolean;

  // Onboarding
  onboardingSeries: RecommendedSeries[];
  lateAttributionSeries: RecommendedSeries | null;
  personalCollectionSeries: RecommendedSeries[];

  // Chosen by the service
  aiExitSeries: RecommendedSeries[];
  aiExitAttributionToken: string | null;
  aiExitResult: AiExitResult | null;
  aiExitLoading: boolean;
  aiExitError: string | null;
  /** The finished series that the list is for. */
  aiExitSeriesForId: string | null;
  /** The newest request: the answers of earlier ones come too late. */
  aiExitRequestId: string | null;

  lastCompletedSeriesId: string | null;
  /** Keys of AI user events that were sent. */
  aiUserEventsSent: string[];
  aiSeriesAttributionMap: Partial<Record<string, AiSeriesAttribution>>;
};

declare module '#/core/store/RootState' {
  interface RootState {
    RecommendedSeries: RecommendedSeriesState;
  }
}

const initialState: RecommendedSeriesState = {
  recommendedSeries: [],
  recommendedSeriesModalVisible: false,
  recommendedSeriesModalShownCount: 0,
  recommendedSeriesModalHasAlreadyBeenShown: false,
  finishRecommendedSeries: [],
  finishRecommendedSeriesModalVisible: false,
  onboardingSeries: [],
  lateAttributionSeries: null,
  personalCollectionSeries: [],
  aiExitSeries: [],
  aiExitAttributionToken: null,
  aiExitResult: null,
  aiExitLoading: false,
  aiExitError: null,
  aiExitSeriesForId: null,
  aiExitRequestId: null,
  lastCompletedSeriesId: null,
  aiUserEventsSent: [],
  aiSeriesAttributionMap: {},
};

/** The oldest may be sent once more; the list must not grow for ever. */
const MAX_SENT_EVENTS = 2000;

const isHomeVisit = (key: string) => key.startsWith('view-home-page:');

const readSeries = recordOf<RecommendedSeries>({...recommendedSeriesShape, id: key});

export const recommendedSeriesPersistence: SlicePersistence<RecommendedSeriesState> = {
  documents: {
    onboardingSeries: or(listOf(readSeries), []),
    lateAttributionSeries: or(readSeries, null),
    personalCollectionSeries: or(listOf(readSeries), []),
  },
  fields: {
    recommendedSeries: 'cache',
    recommendedSeriesModalVisible: 'transient',
    recommendedSeriesModalShownCount: 'transient',
    recommendedSeriesModalHasAlreadyBeenShown: 'transient',
    finishRecommendedSeries: 'cache',
    finishRecommendedSeriesModalVisible: 'transient',
    onboardingSeries: 'kept',
    lateAttributionSeries: 'kept',
    personalCollectionSeries: 'kept',
    aiExitSeries: 'cache',
    aiExitAttributionToken: 'cache',
    aiExitResult: 'cache',
    aiExitLoading: 'transient',
    aiExitError: 'transient',
    aiExitSeriesForId: 'cache',
    aiExitRequestId: 'transient',
    lastCompletedSeriesId: 'kept',
    // Home visits are counted from 0 in each run.
    aiUserEventsSent: 'kept',
    aiSeriesAttributionMap: 'kept',
  },
  trim: state => ({...state, aiUserEventsSent: state.aiUserEventsSent.filter(key => !isHomeVisit(key))}),
};

const set = fieldSetters<RecommendedSeriesState>();

export const {
  name: recommendedSeriesName,
  reducer: recommendedSeriesReducer,
  actions: {
    toggleRecommendedSeriesModalShown,
    incrementRecommendedSeriesModalShownCount,
    setRecommendedSeriesModalHasAlreadyBeenShown,
    toggleFinishRecommendedSeriesModalShown,
    clearRecommendedSeriesReducer,
    markAiUserEventSent,
    unmarkAiUserEventSent,
    setSeriesAiAttribution,
    clearSeriesAiAttribution,
    setLastCompletedSeriesId,
    markAiExitFallback,
  },
} = createSlice({
  name: 'RecommendedSeries',
  initialState,
  reducers: {
    toggleRecommendedSeriesModalShown(state) {
      state.recommendedSeriesModalVisible = !state.recommendedSeriesModalVisible;
    },
    incrementRecommendedSeriesModalShownCount(state) {
      state.recommendedSeriesModalShownCount += 1;
    },
    setRecommendedSeriesModalHasAlreadyBeenShown: set('recommendedSeriesModalHasAlreadyBeenShown'),
    toggleFinishRecommendedSeriesModalShown(state) {
      state.finishRecommendedSeriesModalVisible = !state.finishRecommendedSeriesModalVisible;
    },
    clearRecommendedSeriesReducer: () => initialState,
    markAiUserEventSent(state, {payload}: PayloadAction<string>) {
      if (state.aiUserEventsSent.includes(payload)) return;
      state.aiUserEventsSent = [...state.aiUserEventsSent, payload].slice(-MAX_SENT_EVENTS);
    },
    unmarkAiUserEventSent(state, {payload}: PayloadAction<string>) {
      state.aiUserEventsSent = state.aiUserEventsSent.filter(key => key !== payload);
    },
    setSeriesAiAttribution(
      state,
      {payload}: PayloadAction<{seriesId: string; attribution: AiSeriesAttribution}>,
    ) {
      state.aiSeriesAttributionMap[payload.seriesId] = payload.attribution;
    },
    clearSeriesAiAttribution(state, {payload}: PayloadAction<string>) {
      delete state.aiSeriesAttributionMap[payload];
    },
    setLastCompletedSeriesId: set('lastCompletedSeriesId'),
    markAiExitFallback(state, {payload}: PayloadAction<string>) {
      state.aiExitSeries = [];
      state.aiExitAttributionToken = null;
      state.aiExitResult = 'fallback';
      state.aiExitSeriesForId = payload;
    },
  },
  extraReducers: builder =>
    builder
      // What belongs to the series on screen goes.
      .addCase(playerClosed, state => ({
        ...initialState,
        ...pickFields(state, [
          'recommendedSeriesModalShownCount',
          'recommendedSeriesModalHasAlreadyBeenShown',
          'aiUserEventsSent',
          'aiSeriesAttributionMap',
          'lastCompletedSeriesId',
          'aiExitSeries',
          'aiExitSeriesForId',
          'aiExitResult',
          'aiExitAttributionToken',
          'aiExitRequestId',
        ]),
      }))
      // They would be offered in the language before.
      .addCase(languageChanged, state => ({
        ...state,
        ...pickFields(initialState, [
          'recommendedSeries',
          'finishRecommendedSeries',
          'aiExitSeries',
          'aiExitSeriesForId',
          'aiExitResult',
          'aiExitAttributionToken',
        ]),
      }))
      .addCase(getRecommendedOnboardingSeriesRequest.fulfilled, (state, {payload}) => {
        state.onboardingSeries = payload;
      })
      .addCase(getRecommendedOnboardingSeriesRequest.rejected, state => {
        state.onboardingSeries = [];
      })
      .addCase(getOnboardingLateAttributionSeriesRequest.fulfilled, (state, {payload}) => {
        if (payload) state.lateAttributionSeries = payload;
      })
      .addCase(getPersonalCollectionOnboardingSeriesRequest.fulfilled, (state, {payload}) => {
        state.personalCollectionSeries = payload;
      })

      .addCase(getAiExitRecommendedSeriesRequest.pending, (state, {meta}) => ({
        ...state,
        aiExitRequestId: meta.requestId,
        aiExitLoading: true,
        aiExitError: null,
        aiExitSeries: [],
        aiExitAttributionToken: null,
        aiExitResult: null,
        aiExitSeriesForId: meta.arg.finishedSeriesId,
      }))
      .addCase(getAiExitRecommendedSeriesRequest.fulfilled, (state, {payload, meta}) => {
        if (meta.requestId !== state.aiExitRequestId) return;
        state.aiExitSeries = payload.series;
        state.aiExitAttributionToken = payload.attributionToken;
        state.aiExitResult = payload.aiResult;
      })
      .addCase(getAiExitRecommendedSeriesRequest.rejected, (state, {payload, meta}) => {
        if (meta.requestId !== state.aiExitRequestId) return;
        state.aiExitResult = 'fallback';
        state.aiExitError = payload || 'Unknown error';
      })

      // Home shows other series now: theirs are seen and opened anew.
      .addCase(getAiMainScreenRecommendedSeriesRequest.fulfilled, state => {
        const attributions = Object.entries(state.aiSeriesAttributionMap);
        state.aiSeriesAttributionMap = Object.fromEntries(
          attributions.filter(([, attribution]) => attribution?.source !== 'main_screen'),
        );
        state.aiUserEventsSent = state.aiUserEventsSent.filter(
          key => !isHomeVisit(key) && !key.startsWith('view-item:'),
        );
      })

      .addMatcher(
        isAnyOf(getRecommendedSeriesRequest.fulfilled, getRecommendedAutomatizationSeriesRequest.fulfilled),
        (state, {payload}) => {
          state.recommendedSeries = payload;
          state.finishRecommendedSeries = payload;
        },
      )
      .addMatcher(
        isAnyOf(getRecommendedSeriesRequest.rejected, getRecommendedAutomatizationSeriesRequest.rejected),
        state => {
          state.recommendedSeries = [];
          state.finishRecommendedSeries = [];
        },
      )
      .addMatcher(getAiExitRecommendedSeriesRequest.settled, (state, {meta}) => {
        if (meta.requestId === state.aiExitRequestId) state.aiExitLoading = false;
      })
      // Another account's plays are its own.
      .addMatcher(isViewerGone, state => {
        state.aiUserEventsSent = [];
        state.aiSeriesAttributionMap = {};
      }),
});
