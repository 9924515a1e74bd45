import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {videos} from '#/platform/video/expoVideoStandIn';
import {videoControls} from '#/platform/video/videoControls';

import {drawPictures} from '../engine/drawPictures';
import {useClipPlayer} from './useClipPlayer';

function openClip(otherUrl?: string) {
  const onFailed = jest.fn();
  const clip = {url: 'https://clips.test/one.mp4', otherUrl};
  const {result, rerender} = renderHook(
    (canPlay: boolean) => useClipPlayer({clip, canPlay, isMuted: true, isLooping: true, onFailed}),
    {initialProps: true},
  );
  drawPictures([result.current.slot]);
  return {result, rerender, onFailed};
}

test('a clip goes on after a pause, and begins anew when it was nearly over', async () => {
  const {rerender} = openClip();
  async function play() {
    rerender(true);
    await act(() => clockControls.advance(600));
    const video = videos.live().at(-1)!;
    act(() => video.showFrame(60));
    return video;
  }
  for (const [leftAt, goesOnAt] of [
    [12.5, 12.5],
    [59.5, 0],
  ] as const) {
    const video = await play();
    act(() => video.moveTo(leftAt));
    rerender(false);
    await act(() => clockControls.advance(1_000));
    expect((await play()).position).toBe(goesOnAt);
  }
});

test('a clip that fails shows its cover, and goes on from there as soon as it can', async () => {
  const {result, onFailed} = openClip();
  await act(() => clockControls.advance(600));
  const waits: number[] = [];
  for (const failsFor of [500, 20_000, 500]) {
    const video = videos.live().at(-1)!;
    act(() => video.showFrame(60));
    expect(video.position).toBe(12.5 * waits.length);
    act(() => video.moveTo(12.5 * (waits.length + 1)));
    expect(result.current.isMoving).toBe(true);
    onFailed.mockClear();
    act(() => videoControls.fail('clips.test'));
    expect(result.current.isMoving).toBe(false);
    await act(() => clockControls.advance(failsFor));
    // The next ones of a row are no news.
    expect(onFailed).toHaveBeenCalledTimes(1);
    videoControls.reset();
    for (waits.push(0); videos.live().length === 0; waits[waits.length - 1]! += 500)
      await act(() => clockControls.advance(500));
  }
  const [first, second, third] = waits;
  expect(second).toBeGreaterThan(first!);
  expect(third).toBe(first);
});

test('a clip that fails in one place plays from the other, and has failed only when neither plays', async () => {
  const {onFailed} = openClip('https://copies.test/one.mp4');
  await act(() => clockControls.advance(600));
  act(() => videos.live().at(-1)!.showFrame(60));
  act(() => videos.live().at(-1)!.moveTo(12.5));
  act(() => videoControls.fail('clips.test'));
  await act(() => clockControls.advance(600));
  const other = videos.live().at(-1)!;
  act(() => other.showFrame(60));
  expect(other.position).toBe(12.5);
  expect(onFailed).not.toHaveBeenCalled();
  act(() => videoControls.fail('copies.test'));
  expect(onFailed).toHaveBeenCalledTimes(1);
  videoControls.reset();
});
