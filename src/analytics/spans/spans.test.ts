import {type UserRecord} from '#/core/records/UserDocument';
import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {randomControls} from '#/platform/random/random';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';

import {
  cancelSeriesTTFF,
  markAppReadyBegin,
  markAppReadyEnd,
  markEpisodeStartTTS,
  markEpisodeStartTTSEnd,
  markSeriesFirstFrame,
  markSeriesTapStart,
  markServiceInitEnd,
  markServiceInitStart,
} from './marks';

const {store} = createAppStore();

beforeEach(() => localAnalytics.clear());
afterEach(() => randomControls.reset());

test('reports the newest opening of a span with its attributes', async () => {
  store.dispatch(setUser({userId: 'u'.repeat(120)} as UserRecord));
  markSeriesTapStart('first', 'home');
  markSeriesTapStart('second', 'search');
  await clockControls.advance(400);
  expect(markSeriesFirstFrame()).toBeGreaterThanOrEqual(400);
  expect(markSeriesFirstFrame()).toBeUndefined();
  expect(localAnalytics.spans()).toMatchObject([
    {
      name: 'tt_start_series',
      op: 'ui.load',
      succeeded: true,
      attributes: {series_id: 'second', place: 'search', 'user.id': 'u'.repeat(100), local_session_number: 0},
    },
  ]);
});

test('forgets spans that took more than a minute and those that were cancelled', async () => {
  markAppReadyBegin();
  markSeriesTapStart('series', 'home');
  cancelSeriesTTFF();
  await clockControls.advance(60_001);
  expect([markAppReadyEnd(true), markSeriesFirstFrame()]).toEqual([undefined, undefined]);
  expect(localAnalytics.spans()).toEqual([]);
});

test('an opening that is not sampled leaves the open span alone', () => {
  randomControls.use(() => 0.04);
  markEpisodeStartTTS();
  markServiceInitStart('remote_config');
  randomControls.use(() => 0.3);
  markEpisodeStartTTS();
  markServiceInitStart('byteplus');
  markServiceInitStart('appsflyer');
  const ended = [
    markEpisodeStartTTSEnd(),
    markServiceInitEnd('remote_config'),
    markServiceInitEnd('byteplus'),
    markServiceInitEnd('appsflyer', false),
  ];
  expect(ended.map(length => length !== undefined)).toEqual([true, true, false, true]);
  expect(localAnalytics.spans().at(-1)?.succeeded).toBe(false);
});
