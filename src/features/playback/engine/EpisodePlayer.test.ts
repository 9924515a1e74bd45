/*
 * Runs eight episode players against a real app store while the tests steer time, network, app
 * state and the videos. openSeries builds the players without starting them; the open function it
 * returns starts them all, and showFirstEpisode goes on until the first two pictures are there. A
 * test then swipes, taps, or makes a video fail, stall or end, and advances the clock so that
 * timers and promises can run. Results are read from the live videos, the players' views and the
 * recorded analytics events. closeSeries is shared by the whole module and is called after each
 * test, so a test has to open a series before it finishes.
 */
import {EPlayerModals} from '#/core/constants/enumerations/EPlayerModals';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {clearAllConfigOverrides, setConfigOverride} from '#/core/storage/configOverrides';
import {storage} from '#/core/storage/storage';
import {ROOT_KEY} from '#/core/store/persistHealth';
import {findLastPlace} from '#/features/library/history/placeNotes';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {networkControls} from '#/platform/network/network';
import {videos} from '#/platform/video/expoVideoStandIn';
import {VideoErrorCode} from '#/platform/video/VideoFailure';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized, setRemoteConfigInit} from '#/state/app/appSlice';
import {selectorIsModalVisibleByName} from '#/state/app/modalsSelectors';
import {closeModal, openModal} from '#/state/app/modalsSlice';
import {selectorEpisodeFinishedTrackData} from '#/state/catalogue/seriesSelectors';
import {getWatchSeriesHistoryByIdRequest} from '#/state/library/watchHistoryRequests';
import {selectorByteCdnPenaltyUntil} from '#/state/playback/playerSelectors';
import {setActiveIndex, setPlaybackQuality} from '#/state/playback/playerSlice';
import {getAgeConfirmedSeriesIdsRequest} from '#/state/profile/userRequests';
import {episodeFacts} from '#tests/episodeFacts';

import {type EpisodeCell, type VideoEnd} from '../controls/EpisodeCell';
import {type Playlist} from '../playlist/Playlist';
import {seriesPlaylist} from '../playlist/seriesPlaylist';
import {fileCopy} from '../source/Copy';
import {drawPictures} from './drawPictures';
import {EpisodePlayer} from './EpisodePlayer';

/** As the device words them. */
const FAILURES = {
  cdn: 'Source error Response code: 404',
  decoder: 'MediaCodecVideoRenderer error, index=0 Decoder init failed',
  network: 'Source error Unable to connect',
  unknown: 'Unexpected runtime error',
};

/**
 * The position ends each address, so a test can pick a video by its ending, and the host tells
 * which copy is playing. There is no byte address for 480p, so asking for that quality leads to
 * the plain file.
 */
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

/**
 * Set anew by each open(). Some tests call it themselves and the clean-up calls it once more, so
 * stopping a player twice has to be harmless.
 */
let closeSeries: () => void;

/** A series of 8 episodes whose cells are all mounted, on videos that do what the test says. */
async function openSeries(fields: Partial<SeriesRecord> = {}, cell: Partial<EpisodeCell> = {}) {
  // Each call makes a new store, while the storage beneath outlives it: a test that calls
  // openSeries twice plays an app that was closed and started again.
  const {store} = createAppStore();
  await clockControls.advance(0);
  store.dispatch(setIsBytePlusInitialized(true));
  store.dispatch(setRemoteConfigInit(true));
  const series = {id: 's', videoId: 's', name: 'Series', coverUrl: '', status: 'prod', ...fields} as const;
  const ends: VideoEnd[] = [];
  const episodes = Array.from({length: 8}, (_, index) => episode(index + 1));
  // The cell's overrides come last, so a test can bring its own playlist or route. One that brings
  // its own onVideoEnd leaves the ends list empty.
  const facts = episodeFacts(series, episodes, {onVideoEnd: end => void ends.push(end), ...cell});
  const players = facts.map(fact => new EpisodePlayer(fact));
  // Kept apart from the building so that a test can queue failures, choose the active index or
  // load a history before the first player looks at any of them.
  const open = () => {
    const stops = players.map(player => player.start());
    drawPictures(players.map(({slot}) => slot));
    closeSeries = () => stops.forEach(stop => stop());
  };
  return {store, ends, facts, players, open, first: players[0]!};
}

