import {getAiRecommendationsConfig} from '#/analytics/remoteConfig/remoteConfigGetters';
import {isOlderThan} from '#/core/clock/isOlderThan';
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createRequest, type RequestContext} from '#/core/store/createRequest';
import {type RootState} from '#/core/store/RootState';
import {getListTime} from '#/features/catalogue/series/getListTime';
import {selectorIsSeriesRemovedFromAI} from '#/state/catalogue/seriesSelectors';
import {selectorLanguage} from '#/state/language/languageSelectors';
import {
  getPostPlayRecommendationsRequest,
  type PostPlayWishes,
} from '#/state/library/recommendedSeriesRequests';
import {selectorWatchHistoryById} from '#/state/library/watchHistorySelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {getWatchSeriesHistoryById} from '../history/getWatchSeriesHistoryById';
import {selectorAiUserAttributes} from './aiSelectors';
import {findSeriesToOffer} from './findSeriesToOffer';
import {getAiExitRecommendedSeries} from './getAiExitRecommendedSeries';

/** The AI service knows a series only after its first days. */
const NEW_FOR_HOURS = 48;

type Asked = {series: SeriesRecord; postPlay?: PostPlayWishes};

/** What to watch after a series: the AI service's picks, else what goes with it by rules. */
export const getPostPlayRecommendations = createRequest(
  getPostPlayRecommendationsRequest,
  async (asked, context) => {
    const picks = await findAiPicks(asked, context);
    if (picks.length) {
      const own = picks.filter(({isPostPlaySupplement}) => !isPostPlaySupplement);
      return {series: picks, aiSeriesIds: own.map(({videoId}) => videoId), aiResult: 'ai' as const};
    }
    return {series: await findByRules(asked, context), aiSeriesIds: [], aiResult: 'fallback' as const};
  },
  {errorId: ErrorIds.recommendedSeriesGetPostPlayRecommendationsFailed, retries: false},
);

async function findAiPicks({series, postPlay}: Asked, {dispatch, getState}: RequestContext) {
  const state = getState();
  if (!getAiRecommendationsConfig().enableExit || series.seriesType === AppConstants.AI_SERIES_TYPE)
    return [];
  const {aiExitSeries, aiExitSeriesForId, aiExitResult, aiExitLoading} = state.RecommendedSeries;
  const isHeld = aiExitSeriesForId === series.videoId && aiExitResult === 'ai' && !aiExitLoading;
  if (isHeld && !postPlay) return aiExitSeries;
  if (isNew(series, state) || isWithheldFromAi(series, state)) return [];
  const end = await dispatch(
    getAiExitRecommendedSeries({
      finishedSeriesId: series.videoId,
      language: selectorLanguage(state),
      trigger: 'series_finished',
      attributes: selectorAiUserAttributes(state),
      postPlay,
    }),
  );
  return getAiExitRecommendedSeries.fulfilled.match(end) && end.payload.aiResult === 'ai'
    ? end.payload.series
    : [];
}

const isWithheldFromAi = ({videoId, removeAiRecommendations}: SeriesRecord, state: RootState) =>
  Boolean(removeAiRecommendations) || selectorIsSeriesRemovedFromAI(state, videoId);

const isNew = ({releaseDate}: SeriesRecord, state: RootState) =>
  !Number.isNaN(Date.parse(releaseDate ?? '')) &&
  !isOlderThan(releaseDate, getListTime(state), NEW_FOR_HOURS);

async function findByRules({series, postPlay}: Asked, {dispatch, getState}: RequestContext) {
  const countsAsWatched = (entry: {finished?: boolean} | null) =>
    entry !== null && (postPlay !== undefined || entry.finished === true);
  const isWatched = (id: string) => countsAsWatched(selectorWatchHistoryById(getState(), id));
  const found = await dispatch(findSeriesToOffer(series, isWatched));

  // The device holds only the newest part of the viewer's history.
  const userId = selectorUser(getState())?.userId ?? '';
  const entries = await Promise.all(
    found.map(async ({videoId}) => {
      const read = await dispatch(getWatchSeriesHistoryById({userId, videoId}));
      return getWatchSeriesHistoryById.fulfilled.match(read) ? read.payload : null;
    }),
  );
  return found.filter((_, index) => !countsAsWatched(entries[index] ?? null));
}
