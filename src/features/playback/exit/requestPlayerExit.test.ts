import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {setConfigOverride} from '#/core/storage/configOverrides';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {videos} from '#/platform/video/expoVideoStandIn';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized} from '#/state/app/appSlice';
import {getRecommendedSeriesRequest} from '#/state/library/recommendedSeriesRequests';
import {selectorIsRecommendedSeriesModalVisible} from '#/state/library/recommendedSeriesSelectors';
import {getWatchSeriesHistoryByIdRequest} from '#/state/library/watchHistoryRequests';
import {playerClosed} from '#/state/playback/playerActions';
import {
  setIsCheckingFirstPlaybackTime,
  setIsHorizontalFormat,
  setSwipeUpShowed,
} from '#/state/playback/playerSlice';
import {episodeFacts} from '#tests/episodeFacts';

import {drawPictures} from '../engine/drawPictures';
import {EpisodePlayer} from '../engine/EpisodePlayer';
import {requestPlayerExit} from './requestPlayerExit';

const hideControls = jest.fn();
let stop: () => void;

async function openEpisode() {
  appStateControls.set('active');
  const {store} = createAppStore();
  await clockControls.advance(0);
  store.dispatch(setIsBytePlusInitialized(true));
  const series = {
    id: 's',
    videoId: 's',
    name: 'Local',
    originalName: 'Original',
    totalEpisodes: 10,
  } as SeriesRecord;
  const episode = {id: 'e12', chapterId: 'e12', position: 12, videoUrl: 'https://plain.example/12'};
  const [facts] = episodeFacts(series, [episode], {isLast: false});
  const player = new EpisodePlayer(facts!);
  stop = player.start();
  drawPictures([player.slot]);
  await clockControls.advance(60);
  videos.find('/12').showFrame();
  videos.find('/12').moveTo(7);
  await clockControls.advance(200);
  localAnalytics.clear();
  return {store, player};
}

const eventNames = () => localAnalytics.events().map(({name}) => name);

afterEach(() => stop());

test('in landscape the first exit only brings the player upright', async () => {
  const {store, player} = await openEpisode();
  store.dispatch(setIsHorizontalFormat(true));
  requestPlayerExit(player, hideControls);
  expect(store.getState().Player.isHorizontalFormat).toBe(false);
  expect(eventNames()).toEqual([]);
});

test('who leaves before the swipe was explained is not shown it later', async () => {
  const {store, player} = await openEpisode();
  requestPlayerExit(player, hideControls);
  expect(store.getState().Player).toMatchObject({swipeUpShowed: true});
  expect(eventNames()).not.toContain('series_closed');
});

test('other series are offered once, then the viewer leaves and the visit is told', async () => {
  setConfigOverride(
    'recommended_series_config',
    '{"displayBeforeExitingPlayer":true,"maxModalDisplaysPerSession":3}',
  );
  const {store, player} = await openEpisode();
  store.dispatch(setSwipeUpShowed(true));
  const finishedEpisodes = [0, 1, 2, 2, 12, 13];
  const entry = {id: 's', updatedAt: '2027', currentEpisode: 12, finished: false, isAlternative: false};
  const history = {...entry, finishedEpisodes};
  store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled(history, {userId: 'u', videoId: 's'}));
  store.dispatch(getRecommendedSeriesRequest.fulfilled([{videoId: 'other'}] as never, {} as never));

  requestPlayerExit(player, hideControls);
  expect(selectorIsRecommendedSeriesModalVisible(store.getState())).toBe(true);
  expect(player.view.get().paused).toBe(true);
  expect(hideControls).toHaveBeenCalled();
  expect(eventNames()).not.toContain('series_closed');

  // Who went on with one of them is let go without more.
  store.dispatch(playerClosed());
  store.dispatch(setIsCheckingFirstPlaybackTime(false));
  store.dispatch(getRecommendedSeriesRequest.fulfilled([{videoId: 'other'}] as never, {} as never));
  requestPlayerExit(player, hideControls);
  const told = Object.fromEntries(localAnalytics.events().map(({name, parameters}) => [name, parameters]));
  expect(told.episode_finished).toMatchObject({
    series_name: 'Original',
    action: 'exit',
    millisecond_id: '7000',
    millisecond_default: '60000',
  });
  expect(told.series_closed).toMatchObject({
    series_name: 'Local',
    episodes_total: '12',
    episodes_finished: '3',
  });
});