type Opened = Awaited<ReturnType<typeof openSeries>>;

/** The first episode has its picture, then its neighbours have theirs. */
async function showFirstEpisode({open}: Opened) {
  open();
  // A neighbour gets its video only after the episode in view has shown a frame, so looking for
  // the second one earlier would find nothing.
  await clockControls.advance(50);
  videos.find('/1').showFrame();
  await clockControls.advance(50);
  videos.find('/2').showFrame();
}

/** Whether the device is online is asked before anything else happens. */
async function fail(ending: string, type: keyof typeof FAILURES) {
  // The video fails with the device's wording and not with the type, so the sorting of messages
  // into types is tested along with the recovery.
  videos.find(ending).fail(FAILURES[type]);
  await clockControls.advance(0);
}

/**
 * The index counts from 0 and the addresses from 1: swipeTo(opened, 1) brings the video ending in
 * /2 into view. The players hear of it through their store subscription.
 */
const swipeTo = ({store}: Opened, index: number) => store.dispatch(setActiveIndex(index));
/**
 * Lists the endings of the live videos that have been told to play, so two playing at once would
 * show up as two entries. Advancing by 0 lets queued promises settle without moving any timer.
 */
async function playing() {
  await clockControls.advance(0);
  return videos
    .live()
    .filter(({isPlayWanted}) => isPlayWanted)
    .map(({url}) => url.split('/').pop());
}
/**
 * Gives the parameters of the matching events in the order they were sent. Numbers arrive as
 * strings, which is why the tests compare with '1' or '2'.
 */
const events = (name: string) =>
  localAnalytics
    .events()
    .filter(event => event.name === name)
    .map(({parameters}) => parameters);

// A test may end with the app in the background, so each one starts by bringing it back to the
// front and with an empty event list.
beforeEach(() => {
  localAnalytics.clear();
  appStateControls.set('active');
});
// The players stop first, so that resetting the videos and the network can't set them going again.
// The two seconds at the end let leftover timers run out here and not in the next test.
afterEach(async () => {
  closeSeries();
  videos.reset();
  networkControls.reset();
  clearAllConfigOverrides();
  await clockControls.advance(2_000);
});

// Covers the loading order and the handover: a full second without a frame still leaves one live
// video, and the second comes only after the first has its picture.
test('the next episode waits with its picture and plays in the moment of the swipe', async () => {
  const opened = await openSeries();
  const {players, open} = opened;
  open();
  await clockControls.advance(1_000);
  // Nobody takes the line from the episode in view.
  expect(videos.live()).toHaveLength(1);
  videos.find('/1').showFrame();
  await clockControls.advance(50);
  videos.find('/2').showFrame();
  expect(await playing()).toEqual(['1']);

  // The second video already has its frame, so no time may pass here: playing() advances the clock
  // by 0 and must find the new episode playing and the old one paused.
  swipeTo(opened, 1);
  expect(await playing()).toEqual(['2']);
  expect(players[1]?.view.get()).toMatchObject({paused: false, showPoster: false, loaderStage: 'none'});
  expect(events('episode_start').map(({episode_number}) => episode_number)).toEqual(['1', '2']);
});

test('a player that is closed after its last episode ended stays closed', async () => {
  const opened = await openSeries();
  await showFirstEpisode(opened);
  videos.find('/1').end();
  // Leaving the view may seek an episode that is nearly over back to its start. That seek must not
  // bring a video back once the player has been stopped.
  closeSeries();
  await clockControls.advance(3_000);
  expect(videos.live()).toHaveLength(0);
});

