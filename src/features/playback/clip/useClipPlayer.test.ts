import {act, renderHook} from '@testing-library/react-native';

import {clockControls} from '#/platform/clock/clock';
import {videos} from '#/platform/video/expoVideoStandIn';

import {drawPictures} from '../engine/drawPictures';
import {useClipPlayer} from './useClipPlayer';

test('a clip goes on after a pause, and begins anew when it was nearly over', async () => {
  const {result, rerender} = renderHook(
    (canPlay: boolean) =>
      useClipPlayer({clip: {url: 'https://clips.test/one.mp4'}, canPlay, isMuted: true, isLooping: true}),
    {initialProps: true},
  );
  drawPictures([result.current.slot]);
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
