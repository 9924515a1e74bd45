import {setConfigOverride} from '#/core/storage/configOverrides';
import {isDownloadEnabled} from '#/core/storage/offlineStorage';
import {storage} from '#/core/storage/storage';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {networkControls} from '#/platform/network/network';
import {creatorSeriesIds} from '#demo/specialSeries';

import {getRemoteConfigJson} from './getRemoteConfigJson';
import {initRemoteConfigWithDefaults} from './initRemoteConfigWithDefaults';
import * as getters from './remoteConfigGetters';

beforeEach(() => {
  storage.clearAll();
  crashReports.clear();
});
afterEach(() => networkControls.reset());

test('without a network the first start answers from the defaults, the next one from what was fetched', async () => {
  networkControls.setOnline(false);
  await initRemoteConfigWithDefaults();
  expect(crashReports.errors().map(({id}) => id)).toEqual(['remoteConfigFetchAndActivateFailed']);
  expect(getters.getHomeScreenId()).toMatchObject({en: 'en', fr: 'en'});
  expect(getters.isHomeRefreshEnabled()).toBe(false);

  networkControls.setOnline(true);
  await initRemoteConfigWithDefaults();
  expect(getters.isHomeRefreshEnabled()).toBe(true);
  expect(getters.getKelvoranChannelConfig().seriesIds).toEqual(creatorSeriesIds);
  expect(getters.getRemoveContentData()).not.toHaveLength(0);
  expect(isDownloadEnabled()).toBe(true);
});

const {DEFAULT_PLAYER_LOAD_FALLBACK_CONFIG: playerDefault, DEFAULT_SEARCH_TAGS: searchDefault} = getters;

test.each<[keyof typeof getters, string, string, unknown]>([
  ['isMoviesEnabled', 'enable_movies', 'TRUE', true],
  ['isMoviesEnabled', 'enable_movies', '1', true],
  ['isMoviesEnabled', 'enable_movies', 'yes', false],
  ['isLocalVideoEnabled', 'local_video', '', 0],
  ['isLocalVideoEnabled', 'local_video', 'abc', NaN],
  ['getAiRecsServingVariant', 'ai_recs_serving_variant', ' b ', 'b'],
  ['getPostPlayVariant', 'post_play_variant', 'D', 'D'],
  ['getPostPlayVariant', 'post_play_variant', 'd', 'A'],
  ['getOnboardingLoaderVariant', 'onboarding_loader_type', 'C', 'A'],
  ['getHomeScreenId', 'home_screen_id', '{"en":"x"}', {en: 'x'}],
  ['getHomeScreenId', 'home_screen_id', 'null', expect.objectContaining({en: 'en'})],
  ['isMoviePromotionEnabled', 'enable_movie_promotion', 'null', expect.objectContaining({isEnabled: false})],
  [
    'isMoviePromotionEnabled',
    'enable_movie_promotion',
    '{"isEnabled":true,"btnText":5,"modalShowAmount":1e999}',
    expect.objectContaining({isEnabled: true, btnText: '', modalShowAmount: 0}),
  ],
  [
    'getPlayerLoadFallbackConfig',
    'player_load_fallback',
    '{"penaltyMinutes":"15","openTimeoutSeconds":0}',
    {...playerDefault, enabled: false, penaltyMinutes: 15},
  ],
  ['getPlayerLoadFallbackConfig', 'player_load_fallback', '{broken', playerDefault],
  ['getPlayerLoadFallbackConfig', 'player_load_fallback', '', playerDefault],
  [
    'getKelvoranChannelConfig',
    'kelvoran_channel',
    '{"enabled":"true","seriesIds":["a","",0,null]}',
    {enabled: false, seriesIds: ['a'], topSeriesIds: []},
  ],
  ['getSearchTags', 'hidden_tags', '["trending","comedy"]', searchDefault.slice(1, -1)],
  ['getSearchTags', 'hidden_tags', '{}', searchDefault],
  ['getPqFormData', 'pq_form_data', '[]', expect.objectContaining({showCloseButton: true})],
  [
    'getPqFormData',
    'pq_form_data',
    '{"issueOptions":[{"labelKey":"x","value":"none"}],"subtitleKey":"s","showCloseButton":false}',
    expect.objectContaining({subtitleKey: 's', showCloseButton: false, issueOptions: expect.any(Array)}),
  ],
  ['getStartupModalsData', 'startup_modals_data', '{"modals":5}', {modals: {}}],
])('%s with %s = %j', (getter, key, text, expected) => {
  setConfigOverride(key, text);
  expect((getters[getter] as () => unknown)()).toEqual(expected);
});

test('text that is no JSON is reported once with its key, a missing value is not', () => {
  setConfigOverride('search_tags', '[broken');
  setConfigOverride('pq_form_data', '');
  getters.getSearchTags();
  getters.getSearchTags();
  getters.getPqFormData();
  expect(crashReports.errors().map(({id}) => id)).toEqual(['remote_config_json_parse_search_tags']);
  setConfigOverride('search_tags', 'null');
  expect(getRemoteConfigJson({configKey: 'search_tags', fallback: 1})).toBeNull();
});

test('the teaser series stay the same list while nothing changes', () => {
  const entries = '[{"seriesId":"a","type":"exclusive_part"},{"seriesId":"b","type":"other"}]';
  setConfigOverride('exclusive_teaser_series', entries);
  const list = getters.getExclusiveTeaserSeries();
  expect(list).toEqual([{seriesId: 'a', type: 'exclusive_part'}]);
  expect(getters.getExclusiveTeaserSeries()).toBe(list);
});