test('three players live at rest, five while the viewer swipes fast', async () => {
  const opened = await openSeries();
  await showFirstEpisode(opened);
  // Each step leaves 120 ms for a swipe, too little for everything behind the viewer to be
  // released at once, hence the looser limit of five.
  for (let index = 1; index < 8; index++) {
    swipeTo(opened, index);
    await clockControls.advance(60);
    videos.find(`/${index + 1}`).showFrame();
    await clockControls.advance(60);
    expect(videos.live().length).toBeLessThanOrEqual(5);
  }
  // Index 4 is the fifth episode. The frames are shown in loading order, the one in view, the
  // next, then the previous, because each waits for the one before it.
  swipeTo(opened, 4);
  for (const ending of ['/5', '/6', '/4']) {
    await clockControls.advance(60);
    videos.find(ending).showFrame();
  }
  // After a rest only the episode in view and its two neighbours may keep a video.
  await clockControls.advance(2_000);
  expect(
    videos
      .live()
      .map(({url}) => url.slice(-1))
      .sort(),
  ).toEqual(['4', '5', '6']);
});

test('an episode that the device has no player for is told of', async () => {
  const opened = await openSeries();
  // Ten errors are queued so that the retries run into one as well, and not just the first
  // attempt.
  videos.failures.push(...Array.from({length: 10}, () => new Error('no decoder')));
  opened.open();
  await clockControls.advance(5_000);
  expect(opened.first.view.get().loadError).toEqual({type: 'unknown'});
});

