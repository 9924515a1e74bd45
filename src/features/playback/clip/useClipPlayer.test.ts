import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {videos} from '#/platform/video/expoVideoStandIn';
import {videoControls} from '#/platform/video/videoControls';

import {drawPictures} from '../engine/drawPictures';
import {useClipPlayer} from './useClipPlayer';

function openClip() {
  const {result, rerender} = renderHook(
    (canPlay: boolean) =>
      useClipPlayer({clip: {url: 'https://clips.test/one.mp4'}, canPlay, isMuted: true, isLooping: true}),
    {initialProps: true},
  );
  drawPictures([result.current.slot]);
  return {result, rerender};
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

test('a clip that fails shows its cover, and goes on from there a while later', async () => {
  const {result} = openClip();
  await act(() => clockControls.advance(600));
  const video = videos.live().at(-1)!;
  act(() => video.showFrame(60));
  act(() => video.moveTo(12.5));
  expect(result.current.isMoving).toBe(true);
  act(() => videoControls.fail('clips.test'));
  expect(result.current.isMoving).toBe(false);
  videoControls.reset();
  await act(() => clockControls.advance(3_000));
  const next = videos.live().at(-1)!;
  act(() => next.showFrame(60));
  expect(next.position).toBe(12.5);
});
