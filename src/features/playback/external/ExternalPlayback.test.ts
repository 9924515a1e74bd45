import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {externalRouteControls} from '#/platform/externalRoute/externalRoute';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {videos} from '#/platform/video/expoVideoStandIn';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized, setRemoteConfigInit} from '#/state/app/appSlice';
import {selectorEpisodeFinishedTrackData} from '#/state/catalogue/seriesSelectors';
import {selectorIsExternalPlaybackOwning} from '#/state/playback/playerSelectors';
import {setActiveIndex} from '#/state/playback/playerSlice';
import {episodeFacts} from '#tests/episodeFacts';

import {drawPictures} from '../engine/drawPictures';
import {EpisodePlayer} from '../engine/EpisodePlayer';
import {externalPlayback} from './ExternalPlayback';

const episode = (position: number): EpisodeRecord => ({
  id: `e${position}`,
  chapterId: `e${position}`,
  position,
  byteVideoUrls: {'720p': `https://phone.example/${position}`, '1080p': `https://tv.example/${position}`},
});

let close = () => {};

/** Two episodes; the first one plays on the phone at its 20th second. */
async function openSeries() {
  appStateControls.set('active');
  const {store} = createAppStore();
  await clockControls.advance(0);
  store.dispatch(setIsBytePlusInitialized(true));
  store.dispatch(setRemoteConfigInit(true));
  const series = {id: 's', videoId: 's', name: 'Series', coverUrl: '', status: 'prod'} as const;
  const players = episodeFacts(series, [episode(1), episode(2)], {
    onVideoEnd: ({isLast}) => void (isLast || store.dispatch(setActiveIndex(1))),
  }).map(facts => new EpisodePlayer(facts));
  const stops = players.map(player => player.start());
  drawPictures([...players.map(({slot}) => slot), externalPlayback.slot]);
  externalPlayback.start();
  close = () => stops.forEach(stop => stop());
  await clockControls.advance(100);
  videos.find('phone.example/1').showFrame();
  videos.find('phone.example/1').moveTo(20);
  localAnalytics.clear();
  return {
    store,
    players,
    isOnTv: () => selectorIsExternalPlaybackOwning(store.getState()),
    async connect() {
      externalRouteControls.connect();
      await clockControls.advance(100);
      return videos.find('tv.example/1');
    },
  };
}

/** Who can be heard. */
const playing = () =>
  videos
    .live()
    .filter(({playing: isPlaying}) => isPlaying)
    .map(({url}) => url);
const told = () =>
  localAnalytics
    .events()
    .filter(({name}) => name.startsWith('airplay'))
    .map(({name, parameters}) => `${name} ${String(parameters.position_sec)}`);

afterEach(() => {
  close();
  externalRouteControls.disconnect(2);
  videos.reset();
});

test('a television takes the episode over where it is, and the phone takes it back', async () => {
  const {players, connect, isOnTv} = await openSeries();
  const television = await connect();
  expect(television.position).toBeCloseTo(20, 0);
  television.showFrame();
  expect(playing()).toEqual(['https://tv.example/1']);
  television.moveTo(31);
  expect(players[0]!.progress.get().position).toBe(31);

  // It flickers.
  externalRouteControls.disconnect();
  await clockControls.advance(1_000);
  externalRouteControls.connect();
  await clockControls.advance(1_000);
  expect(isOnTv()).toBe(true);
  externalRouteControls.disconnect();
  await clockControls.advance(1_600);
  expect(isOnTv()).toBe(false);
  expect(playing()).toEqual(['https://phone.example/1']);
  expect(videos.find('phone.example/1').position).toBe(31);
  expect(told()).toEqual(['airplay_started 20', 'airplay_stopped 31']);
});

test('the viewer works the television from the phone, and finds a paused episode paused', async () => {
  const {connect} = await openSeries();
  const television = await connect();
  television.showFrame();
  externalPlayback.seek(40);
  externalPlayback.togglePaused('Player_Footer');
  await clockControls.advance(0);
  expect([television.position, playing()]).toEqual([40, []]);
  externalRouteControls.disconnect(2);
  await clockControls.advance(100);
  expect([videos.find('phone.example/1').position, playing()]).toEqual([40, []]);
});

test('the next episode follows on the television, also while the phone rests', async () => {
  const {connect, store} = await openSeries();
  const television = await connect();
  television.showFrame();
  appStateControls.set('background');
  expect(selectorEpisodeFinishedTrackData(store.getState())).toBeNull();
  television.end();
  await clockControls.advance(100);
  videos.find('tv.example/2').showFrame();
  expect(playing()).toEqual(['https://tv.example/2']);
  expect(told()).toEqual(['airplay_started 20', 'airplay_started 0']);
});

test('an episode that the television can’t play goes on on the phone after a second try', async () => {
  const {store, connect, isOnTv} = await openSeries();
  (await connect()).fail('Response code: 404');
  await clockControls.advance(100);
  expect(isOnTv()).toBe(true);
  await clockControls.advance(20_000);
  expect(isOnTv()).toBe(false);
  expect(playing()).toEqual(['https://phone.example/1']);
  expect(told()).toEqual(['airplay_failed 20']);
  store.dispatch(setActiveIndex(1));
  expect(isOnTv()).toBe(true);
});