describe('a failing episode', () => {
  // The last column holds the wait in milliseconds before the next attempt and the copy it uses. A
  // missing file moves to the plain copy at once, while the other failures give the same copy a
  // second chance after one second.
  test.each([
    ['missing on the vendor’s copy', 'cdn', [0, 'plain']],
    ['undecodable', 'decoder', [1_000, 'byte']],
    ['interrupted', 'network', [1_000, 'byte']],
    ['for unknown reasons', 'unknown', [1_000, 'byte']],
  ] as const)('%s comes back at its place', async (_, type, [delay, copy]) => {
    const opened = await openSeries();
    await showFirstEpisode(opened);
    // A place other than 0 is needed here: a replacement that forgot it would start at 0 and look
    // right otherwise.
    videos.find('/1').moveTo(12);
    await fail('/1', type);
    // The extra 100 ms put the check safely behind the moment the retry is due.
    await clockControls.advance(delay + 100);
    const player = videos.find('/1');
    expect(player).toMatchObject({position: 12, isPlayWanted: true});
    expect(player.url).toContain(`//${copy}.`);
  });

  test('has a retry for each copy, then the viewer decides', async () => {
    const opened = await openSeries();
    const {first, store} = opened;
    opened.open();
    const copies: string[] = [];
    // The 1,100 ms in each round outlast the one-second wait before a retry, so each round meets a
    // new video and makes it fail.
    for (let attempt = 0; attempt < 4; attempt++) {
      await clockControls.advance(1_100);
      copies.push(videos.find('/1').url.slice(8, 13));
      await fail('/1', 'decoder');
    }
    // Ten more seconds show that no fifth attempt starts by itself.
    await clockControls.advance(10_000);
    expect(copies).toEqual(['byte.', 'byte.', 'plain', 'plain']);
    expect(first.view.get()).toMatchObject({
      loadError: {type: 'decoder', code: VideoErrorCode.Decoder},
      loaderStage: 'none',
      paused: true,
    });
    // One outcome for each of the four failures: again on the first copy, over to the plain one,
    // again on that, then the error is shown.
    expect(events('player_error').map(({outcome}) => outcome)).toEqual([
      'retry',
      'fallback',
      'retry',
      'error_shown',
    ]);
    // The whole load is reported once, when it is given up. The count of 2 covers the two retries;
    // the change of copy is told separately by fallback_used.
    expect(events('player_load_result')).toEqual([
      expect.objectContaining({result: 'error', retry_count: '2', fallback_used: 'true'}),
    ]);

    // The viewer's retry begins the series of attempts from the top, so it asks for the byte copy
    // again although the plain one was tried last.
    first.retryFromLoadError('double_tap');
    expect(first.view.get()).toMatchObject({loadError: null, loaderStage: 'loader'});
    await clockControls.advance(60);
    expect(videos.find('/1').url).toContain('//byte.');
    videos.find('/1').showFrame();
    expect(await playing()).toEqual(['1']);
    expect(events('message_action')).toEqual([expect.objectContaining({action: 'double_tap'})]);
    expect(selectorByteCdnPenaltyUntil(store.getState(), 's')).toBeUndefined();
  });

  test('keeps its series off the vendor’s copy for a while once the plain one has played', async () => {
    const opened = await openSeries();
    const {store} = opened;
    opened.open();
    await clockControls.advance(50);
    await fail('/1', 'cdn');
    await clockControls.advance(60);
    // The frame from the plain copy is what proves that the other copy was at fault; from then on
    // the neighbour is loaded from the plain one without trying the other first.
    videos.find('/1').showFrame();
    await clockControls.advance(60);
    expect(videos.find('/2').url).toContain('//plain.');

    // The penalty is over when its minutes are.
    await clockControls.advance(10 * 60_000);
    // The time is still in the store after it has passed. It ends the penalty by being compared
    // with the clock and not by being removed, so the check has to be on the copy that is chosen.
    expect(selectorByteCdnPenaltyUntil(store.getState(), 's')).toBeDefined();
    // The sixth episode has had no video so far, so its copy is chosen now, after the penalty has
    // run out.
    swipeTo(opened, 5);
    await clockControls.advance(60);
    expect(videos.find('/6').url).toContain('//byte.');
  });

  test('doesn’t keep the viewer from another quality afterwards', async () => {
    const opened = await openSeries();
    opened.open();
    await clockControls.advance(50);
    await fail('/1', 'cdn');
    await clockControls.advance(60);
    videos.find('/1').showFrame();
    // Just before this, the 720p file was taken from the plain copy. A quality the viewer picks is
    // looked for on the byte copy all the same.
    opened.store.dispatch(setPlaybackQuality('1080p'));
    await clockControls.advance(0);
    expect(videos.find('/hd/1').url).toContain('//byte.');
    opened.store.dispatch(setPlaybackQuality('720p'));
  });

  test('next to the one in view is ready on its other copy when the viewer comes', async () => {
    const opened = await openSeries();
    await showFirstEpisode(opened);
    // The second episode fails while it is only a neighbour. It changes its copy out of sight,
    // which is why no player_error is expected further down.
    await fail('/2', 'cdn');
    await clockControls.advance(60);
    videos.find('/2').showFrame();
    swipeTo(opened, 1);
    expect(videos.find('/2').url).toContain('//plain.');
    expect(await playing()).toEqual(['2']);
    expect(events('player_error')).toEqual([]);

    // Where that fails too, the viewer's own attempt begins.
    await clockControls.advance(60);
    // The third episode fails twice before anyone looks at it. Those failures must not count
    // against the viewer, who gets a fresh attempt on arriving and no error.
    await fail('/3', 'cdn');
    await clockControls.advance(60);
    await fail('/3', 'cdn');
    await clockControls.advance(60);
    swipeTo(opened, 2);
    await clockControls.advance(1_100);
    videos.find('/3').showFrame();
    expect(await playing()).toEqual(['3']);
  });

  test('waits for the network and uses up no retry meanwhile', async () => {
    const opened = await openSeries();
    opened.open();
    await clockControls.advance(50);
    // The device goes offline before the failure, so the failure is put down to the network and
    // the player waits instead of counting a retry.
    networkControls.setOnline(false);
    await fail('/1', 'network');
    await clockControls.advance(60_000);
    expect(videos.live()).toHaveLength(0);
    expect(opened.first.view.get()).toMatchObject({loaderStage: 'hint', loadError: null});
    networkControls.setOnline(true);
    // The first step lets the news of the network get through, the second gives the new video time
    // to appear.
    await clockControls.advance(0);
    await clockControls.advance(60);
    videos.find('/1').showFrame();
    expect(await playing()).toEqual(['1']);
    // A whole minute offline leaves this single event. A 'retry' among them would mean that
    // attempts were spent while none could succeed.
    expect(events('player_error').map(({outcome}) => outcome)).toEqual(['wait_network']);
  });

  test('keeps its copy when the network was away for a moment', async () => {
    const opened = await openSeries();
    await showFirstEpisode(opened);
    // Without these two lines the same failure would move the neighbour to the plain copy. A
    // network that was away just now explains the failure well enough, so the copy isn't blamed.
    networkControls.setOnline(false);
    networkControls.setOnline(true);
    await fail('/2', 'cdn');
    await clockControls.advance(60);
    expect(videos.find('/2').url).toContain('//byte.');
  });

  test('that stays silent counts as failed', async () => {
    const opened = await openSeries();
    opened.open();
    // Just over twenty seconds with neither a frame nor an error: the silence itself is taken as a
    // failure and gets a retry like others.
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
    await fail('/1', 'cdn');
    // The waits double, counted from each failure. For 1,000 ms, nothing is live after 800 and the
    // next attempt is there after 1,200. With the first failure above that makes four, and the
    // fourth is shown to the viewer.
    for (const delay of [1_000, 2_000, 4_000]) {
      await clockControls.advance(delay - 200);
      expect(videos.live()).toHaveLength(0);
      await clockControls.advance(400);
      await fail('/1', 'cdn');
    }
    await clockControls.advance(0);
    expect(opened.first.view.get().loadError?.type).toBe('cdn');
  });
});

