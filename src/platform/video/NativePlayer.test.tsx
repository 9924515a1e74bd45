import {act, render} from '@testing-library/react-native';

import {clockControls} from '../clock/clock';
import {videos} from './expoVideoStandIn';
import {NativePlayer} from './NativePlayer';
import {PlayerView} from './PlayerView';
import {type VideoEvents} from './VideoPlayer';

const source = (url: string) => ({url, cacheKey: url});
const advance = (milliseconds: number) => act(() => clockControls.advance(milliseconds));

function open() {
  const events = Object.fromEntries(
    [
      'onFrame',
      'onTime',
      'onPlaying',
      'onStopped',
      'onResumeAsked',
      'onStall',
      'onSubtitle',
      'onEnd',
      'onError',
    ].map(name => [name, jest.fn()]),
  ) as unknown as jest.Mocked<VideoEvents>;
  return {events, player: new NativePlayer(events)};
}

beforeEach(() => videos.reset());

test('a view shows the last picture until the next source has one, and lets go before a player is released', async () => {
  const {events, player} = open();
  const view = render(<PlayerView player={player} />);
  act(() => player.load(source('https://a.test/1'), 3));
  await advance(0);
  // An end counts only after a picture.
  act(() => videos.find('/1').end());
  expect(events.onEnd).not.toHaveBeenCalled();
  act(() => videos.find('/1').showFrame());
  expect(events.onFrame).toHaveBeenCalledTimes(1);

  act(() => player.load(source('https://a.test/2'), 7));
  await advance(500);
  expect(videos.live().map(({url, position}) => [url.slice(-1), position])).toEqual([
    ['1', 3],
    ['2', 7],
  ]);
  act(() => videos.find('/2').showFrame());
  await advance(500);
  expect(videos.live()).toHaveLength(1);

  act(() => player.close());
  await advance(500);
  expect(videos.live()).toHaveLength(0);
  view.unmount();
});

test('voices keep their pitch, and the screen may go dark unless a film plays', async () => {
  const {player} = open();
  player.setSpeed(2);
  player.load(source('media_one'), 0);
  await advance(0);
  const video = videos.find('media_one');
  expect(video).toMatchObject({speed: 2, pitch: 1, isKeepingScreenOn: false});
  // A packaged film may be another one after an update.
  expect(video.source?.useCaching).toBe(false);
  player.setSpeed(1.5);
  expect(video.pitch).toBe(1);

  player.play();
  await advance(0);
  expect(video.isKeepingScreenOn).toBe(true);
  player.pause();
  await advance(0);
  expect(video.isKeepingScreenOn).toBe(false);
  player.close();
});

test('the position runs on between what the device tells', async () => {
  const {events, player} = open();
  render(<PlayerView player={player} />);
  act(() => player.load(source('https://a.test/slow#answers-after-2s'), 4));
  await advance(2_100);
  act(() => videos.find('/slow').showFrame());
  player.play();
  await advance(0);
  videos.find('/slow').moveTo(5);
  expect(events.onTime).toHaveBeenLastCalledWith(5);
  await advance(200);
  expect(player.position).toBeCloseTo(5.2, 1);
  act(() => player.close());
});

test('a film rests when another app takes the sound, and plays on after a visit to another app', async () => {
  const {events, player} = open();
  render(<PlayerView player={player} />);
  act(() => player.load(source('https://a.test/1'), 0));
  await advance(0);
  const video = videos.find('/1');
  act(() => video.showFrame());
  player.play();
  await advance(0);
  video.setPlayWanted(false);
  await advance(200);
  expect(events.onStopped).toHaveBeenCalledTimes(1);

  player.play();
  await advance(0);
  video.stall(true);
  video.setPlayWanted(false);
  video.stall(false);
  await advance(200);
  expect(events.onStopped).toHaveBeenCalledTimes(2);

  player.play();
  await advance(0);
  // The device pauses it on the way out. No timer fires until the app is back, which is when the app plays it again.
  video.setPlayWanted(false);
  player.pause();
  await Promise.resolve();
  player.play();
  void clockControls.advance(200);
  await advance(0);
  expect(video.playing).toBe(true);
  expect(events.onStopped).toHaveBeenCalledTimes(2);
  act(() => player.close());
});
