import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {getSeriesById} from '#/features/catalogue/series/getSeriesById';
import {getAiMainScreenRecommendedSeries} from '#/features/home/recommendations/getAiMainScreenRecommendedSeries';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {languageChanged} from '#/state/language/languageActions';

import {selectorAiUserAttributes} from './aiSelectors';
import {getAiExitRecommendedSeries} from './getAiExitRecommendedSeries';
import {getFinishRecommendations} from './getFinishRecommendations';
import {logAiUserEvent} from './logAiUserEvent';

const {analytics, documents, http, remoteConfig} = localServices;

async function launch(config = {enableMainScreen: false, enableExit: true}) {
  localServices.reset();
  remoteConfig.update({ai_recommendations_config: JSON.stringify(config)});
  await initRemoteConfigWithDefaults();
  await authService.signInAnonymously();
  analytics.clear();
  http.reset();
  return createAppStore().store;
}
const sent = () => http.requests().filter(({path}) => path === 'logAiUserEvent').length;
const reports = () =>
  analytics.events().flatMap(({name, parameters}) => (name === 'ai_recs_loaded' ? [parameters] : []));

test('each event is sent once, and again only when it did not arrive', async () => {
  const store = await launch();
  const play = {
    eventType: 'media-play',
    seriesId: 'clause_nine',
    dedupKey: 'media-play:clause_nine:e1',
  } as const;
  const send = (event = {}) =>
    store.dispatch(
      logAiUserEvent({...play, attributes: selectorAiUserAttributes(store.getState()), ...event}),
    );
  http.fail('logAiUserEvent', 503);
  await Promise.all([send(), send()]);
  expect(sent()).toBe(1);
  await Promise.all([send(), send()]);
  expect(sent()).toBe(2);

  const private_ = 'the_alpha_next_door';
  await documents.set(`series/${private_}`, {videoId: private_, removeAiRecommendations: true});
  await store.dispatch(getSeriesById({seriesId: private_}));
  await send({seriesId: private_, dedupKey: 'other'});
  await authService.signOut();
  await send({dedupKey: 'another'});
  expect(sent()).toBe(2);
});

test('nothing is sent while the service is off', async () => {
  const store = await launch({enableMainScreen: false, enableExit: false});
  const attributes = selectorAiUserAttributes(store.getState());
  await store.dispatch(logAiUserEvent({eventType: 'view-home-page', attributes, dedupKey: 'visit'}));
  expect([sent(), store.getState().RecommendedSeries.aiUserEventsSent]).toEqual([0, []]);
});

test('recommendations come in the language asked for; every try is reported', async () => {
  const store = await launch();
  const finished = {finishedSeriesId: 'clause_nine', language: 'de', trigger: 'series_finished'};
  await store.dispatch(getAiExitRecommendedSeries(finished));
  const {aiExitSeries, aiExitResult} = store.getState().RecommendedSeries;
  expect(aiExitResult).toBe('ai');
  const translated = aiExitSeries.filter(({localization}) => localization?.de?.name);
  expect(translated.length).toBeGreaterThan(0);
  for (const {name, localization} of translated) expect(name).toBe(localization?.de?.name);
  store.dispatch(languageChanged());
  expect(getFinishRecommendations(store.getState(), null).recommendedSeries).toEqual([]);

  http.fail('getAiRecommendedSeries', 'timeout');
  const ending = store.dispatch(getAiMainScreenRecommendedSeries({language: 'de', trigger: 'new_session'}));
  await localServices.clock.advance(0);
  await localServices.clock.advance(20 * ONE_SECOND_IN_MS);
  expect(getAiMainScreenRecommendedSeries.rejected.match(await ending)).toBe(true);
  expect(reports()).toEqual([
    expect.objectContaining({engine: 'exit', ai_result: 'ai', items_count: String(aiExitSeries.length)}),
    expect.objectContaining({engine: 'main_screen', ai_result: 'fallback', items_count: '0'}),
  ]);
  await authService.signOut();
  await store.dispatch(getAiExitRecommendedSeries(finished));
  expect(reports()).toHaveLength(2);
});