test('a load is reported when it took the viewer’s time', async () => {
  const opened = await openSeries();
  opened.open();
  await clockControls.advance(1_200);
  expect(opened.first.view.get().loaderStage).toBe('loader');
  videos.find('/1').showFrame();
  // The sixth episode gets no frame, so swiping away three seconds later reports its load as
  // 'left'.
  swipeTo(opened, 5);
  await clockControls.advance(3_000);
  swipeTo(opened, 0);
  // Rounds milliseconds to tenths of a second, so a few milliseconds don't matter: 1,200 becomes
  // 12 and 3,000 becomes 30.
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
  // The frame arrives while nobody is looking. Coming back must not start the wait for a picture
  // anew, which six seconds would be long enough to reveal.
  videos.find('/1').showFrame();
  appStateControls.set('active');
  await clockControls.advance(6_000);
  expect(opened.first.view.get()).toMatchObject({loaderStage: 'none', paused: false});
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
  // The history is in the store before the players start, so the second episode opens at 33
  // straight away and needs no seek later.
  opened.store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled(entry, argument));
  swipeTo(opened, 1);
  opened.open();
  await clockControls.advance(60);
  expect(videos.find('/2').position).toBe(33);
  videos.find('/2').showFrame();
  await clockControls.advance(60);
  // The entry has a time for the second episode only, so its neighbour begins at 0.
  expect(videos.find('/3').position).toBe(0);
});

test('an app that ended without a word goes on to the second, unless the history has heard more since', async () => {
  const killed = await openSeries();
  await showFirstEpisode(killed);
  // No step of the test saves this place. The next store has to find it in what was written while
  // the episode played, with its fraction intact.
  videos.find('/1').moveTo(17.4);
  closeSeries();

  const reopened = await openSeries();
  reopened.open();
  await clockControls.advance(60);
  expect(videos.find('/1').position).toBe(17.4);
  closeSeries();

  // Here the history comes from the server alone.
  storage.remove(ROOT_KEY);
  const later = await openSeries();
  // This entry counts as the later word and names no time for the episode, so it begins at 0 and
  // not at 17.4.
  const entry = {id: 's', updatedAt: '2027-01-01', currentEpisode: 1, finished: false, isAlternative: false};
  const argument = {userId: 'u', videoId: 's'};
  later.store.dispatch(getWatchSeriesHistoryByIdRequest.fulfilled(entry, argument));
  later.open();
  await clockControls.advance(60);
  expect(videos.find('/1').position).toBe(0);
});

test('another quality takes over at the same place, and a paused episode stays paused', async () => {
  const opened = await openSeries();
  const {first, store} = opened;
  await showFirstEpisode(opened);
  videos.find('/1').moveTo(20);
  first.setPaused(true);
  // The change comes while the episode is paused at 20. The new video has to take over both the
  // place and the pause, or the film would start by itself.
  store.dispatch(setPlaybackQuality('1080p'));
  await clockControls.advance(0);
  expect(videos.find('/hd/1')).toMatchObject({position: 20, isPlayWanted: false});
  expect(first.view.get().isSwitchingQuality).toBe(true);
  // The last picture stays up meanwhile.
  expect([first.view.get().showPoster, videos.find('byte.example/1').isReleased]).toEqual([false, false]);
  videos.find('/hd/1').showFrame();
  expect(first.view.get().isSwitchingQuality).toBe(false);
  await clockControls.advance(200);
  // Once the new picture is up, the old video is released and the neighbour is loaded in the new
  // quality too.
  expect(videos.live().map(({url}) => url.slice(-4))).toEqual(['hd/1', 'hd/2']);
  store.dispatch(setPlaybackQuality('480p'));
  expect(videos.find('/1').url).toContain('//plain.');
});

