import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {networkControls} from '#/platform/network/network';
import {LoadState, PlaybackState, VideoErrorCode} from '#/platform/video/VideoEngine';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized, setRemoteConfigInit} from '#/state/app/appSlice';
import {selectorIsModalVisibleByName} from '#/state/app/modalsSelectors';
import {closeModal, openModal} from '#/state/app/modalsSlice';
import {getWatchSeriesHistoryByIdRequest} from '#/state/library/watchHistoryRequests';
import {selectorByteCdnPenaltyUntil} from '#/state/playback/playerSelectors';
import {setActiveIndex, setPlaybackQuality} from '#/state/playback/playerSlice';
import {getAgeConfirmedSeriesIdsRequest} from '#/state/profile/userRequests';

import {type EpisodeCell, type VideoEnd} from '../controls/EpisodeCell';
import {EpisodePlayer} from './EpisodePlayer';
import {FakeVideoEngine} from './FakeVideoEngine';

const OTHER_CODE = -1;

const episode = (position: number): EpisodeRecord => ({
  id: `e${position}`,
  chapterId: `e${position}`,
  position,
  videoUrl: `https://plain.example/${position}`,
  byteVideoUrls: {
    '720p': `https://byte.example/${position}`,
    '1080p': `https://byte.example/hd/${position}`,
  },
});

let closeSeries: () => void;

/** A series of 8 episodes whose cells are all mounted, on an engine that does what the test says. */
async function openSeries(fields: Partial<SeriesRecord> = {}, cell: Partial<EpisodeCell> = {}) {
  const {store} = createAppStore();
  await clockControls.advance(0);
  store.dispatch(setIsBytePlusInitialized(true));
  store.dispatch(setRemoteConfigInit(true));
  const series = {id: 's', videoId: 's', name: 'Series', coverUrl: '', status: 'prod', ...fields} as const;
  const engine = new FakeVideoEngine();
  const ends: VideoEnd[] = [];
  const episodes = Array.from({length: 8}, (_, index) => episode(index + 1));
  const facts = episodes.map((video, index) => ({
    video,
    nextEpisode: episodes[index + 1],
    series,
    index,
    isLast: index === episodes.length - 1,
    onVideoEnd: (end: VideoEnd) => void ends.push(end),
    route: {series, place: 'Home'},
    isFocused: true,
    toastTopOffset: 0,
    ...cell,
  }));
  const players = facts.map(fact => new EpisodePlayer({store, engine, viewId: fact.video.chapterId}, fact));
  const open = () => {
    const stops = players.map(player => player.start());
    for (const player of players) player.setViewLoaded();
    closeSeries = () => stops.forEach(stop => stop());
  };
  return {store, engine, ends, facts, players, open, first: players[0]!};
}

type Opened = Awaited<ReturnType<typeof openSeries>>;

/** The first episode has its picture, then its neighbours have theirs. */
async function showFirstEpisode({engine, open}: Opened) {
  open();
  await clockControls.advance(50);
  engine.find('/1').showFrame();
  await clockControls.advance(50);
  engine.find('/2').showFrame();
}

/** Whether the device is online is asked before anything else happens. */
async function fail({engine}: Opened, ending: string, code: number) {
  engine.find(ending).fail(code);
  await clockControls.advance(0);
}

const swipeTo = ({store}: Opened, index: number) => store.dispatch(setActiveIndex(index));
const playing = ({engine}: Opened) =>
  engine.livePlayers.filter(({isPlaying}) => isPlaying).map(({source}) => source?.url.split('/').pop());
const events = (name: string) =>
  localAnalytics
    .events()
    .filter(event => event.name === name)
    .map(({parameters}) => parameters);

beforeEach(() => {
  localAnalytics.clear();
  appStateControls.set('active');
});
afterEach(async () => {
  closeSeries();
  networkControls.reset();
  clearAllConfigOverrides();
  await clockControls.advance(2_000);
});

