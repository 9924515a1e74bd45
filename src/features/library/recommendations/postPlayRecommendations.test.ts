import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ONE_HOUR_IN_MS} from '#/core/constants/time';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clock} from '#/platform/clock/clock';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {getWatchSeriesHistoryByIdRequest} from '#/state/library/watchHistoryRequests';

import {getPostPlayFirstEpisodes} from './getPostPlayFirstEpisodes';
import {getPostPlayRecommendations} from './getPostPlayRecommendations';
import {getRecommendedSeries} from './getRecommendedSeries';
import {getPreviewMediaType, pickPreviewCreative} from './previewCreatives';

const {documents, http, remoteConfig} = localServices;
const FINISHED = 'three_minute_husband';

async function launch(enableExit: boolean) {
  localServices.reset();
  remoteConfig.update({ai_recommendations_config: JSON.stringify({enableExit})});
  await initRemoteConfigWithDefaults();
  await authService.signInAnonymously();
  http.reset();
  const {store} = createAppStore();
  const series = {...(await documents.get(`series/${FINISHED}`)), id: FINISHED} as unknown as SeriesRecord;
  const ask = async (changes: Partial<SeriesRecord> = {}, postPlay?: {attribute?: 'hero'}) => {
    const end = await store.dispatch(getPostPlayRecommendations({series: {...series, ...changes}, postPlay}));
    return end && getPostPlayRecommendations.fulfilled.match(end) ? end.payload : undefined;
  };
  return {store, series, ask};
}
const asked = () => http.requests().map(({path}) => path);

test('the AI service picks for a series that it knows, and follows the answers', async () => {
  const {ask} = await launch(true);
  const picks = await ask({}, {attribute: 'hero'});
  expect(picks?.aiResult).toBe('ai');
  expect(picks?.series.some(({postPlayMatch}) => postPlayMatch === 'matched')).toBe(true);
  // What is held serves as long as nothing was answered.
  await ask();
  expect(asked()).toEqual(['getAiRecommendedSeries']);

  http.reset();
  const recent = new Date(clock.now() - 30 * ONE_HOUR_IN_MS).toISOString();
  expect((await ask({releaseDate: recent}, {}))?.aiResult).toBe('fallback');
  expect(asked()).toEqual(['getRecommendedSeriesV2']);
});

test('by rules come those series that the viewer has not seen; a failure is told', async () => {
  const {store, series, ask} = await launch(false);
  const [first, second] = series.recommendedSeriesIds!;
  const entry = {id: first!, updatedAt: '2027', currentEpisode: 2, finished: false, finishedEpisodes: []};
  const about = {userId: 'u', videoId: first!};
  store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled({...entry, isAlternative: false}, about));
  const ids = async (postPlay?: object) => (await ask({}, postPlay))?.series.map(({videoId}) => videoId);
  expect((await ids())?.[0]).toBe(first);
  expect((await ids({}))?.[0]).toBe(second);

  http.fail('getRecommendedSeriesV2', 503);
  expect(await ask()).toBeUndefined();
});

test('series are previewed by their trailer, and begin with their first episode', async () => {
  const {store, series} = await launch(false);
  const recommendedSeriesInfo = series.recommendedSeriesIds!.slice(0, 3).map(id => ({id, position: null}));
  for (const allowAiSeries of [false, true]) {
    await store.dispatch(getRecommendedSeries({recommendedSeriesInfo, series, allowAiSeries}));
    const {recommendedSeries} = store.getState().RecommendedSeries;
    expect(recommendedSeries.map(({videoId}) => videoId)).toEqual(recommendedSeriesInfo.map(({id}) => id));
    expect(recommendedSeries[0]).toMatchObject({
      episodeToPlay: {position: 0},
      tagsDetailed: expect.any(Array),
    });
    const end = await store.dispatch(getPostPlayFirstEpisodes(recommendedSeries));
    expect(end?.payload).toMatchObject({[recommendedSeries[0]!.videoId]: {position: 1}});
  }
});

test('only complete and recent advertisements preview a series', () => {
  const byteVideoUrls = {'540p': 'a', '720p': 'b', '1080p': 'c'};
  const good = {status: 'prod', vid: 'v', byteVideoUrls, uploadedAt: '2026-11-11T00:00:00.000Z'};
  const offered = [
    {...good, position: 3},
    {...good, position: 2},
    {...good, position: 1, uploadedAt: '2026-11-10T23:59:59.000Z'},
    {...good, position: 0, byteVideoUrls: {'720p': 'b'}},
  ];
  const picked = pickPreviewCreative(offered);
  expect(picked).toMatchObject({position: 2, isPromo: true});
  expect(pickPreviewCreative()).toBeNull();
  expect([picked!, {position: 1}, {position: 1, endTime: 9}].map(clip => getPreviewMediaType(clip))).toEqual([
    'creative',
    'first_episode',
    'teaser',
  ]);
});