test('an episode ends once and hands on; in the background the last one waits', async () => {
  const opened = await openSeries();
  const {ends, players} = opened;
  await showFirstEpisode(opened);
  videos.find('/1').moveTo(60);
  videos.find('/1').end();
  // A video may tell its end twice. The second time must neither advance the list again nor send
  // another event.
  videos.find('/1').end();
  expect(ends).toEqual([{isLast: false, episodeId: 'e1'}]);
  expect(events('episode_finished')).toHaveLength(1);

  swipeTo(opened, 7);
  await clockControls.advance(60);
  videos.find('/8').showFrame();
  appStateControls.set('background');
  videos.find('/8').end();
  // The end of the last episode is held back while the app is in the background and handed over on
  // return, so the count stays at 1 until then.
  expect(ends).toHaveLength(1);
  appStateControls.set('active');
  expect(ends[1]).toEqual({isLast: true, episodeId: 'e8'});

  // The viewer may watch it again.
  players[7]?.setPaused(false);
  // Playing a finished episode first seeks to 0; otherwise it would start at its own end.
  expect(videos.find('/8')).toMatchObject({position: 0, isPlayWanted: true});
});

// With 60 seconds in all, 59.5 lies within the last second, so leaving sends the episode back to
// 0. At 40 the place is kept.
test.each([
  {left: 59.5, found: 0},
  {left: 40, found: 40},
])('who swiped on at $left of 60 seconds comes back to $found', async ({left, found}) => {
  const opened = await openSeries();
  await showFirstEpisode(opened);
  videos.find('/1').moveTo(left);
  swipeTo(opened, 1);
  await clockControls.advance(60);
  swipeTo(opened, 0);
  expect(await playing()).toEqual(['1']);
  expect(videos.find('/1').position).toBe(found);
});

test('who leaves the app after the last episode has left none, and begins anew', async () => {
  const opened = await openSeries();
  const {players, store} = opened;
  await showFirstEpisode(opened);
  swipeTo(opened, 7);
  await clockControls.advance(60);
  videos.find('/8').showFrame();
  const last = videos.find('/8');
  last.moveTo(59);
  last.end();
  // The last position told was 59; at the end the progress is moved to the full duration.
  expect(players[7]?.progress.get().position).toBe(60);
  // It was on its way.
  last.timeUpdateEventInterval = 1;
  // A position that arrives after the end must not make the finished episode look as if it were
  // still under way.
  last.moveTo(60);
  appStateControls.set('background');
  // Nothing is saved for a finished episode. A saved place at its end would greet the viewer with
  // the end again.
  players[7]?.handleHistory();
  expect(findLastPlace(store.getState(), 's')).toBeUndefined();
  expect(selectorEpisodeFinishedTrackData(store.getState())).toBeNull();
});

test('the background pauses what plays and nothing else starts again', async () => {
  const opened = await openSeries();
  const {first} = opened;
  await showFirstEpisode(opened);
  appStateControls.set('background');
  expect(await playing()).toEqual([]);
  appStateControls.set('active');
  expect(await playing()).toEqual(['1']);
  // The start is reported once for each visit; coming back from the background adds the second
  // event, marked by its place.
  expect(events('episode_start').map(({place}) => place)).toEqual(['Home', 'Background']);

  // From here on the pause is the viewer's own, and a trip to the background must not lift it.
  first.togglePaused('Player_Footer');
  appStateControls.set('background');
  appStateControls.set('active');
  expect(await playing()).toEqual([]);
});

