import {type RecommendedSeries} from '#/core/records/RecommendedSeries';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {createAppStore} from '#/shell/store/createAppStore';
import {
  getAiExitRecommendedSeriesRequest,
  getRecommendedSeriesRequest,
} from '#/state/library/recommendedSeriesRequests';

import {getFinishRecommendations} from './getFinishRecommendations';

const listOf = (ids: string) =>
  ids.split('').map(id => ({videoId: id, seriesType: id === 'M' ? 'Movie' : undefined}) as RecommendedSeries);

test.each([
  ['personal picks come first, nothing comes twice', {picks: 'AB', others: 'BCDE'}, 'ABC', 'AB'],
  ['without the service its last picks count no more', {picks: 'AB', others: 'BCDE', isOn: false}, 'BCD', ''],
  ['nobody is offered what they watch', {picks: 'A', others: 'ABC', watched: 'A'}, 'BC', ''],
  ['who watches a movie is offered movies', {picks: 'A', others: 'BMC', type: 'Movie'}, 'M', ''],
])('%s', (_, {picks, others, ...given}, offered, ai) => {
  const {isOn = true, watched = 'x', type} = given as {isOn?: boolean; watched?: string; type?: string};
  setConfigOverride('ai_recommendations_config', JSON.stringify({enableExit: isOn}));
  const {store} = createAppStore();
  const asked = {finishedSeriesId: 'earlier', language: 'en', trigger: 'series_finished'};
  store.dispatch(getAiExitRecommendedSeriesRequest.pending(asked));
  const answer = {series: listOf(picks), attributionToken: null, aiResult: 'ai' as const};
  store.dispatch(getAiExitRecommendedSeriesRequest.fulfilled(answer, asked));
  store.dispatch(getRecommendedSeriesRequest.fulfilled(listOf(others), {recommendedSeriesInfo: []}));

  const found = getFinishRecommendations(store.getState(), {videoId: watched, seriesType: type});
  expect(found.recommendedSeries.map(({videoId}) => videoId).join('')).toBe(offered);
  expect([...found.aiSeriesIds].join('')).toBe(ai);
  expect(found.contextSeriesId).toBe(ai ? 'earlier' : watched);
});
