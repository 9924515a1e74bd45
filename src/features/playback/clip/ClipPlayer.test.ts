import {clockControls} from '#/platform/clock/clock';
import {videos} from '#/platform/video/expoVideoStandIn';

import {drawPictures} from '../engine/drawPictures';
import {type Clip, type ClipOptions, ClipPlayer} from './ClipPlayer';

const CLIP: Clip = {url: 'https://clips.test/one.mp4', startTime: 5, endTime: 30};

async function open(clip = CLIP, options: ClipOptions = {}) {
  const events = {onTime: jest.fn(), onBuffering: jest.fn(), onEnd: jest.fn(), onFailed: jest.fn()};
  const player = new ClipPlayer();
  drawPictures([player.slot]);
  player.start(clip, options, events);
  await clockControls.advance(300);
  const video = videos.live().at(-1)!;
  return {events, player, video};
}

beforeEach(() => videos.reset());
afterEach(() => clockControls.stopTimers());

test('a clip starts after a moment, ends once and can be left', async () => {
  const {events, player, video} = await open(CLIP, {coverShowsMs: 2_000});
  video.showFrame();
  expect([video.position, video.isPlayWanted]).toEqual([5, false]);
  await clockControls.advance(2_000);
  expect(video.isPlayWanted).toBe(true);

  video.moveTo(5);
  video.moveTo(12);
  expect(events.onTime.mock.calls).toEqual([[12, 30]]);
  video.moveTo(30.1);
  // A player may tell its time once more when it stops.
  video.moveTo(30.2);
  video.end();
  expect(events.onEnd).toHaveBeenCalledTimes(1);

  player.stop();
  await clockControls.advance(1_000);
  expect(videos.live()).toHaveLength(0);
});

test('a looping clip begins anew, without an end of its own at the end of its file', async () => {
  const {events, video} = await open({url: CLIP.url}, {isLooping: true});
  video.showFrame(60);
  video.moveTo(59);
  expect(events.onTime).toHaveBeenCalledWith(59, 60);
  video.end();
  await clockControls.advance(0);
  expect(video).toMatchObject({position: 0, isPlayWanted: true});
  expect(events.onEnd).not.toHaveBeenCalled();
});

test('a looping clip goes on where it was left, and then begins at its start', async () => {
  const {events, video} = await open({...CLIP, resumeTime: 28}, {isLooping: true});
  video.showFrame();
  video.moveTo(28);
  expect(events.onTime).not.toHaveBeenCalled();
  video.moveTo(30.1);
  await clockControls.advance(0);
  expect(video.position).toBe(5);
});

test('a clip that won’t play is told of once', async () => {
  videos.failures.push(new Error('broken'));
  const refused = await open();
  expect(refused.events.onFailed).toHaveBeenCalledTimes(1);

  const failing = await open();
  failing.video.fail('Response code: 404');
  expect(failing.events.onFailed).toHaveBeenCalledTimes(1);

  const still = await open();
  await clockControls.advance(9_000);
  expect(still.events.onFailed).toHaveBeenCalledTimes(1);
});

test('only a long stall shows, and where another app has the sound the picture plays on', async () => {
  const {events, video} = await open();
  await clockControls.advance(2_100);
  expect(events.onBuffering).not.toHaveBeenCalled();
  video.showFrame();
  video.moveTo(6);
  video.stall(true);
  await clockControls.advance(1_900);
  video.stall(false);
  expect(events.onBuffering).not.toHaveBeenCalledWith(true);
  video.stall(true);
  await clockControls.advance(2_100);
  expect(events.onBuffering).toHaveBeenLastCalledWith(true);

  video.stall(false);
  video.setPlayWanted(false);
  await clockControls.advance(200);
  expect(video).toMatchObject({muted: true, isPlayWanted: true});
});

test('a clip shows its cover first each time that it starts', async () => {
  const options = {coverShowsMs: 2_000};
  const {events, player, video} = await open(CLIP, options);
  await clockControls.advance(2_000);
  expect(video.isPlayWanted).toBe(true);
  player.stop();
  player.start(CLIP, options, events);
  await clockControls.advance(300);
  expect(videos.live().at(-1)!.isPlayWanted).toBe(false);
});

test('who has already left never meets the player', async () => {
  const player = new ClipPlayer();
  player.start(CLIP, {}, {onTime() {}, onBuffering() {}, onEnd() {}, onFailed() {}});
  player.stop();
  await clockControls.advance(5_000);
  expect(videos.all).toHaveLength(0);
});