test('an age-restricted series starts by no means before the viewer has confirmed', async () => {
  const opened = await openSeries({ageRestricted: true});
  const {store, first} = opened;
  const isAsked = () => selectorIsModalVisibleByName(EPlayerModals.AgeConfirmationModal)(store.getState());
  await showFirstEpisode(opened);
  expect([await playing(), isAsked()]).toEqual([[], true]);

  const cancel = () => store.dispatch(closeModal(EPlayerModals.AgeConfirmationModal));
  // Each way of starting is tried twice: with the question open it changes nothing, and after a
  // cancel it brings the question back. Between the two, the cancelled question must not return by
  // itself.
  for (const start of [
    () => first.togglePaused('Double_Tap'),
    () => first.togglePaused('Player_Footer'),
    () => first.togglePaused('Keyboard'),
    () => first.setPaused(false),
  ]) {
    start();
    expect(await playing()).toEqual([]);
    cancel();
    expect([await playing(), isAsked()]).toEqual([[], false]);
    start();
    expect([await playing(), isAsked()]).toEqual([[], true]);
  }

  // The confirmation reaches the store before the question closes, so the episode then plays
  // without another tap.
  store.dispatch(getAgeConfirmedSeriesIdsRequest.fulfilled(['s'], {userId: 'u'}));
  cancel();
  expect(await playing()).toEqual(['1']);
});

test('an offer waits for the picture, and the episode for the offer', async () => {
  const ask = jest.fn();
  // The offer claims to hold at all times, so the episode can play only because an offer that has
  // been asked no longer counts.
  const offer = {name: 'an offer', isOffer: true, holds: () => true, ask};
  const {open} = await openSeries({}, {playlist: {...seriesPlaylist, holds: [offer]}});
  open();
  await clockControls.advance(50);
  // Before the first frame the offer holds the episode but isn't asked yet: neither a video
  // playing nor a call.
  expect([await playing(), ask.mock.calls.length]).toEqual([[], 0]);
  videos.find('/1').showFrame();
  expect([await playing(), ask.mock.calls.length]).toEqual([['1'], 1]);
});

test('a modal holds the episode, the viewer’s own pause outlasts it', async () => {
  const opened = await openSeries();
  const {store, first} = opened;
  await showFirstEpisode(opened);
  const modal = {name: EPlayerModals.EpisodesModal};
  store.dispatch(openModal(modal));
  expect(await playing()).toEqual([]);
  store.dispatch(closeModal(modal.name));
  expect(await playing()).toEqual(['1']);
  // The viewer's pause is kept apart from the modal's hold, so closing the modal lifts the hold
  // and nothing else.
  first.setPaused(true);
  store.dispatch(openModal(modal));
  store.dispatch(closeModal(modal.name));
  expect(await playing()).toEqual([]);
});

test('who closes the app over an episode that is held comes back to it', async () => {
  const opened = await openSeries();
  const {store} = opened;
  await showFirstEpisode(opened);
  videos.find('/1').moveTo(2);
  store.dispatch(openModal({name: EPlayerModals.EpisodesModal}));
  // The second episode comes into view while the modal holds it and so doesn't play. Its arrival
  // alone has to be noted as the viewer's last place.
  swipeTo(opened, 1);
  expect(await playing()).toEqual([]);
  expect(findLastPlace(store.getState(), 's')).toMatchObject({episodeNumber: 2, position: 0});
});

test('short stalls stay hidden', async () => {
  const opened = await openSeries();
  const {first} = opened;
  await showFirstEpisode(opened);
  videos.find('/1').stall(true);
  // The two checks at 1,900 and 2,100 ms enclose the limit of two seconds. The end of a stall
  // shows at once.
  await clockControls.advance(1_900);
  expect(first.view.get().isBuffering).toBe(false);
  await clockControls.advance(200);
  expect(first.view.get().isBuffering).toBe(true);
  videos.find('/1').stall(false);
  expect(first.view.get().isBuffering).toBe(false);
});

