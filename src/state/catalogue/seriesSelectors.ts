import {type RootState} from '#/core/store/RootState';

export const selectorCurrentSeries = (state: RootState) => state.Series.currentSeries;
export const selectorCurrentEpisode = (state: RootState) => state.Series.currentEpisode;
export const selectorEpisodes = (state: RootState) => state.Series.episodes;
export const selectorEpisodesList = (state: RootState) => state.Series.episodesList;
export const selectorCountTrailers = (state: RootState) => state.Series.countTrailers;

export const selectorSeriesById = (state: RootState, videoId: string) => state.Series.seriesById[videoId];
/** Also of a series that turned out to be gone. */
export const selectorIsSeriesRead = (state: RootState, videoId: string) => videoId in state.Series.seriesById;
export const selectorIsSeriesRemovedFromAI = (state: RootState, videoId?: string) =>
  (videoId && state.Series.seriesById[videoId]?.removeAiRecommendations) || false;
export const selectorSeriesFetching = (state: RootState) => state.Series.seriesFetching;
export const selectorSeriesContentKey = (state: RootState) => state.Series.seriesContentKey;
export const selectorPhKeys = (state: RootState) => state.Series.phKeys;
export const selectorEpisodeFinishedTrackData = (state: RootState) => state.Series.episodeFinishedTrackData;
export const selectorFinishedSeriesIds = (state: RootState) => state.Series.finishedSeriesIds;
export const selectorPostPlayAnswers = (state: RootState, videoId: string) =>
  state.Series.postPlayAnswersBySeriesId[videoId] ?? null;
export function selectorPostPlayToastReaction({Series: {postPlayToastReaction}}: RootState, videoId: string) {
  return postPlayToastReaction?.seriesId === videoId ? postPlayToastReaction.reaction : null;
}
