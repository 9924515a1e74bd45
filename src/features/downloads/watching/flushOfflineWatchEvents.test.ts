import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {type OfflineWatchEvent} from '#/core/records/OfflineWatchEvent';
import {authService} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {enqueueOfflineWatchEvent} from '#/state/downloads/downloadSlice';
import {setUser} from '#/state/profile/userSlice';

import {flushOfflineWatchEvents} from './flushOfflineWatchEvents';

// The demo catalogue loads with the first document.
jest.setTimeout(60 * ONE_SECOND_IN_MS);

const {http, remoteConfig} = localServices;

const watched = (episodeId: string, userId = 'ann'): OfflineWatchEvent => ({
  id: `media-play:s:${episodeId}`,
  userId,
  type: 'media-play',
  seriesId: 's',
  episodeId,
  episodePosition: 1,
  totalEpisodes: 3,
  eventTime: '2027-01-01T00:00:00.000Z',
  isSeriesFinished: false,
});

test('events go out in order and once, under their own account; one that is refused for good holds up nothing', async () => {
  remoteConfig.update({ai_recommendations_config: '{"enableMainScreen":true,"enableExit":true}'});
  await initRemoteConfigWithDefaults();
  await authService.signInAnonymously();
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'ann'} as never));
  for (const event of [watched('1', 'bob'), watched('2'), watched('3'), watched('4')])
    store.dispatch(enqueueOfflineWatchEvent(event));
  const queued = () => store.getState().Download.offlineWatchEvents.map(({episodeId}) => episodeId);
  const sent = () => http.requests().filter(({path}) => path === 'logAiUserEvent').length;
  http.reset();

  http.fail('logAiUserEvent', 503, 1);
  await store.dispatch(flushOfflineWatchEvents('ann'));
  expect([queued(), sent()]).toEqual([['2', '3', '4'], 1]);

  http.fail('logAiUserEvent', 400, 1);
  const flush = store.dispatch(flushOfflineWatchEvents('ann'));
  store.dispatch(enqueueOfflineWatchEvent(watched('5')));
  await flush;
  expect([queued(), sent()]).toEqual([[], 5]);
});