test('a film that another app has silenced counts as paused, and a headset’s button plays it on', async () => {
  const opened = await openSeries();
  const {first, store} = opened;
  await showFirstEpisode(opened);
  await clockControls.advance(200);
  // The video is stopped directly, past its player, as another app or a headset would do it. The
  // player has to notice and show the pause.
  videos.find('/1').setPlayWanted(false);
  await clockControls.advance(200);
  expect(first.view.get().paused).toBe(true);
  videos.find('/1').setPlayWanted(true);
  await clockControls.advance(200);
  expect([first.view.get().paused, await playing()]).toEqual([false, ['1']]);

  // What holds the episode holds it for everybody.
  store.dispatch(openModal({name: EPlayerModals.EpisodesModal}));
  await clockControls.advance(200);
  // The same button as before, but now a modal is open, so the player has to pause the video
  // again.
  videos.find('/1').setPlayWanted(true);
  await clockControls.advance(200);
  expect(await playing()).toEqual([]);
});

test('a second list plays by its own rules, and rests while the other one is in front', async () => {
  const heard = jest.fn();
  const clips: Playlist = {
    ...seriesPlaylist,
    // This list stands at its first clip whatever the store says, has no holds, so the age
    // restriction doesn't stop it, and takes its video from a local file.
    selectActiveIndex: () => 0,
    holds: [],
    journal: {onStart: ({video}) => heard(video.chapterId)},
    resolveSource: ({chapterId}) => ({
      copies: [fileCopy(`file:///videos/${chapterId}`)],
      posterUrl: '',
      audioLanguage: 'en',
    }),
  };
  const feed = await openSeries({ageRestricted: true}, {playlist: clips});
  feed.open();
  const closeFeed = closeSeries;
  await clockControls.advance(60);
  videos.find('videos/e1').showFrame();
  await clockControls.advance(60);
  expect([await playing(), heard.mock.calls, events('episode_start')]).toEqual([['e1'], [['e1']], []]);
  // The other list's swipes are none of its business.
  swipeTo(feed, 5);
  await clockControls.advance(60);
  expect(videos.live().map(({url}) => url.slice(-2))).toEqual(['e1', 'e2']);

  videos.find('videos/e1').moveTo(9);
  // Taking the focus away is what a screen opening on top does to the cells beneath.
  for (const [index, player] of feed.players.entries())
    player.setFacts({...feed.facts[index]!, isFocused: false});
  const series = feed.facts.map(fact => new EpisodePlayer({...fact, playlist: seriesPlaylist}));
  const stops = series.map(player => player.start());
  await clockControls.advance(2_200);
  // The store's index is 5, so the series loads its sixth episode, whose neighbours still wait for
  // its frame. The clips have given up their videos.
  expect(videos.live().map(({url}) => url.split('/').pop())).toEqual(['6']);
  stops.forEach(stop => stop());

  // Back in front the clip goes on from its place.
  for (const [index, player] of feed.players.entries()) player.setFacts(feed.facts[index]!);
  await clockControls.advance(60);
  // The clip's video was released in between, so the place must have been kept by the player and
  // not by the video.
  expect(videos.find('videos/e1')).toMatchObject({position: 9, isPlayWanted: true});
  closeFeed();
});

test('the clips of a looping list begin at their start and go round', async () => {
  const finished: number[] = [];
  const journal = {onFinish: (_: unknown, {duration}: {duration: number}) => finished.push(duration)};
  const playlist: Playlist = {...seriesPlaylist, holds: [], journal, isLooping: true};
  // The route asks for a start at 9 seconds, which a looping list ignores.
  const opened = await openSeries({}, {playlist, route: {series: {videoId: 's'}, startPositionSec: 9}});
  await showFirstEpisode(opened);
  const clip = videos.find('/1');
  expect(clip).toMatchObject({position: 0, isPlayWanted: true});

  clip.moveTo(59);
  clip.end();
  await clockControls.advance(0);
  // The same video goes round: it is sent back to 0 and stays told to play, with no new load in
  // between.
  expect(clip).toMatchObject({position: 0, isPlayWanted: true});
  clip.moveTo(59);
  clip.end();
  // Each round counts as a finish, so two ends give two reports of the full 60 seconds.
  expect(finished).toEqual([60, 60]);
  expect(opened.first.view.get()).toMatchObject({paused: false, showPoster: false});
});