test('the next episode waits with its picture and plays in the moment of the swipe', async () => {
  const opened = await openSeries();
  const {engine, players, open} = opened;
  open();
  await clockControls.advance(1_000);
  // Nobody takes the line from the episode in view.
  expect(engine.livePlayers).toHaveLength(1);
  engine.find('/1').showFrame();
  await clockControls.advance(50);
  engine.find('/2').showFrame();
  expect(playing(opened)).toEqual(['1']);

  swipeTo(opened, 1);
  expect(playing(opened)).toEqual(['2']);
  expect(players[1]?.controls.get()).toMatchObject({paused: false, showPoster: false, loaderStage: 'none'});
  expect(events('episode_start').map(({episode_number}) => episode_number)).toEqual(['1', '2']);
});

test('a player that is closed after its last episode ended stays closed', async () => {
  const opened = await openSeries();
  await showFirstEpisode(opened);
  opened.engine.find('/1').end();
  closeSeries();
  await clockControls.advance(3_000);
  expect(opened.engine.livePlayers).toHaveLength(0);
});

test('three players live at rest, five while the viewer swipes fast', async () => {
  const opened = await openSeries();
  const {engine} = opened;
  await showFirstEpisode(opened);
  for (let index = 1; index < 8; index++) {
    swipeTo(opened, index);
    await clockControls.advance(60);
    engine.find(`/${index + 1}`).showFrame();
    await clockControls.advance(60);
    expect(engine.livePlayers.length).toBeLessThanOrEqual(5);
  }
  swipeTo(opened, 4);
  for (const ending of ['/5', '/6', '/4']) {
    await clockControls.advance(60);
    engine.find(ending).showFrame();
  }
  await clockControls.advance(2_000);
  expect(engine.livePlayers.map(({source}) => source?.url.slice(-1)).sort()).toEqual(['4', '5', '6']);
});

test('a view that the engine does not know yet is tried three times, another failure is told', async () => {
  const unknown = () => new Error('unknown instanceId: 1');
  const opened = await openSeries();
  opened.engine.failures.push(unknown(), unknown());
  opened.open();
  await clockControls.advance(360);
  expect(playing(opened)).toEqual(['1']);
  closeSeries();

  const failing = await openSeries();
  failing.engine.failures.push(...Array.from({length: 10}, () => new Error('no decoder')));
  failing.open();
  await clockControls.advance(5_000);
  expect(failing.first.controls.get().loadError).toEqual({type: 'unknown'});
});

