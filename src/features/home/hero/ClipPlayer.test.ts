import {FakeVideoEngine} from '#/features/playback/engine/FakeVideoEngine';
import {clockControls} from '#/platform/clock/clock';
import {LoadState, PlaybackState, VideoErrorCode} from '#/platform/video/VideoEngine';

import {type Clip, ClipPlayer} from './ClipPlayer';

const CLIP: Clip = {url: 'https://clips.test/one.mp4', startTime: 5, endTime: 30};

async function open(clip = CLIP) {
  const engine = new FakeVideoEngine();
  const events = {onTime: jest.fn(), onBuffering: jest.fn(), onEnd: jest.fn(), onFailed: jest.fn()};
  const clipPlayer = new ClipPlayer(engine, 'view', clip, true, events);
  await clockControls.advance(300);
  return {engine, events, clipPlayer, player: engine.players[0]!};
}

afterEach(() => clockControls.stopTimers());

test('a clip starts after a moment, ends once and can be left', async () => {
  const {engine, events, clipPlayer, player} = await open();
  expect([player.position, player.isPlaying]).toEqual([5, false]);
  await clockControls.advance(2_000);
  expect(player.isPlaying).toBe(true);

  player.moveTo(5);
  player.moveTo(12);
  expect(events.onTime.mock.calls).toEqual([[12, 30]]);
  player.moveTo(30.1);
  // A browser's player tells its time once more when it stops.
  player.moveTo(30.2);
  player.end();
  expect(events.onEnd).toHaveBeenCalledTimes(1);

  clipPlayer.close();
  await clockControls.advance(1_000);
  expect(engine.livePlayers).toHaveLength(0);
});

test('without an end of its own a clip runs as long as its file', async () => {
  const {events, player} = await open({url: CLIP.url, startTime: 0});
  player.moveTo(59);
  expect(events.onEnd).not.toHaveBeenCalled();
  player.moveTo(60);
  expect(events.onEnd).toHaveBeenCalled();
});

test.each([
  [
    'the engine has no player',
    async () => {
      const engine = new FakeVideoEngine();
      engine.failures.push(new Error('broken'));
      const onFailed = jest.fn();
      new ClipPlayer(engine, 'view', CLIP, true, {onTime() {}, onBuffering() {}, onEnd() {}, onFailed});
      await clockControls.advance(300);
      return onFailed;
    },
  ],
  [
    'the player fails',
    async () => {
      const {events, player} = await open();
      player.fail(VideoErrorCode.Http);
      return events.onFailed;
    },
  ],
  [
    'the picture never moves',
    async () => {
      const {events} = await open();
      await clockControls.advance(9_000);
      return events.onFailed;
    },
  ],
])('the item learns that %s', async (_, run) => {
  expect(await run()).toHaveBeenCalledTimes(1);
});

test('only a long stall shows, and a refused sound leaves the picture', async () => {
  const {events, player} = await open();
  player.stall(LoadState.Stalled);
  await clockControls.advance(2_100);
  expect(events.onBuffering).not.toHaveBeenCalled();
  player.moveTo(6);
  player.stall(LoadState.Stalled);
  await clockControls.advance(1_900);
  player.stall(LoadState.Playable);
  expect(events.onBuffering).not.toHaveBeenCalledWith(true);
  player.stall(LoadState.Stalled);
  await clockControls.advance(2_100);
  expect(events.onBuffering).toHaveBeenLastCalledWith(true);

  player.pause();
  player.tell(PlaybackState.Refused);
  expect(player.isPlaying).toBe(true);
});

test('who has already left never meets the player', async () => {
  const engine = new FakeVideoEngine();
  const events = {onTime() {}, onBuffering() {}, onEnd() {}, onFailed() {}};
  new ClipPlayer(engine, 'view', CLIP, true, events).close();
  await clockControls.advance(5_000);
  expect(engine.players).toHaveLength(0);
});