describe('a failing episode', () => {
  test.each([
    ['missing on the vendor’s copy', VideoErrorCode.Http, [0, 'plain']],
    ['undecodable', VideoErrorCode.Decoder, [1_000, 'byte']],
    ['interrupted', VideoErrorCode.Network, [1_000, 'byte']],
    ['for unknown reasons', OTHER_CODE, [1_000, 'byte']],
  ] as const)('%s comes back at its place', async (_, code, [delay, copy]) => {
    const opened = await openSeries();
    await showFirstEpisode(opened);
    opened.engine.find('/1').moveTo(12);
    await fail(opened, '/1', code);
    await clockControls.advance(delay + 100);
    const player = opened.engine.find('/1');
    expect(player).toMatchObject({position: 12, isPlaying: true});
    expect(player.source?.url).toContain(`//${copy}.`);
  });

  test('has a retry for each copy, then the viewer decides', async () => {
    const opened = await openSeries();
    const {engine, first, store} = opened;
    opened.open();
    const copies: string[] = [];
    for (let attempt = 0; attempt < 4; attempt++) {
      await clockControls.advance(1_100);
      copies.push(engine.find('/1').source!.url.slice(8, 13));
      await fail(opened, '/1', VideoErrorCode.Decoder);
    }
    await clockControls.advance(10_000);
    expect(copies).toEqual(['byte.', 'byte.', 'plain', 'plain']);
    expect(first.controls.get()).toMatchObject({
      loadError: {type: 'decoder', code: VideoErrorCode.Decoder},
      loaderStage: 'none',
      paused: true,
    });
    expect(events('player_error').map(({outcome}) => outcome)).toEqual([
      'retry',
      'fallback',
      'retry',
      'error_shown',
    ]);
    expect(events('player_load_result')).toEqual([
      expect.objectContaining({result: 'error', retry_count: '2', fallback_used: 'true'}),
    ]);

    first.doubleTap();
    expect(first.controls.get()).toMatchObject({loadError: null, loaderStage: 'loader'});
    await clockControls.advance(60);
    expect(engine.find('/1').source?.url).toContain('//byte.');
    engine.find('/1').showFrame();
    expect(playing(opened)).toEqual(['1']);
    expect(events('message_action')).toEqual([expect.objectContaining({action: 'double_tap'})]);
    expect(selectorByteCdnPenaltyUntil(store.getState(), 's')).toBeUndefined();
  });

  test('keeps its series off the vendor’s copy for a while once the plain one has played', async () => {
    const opened = await openSeries();
    const {engine, store} = opened;
    opened.open();
    await clockControls.advance(50);
    await fail(opened, '/1', VideoErrorCode.Http);
    await clockControls.advance(60);
    engine.find('/1').showFrame();
    await clockControls.advance(60);
    expect(engine.find('/2').source?.url).toContain('//plain.');

    // The penalty is over when its minutes are.
    await clockControls.advance(10 * 60_000);
    expect(selectorByteCdnPenaltyUntil(store.getState(), 's')).toBeDefined();
    swipeTo(opened, 5);
    await clockControls.advance(60);
    expect(engine.find('/6').source?.url).toContain('//byte.');
  });

  test('next to the one in view is ready on its other copy when the viewer comes', async () => {
    const opened = await openSeries();
    await showFirstEpisode(opened);
    await fail(opened, '/2', VideoErrorCode.Http);
    await clockControls.advance(60);
    opened.engine.find('/2').showFrame();
    swipeTo(opened, 1);
    expect(opened.engine.find('/2').source?.url).toContain('//plain.');
    expect(playing(opened)).toEqual(['2']);
    expect(events('player_error')).toEqual([]);

    // Where that fails too, the viewer's own attempt begins.
    await clockControls.advance(60);
    await fail(opened, '/3', VideoErrorCode.Http);
    await clockControls.advance(60);
    await fail(opened, '/3', VideoErrorCode.Http);
    await clockControls.advance(60);
    swipeTo(opened, 2);
    await clockControls.advance(1_100);
    opened.engine.find('/3').showFrame();
    expect(playing(opened)).toEqual(['3']);
  });

  test('waits for the network and uses up no retry meanwhile', async () => {
    const opened = await openSeries();
    opened.open();
    await clockControls.advance(50);
    networkControls.setOnline(false);
    await fail(opened, '/1', VideoErrorCode.Offline);
    await clockControls.advance(60_000);
    expect(opened.engine.livePlayers).toHaveLength(0);
    expect(opened.first.controls.get()).toMatchObject({loaderStage: 'hint', loadError: null});
    networkControls.setOnline(true);
    await clockControls.advance(60);
    opened.engine.find('/1').showFrame();
    expect(playing(opened)).toEqual(['1']);
    expect(events('player_error').map(({outcome}) => outcome)).toEqual(['wait_network']);
  });

  test('that stays silent counts as failed', async () => {
    const opened = await openSeries();
    opened.open();
    await clockControls.advance(20_100);
    expect(events('player_error')).toEqual([
      expect.objectContaining({error_message: 'open_timeout', outcome: 'retry'}),
    ]);
  });

  test('is tried a few times, ever later, while the policy is off', async () => {
    setConfigOverride('player_load_fallback', '{"enabled":false}');
    const opened = await openSeries();
    opened.open();
    await clockControls.advance(100);
    await fail(opened, '/1', VideoErrorCode.Http);
    for (const delay of [1_000, 2_000, 4_000]) {
      await clockControls.advance(delay - 200);
      expect(opened.engine.livePlayers).toHaveLength(0);
      await clockControls.advance(400);
      await fail(opened, '/1', VideoErrorCode.Http);
    }
    await clockControls.advance(0);
    expect(opened.first.controls.get().loadError?.type).toBe('cdn');
  });
});

test('a load is reported when it took the viewer’s time', async () => {
  const opened = await openSeries();
  opened.open();
  await clockControls.advance(1_200);
  expect(opened.first.controls.get().loaderStage).toBe('loader');
  opened.engine.find('/1').showFrame();
  swipeTo(opened, 5);
  await clockControls.advance(3_000);
  swipeTo(opened, 0);
  const waits = events('player_load_result').map(({result, load_time}) => [
    result,
    Math.round(Number(load_time) / 100),
  ]);
  expect(waits).toEqual([
    ['success', 12],
    ['left', 30],
  ]);
});

test('an episode whose picture came in the background shows no loader to who comes back', async () => {
  const opened = await openSeries();
  opened.open();
  await clockControls.advance(50);
  appStateControls.set('background');
  opened.engine.find('/1').showFrame();
  appStateControls.set('active');
  await clockControls.advance(6_000);
  expect(opened.first.controls.get()).toMatchObject({loaderStage: 'none', paused: false});
});

test('an episode goes on where the viewer left it', async () => {
  const opened = await openSeries();
  const entry = {
    id: 's',
    updatedAt: '2027-01-01T00:00:00.000Z',
    currentEpisode: 2,
    finished: false,
    isAlternative: false,
    episodes: [{chapterId: 'e2', currentEpisode: 2, time: 33}],
  };
  const argument = {userId: 'u', videoId: 's'};
  opened.store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled(entry, argument));
  swipeTo(opened, 1);
  opened.open();
  await clockControls.advance(60);
  expect(opened.engine.find('/2').position).toBe(33);
  opened.engine.find('/2').showFrame();
  await clockControls.advance(60);
  expect(opened.engine.find('/3').position).toBe(0);
});

test('an app that ended without a word goes on to the second, unless the history has heard more since', async () => {
  const killed = await openSeries();
  await showFirstEpisode(killed);
  killed.engine.find('/1').moveTo(17.4);
  closeSeries();

  const reopened = await openSeries();
  reopened.open();
  await clockControls.advance(60);
  expect(reopened.engine.find('/1').position).toBe(17.4);
  closeSeries();

  const later = await openSeries();
  const entry = {id: 's', updatedAt: '2027-01-01', currentEpisode: 1, finished: false, isAlternative: false};
  const argument = {userId: 'u', videoId: 's'};
  later.store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled(entry, argument));
  later.open();
  await clockControls.advance(60);
  expect(later.engine.find('/1').position).toBe(0);
});

test('another quality takes over at the same place, and a paused episode stays paused', async () => {
  const opened = await openSeries();
  const {engine, first, store} = opened;
  await showFirstEpisode(opened);
  engine.find('/1').moveTo(20);
  first.setPaused(true);
  store.dispatch(setPlaybackQuality('1080p'));
  expect(engine.find('/hd/1')).toMatchObject({position: 20, isPlaying: false});
  expect(first.controls.get().isSwitchingQuality).toBe(true);
  // The neighbour is ready in the new quality too.
  expect(engine.find('/hd/2').isPlaying).toBe(false);
  engine.find('/hd/1').showFrame();
  expect(first.controls.get().isSwitchingQuality).toBe(false);
  store.dispatch(setPlaybackQuality('480p'));
  expect(engine.find('/1').source?.url).toContain('//plain.');
});

test('an episode ends once and hands on; in the background the last one waits', async () => {
  const opened = await openSeries();
  const {engine, ends, players} = opened;
  await showFirstEpisode(opened);
  engine.find('/1').moveTo(60);
  engine.find('/1').end();
  engine.find('/1').end();
  expect(ends).toEqual([{isLast: false, episodeId: 'e1'}]);
  expect(events('episode_finished')).toHaveLength(1);

  swipeTo(opened, 7);
  await clockControls.advance(60);
  engine.find('/8').showFrame();
  appStateControls.set('background');
  engine.find('/8').end();
  expect(ends).toHaveLength(1);
  appStateControls.set('active');
  expect(ends[1]).toEqual({isLast: true, episodeId: 'e8'});

  // The viewer may watch it again.
  players[7]?.setPaused(false);
  expect(engine.find('/8')).toMatchObject({position: 0, isPlaying: true});
});

test('the background pauses what plays and nothing else starts again', async () => {
  const opened = await openSeries();
  const {first} = opened;
  await showFirstEpisode(opened);
  appStateControls.set('background');
  expect(playing(opened)).toEqual([]);
  appStateControls.set('active');
  expect(playing(opened)).toEqual(['1']);
  expect(events('episode_start').map(({place}) => place)).toEqual(['Home', 'Background']);

  first.togglePaused('Player_Footer');
  appStateControls.set('background');
  appStateControls.set('active');
  expect(playing(opened)).toEqual([]);
});

test('an age-restricted series starts by no means before the viewer has confirmed', async () => {
  const opened = await openSeries({ageRestricted: true});
  const {store, first} = opened;
  const isAsked = () => selectorIsModalVisibleByName(EPlayerModals.AgeConfirmationModal)(store.getState());
  await showFirstEpisode(opened);
  expect([playing(opened), isAsked()]).toEqual([[], true]);

  const cancel = () => store.dispatch(closeModal(EPlayerModals.AgeConfirmationModal));
  for (const start of [
    () => first.doubleTap(),
    () => first.togglePaused('Player_Footer'),
    () => first.togglePaused('Keyboard'),
    () => first.setPaused(false),
  ]) {
    start();
    expect(playing(opened)).toEqual([]);
    cancel();
    expect([playing(opened), isAsked()]).toEqual([[], false]);
    start();
    expect([playing(opened), isAsked()]).toEqual([[], true]);
  }

  store.dispatch(getAgeConfirmedSeriesIdsRequest.fulfilled(['s'], {userId: 'u'}));
  cancel();
  expect(playing(opened)).toEqual(['1']);
});

test('a modal holds the episode, the viewer’s own pause outlasts it', async () => {
  const opened = await openSeries();
  const {store, first} = opened;
  await showFirstEpisode(opened);
  const modal = {name: EPlayerModals.EpisodesModal};
  store.dispatch(openModal(modal));
  expect(playing(opened)).toEqual([]);
  store.dispatch(closeModal(modal.name));
  expect(playing(opened)).toEqual(['1']);
  first.setPaused(true);
  store.dispatch(openModal(modal));
  store.dispatch(closeModal(modal.name));
  expect(playing(opened)).toEqual([]);
});

test('short stalls stay hidden; refused sound asks for a tap', async () => {
  const opened = await openSeries();
  const {engine, first} = opened;
  await showFirstEpisode(opened);
  engine.find('/1').stall(LoadState.Stalled);
  await clockControls.advance(1_900);
  expect(first.controls.get().isBuffering).toBe(false);
  await clockControls.advance(200);
  expect(first.controls.get().isBuffering).toBe(true);
  engine.find('/1').stall(LoadState.Playable);
  expect(first.controls.get().isBuffering).toBe(false);

  engine.find('/1').tell(PlaybackState.Refused);
  expect(first.controls.get()).toMatchObject({paused: true, isTapNeeded: true});
  first.singleTap();
  expect(playing(opened)).toEqual(['1']);
});
