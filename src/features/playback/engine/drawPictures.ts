import {type StandInVideo} from '#/platform/video/expoVideoStandIn';
import {type NativePlayer, type Picture} from '#/platform/video/NativePlayer';

import {type VideoSlot} from './VideoSlot';

/** For tests, at once and without React: a device's video draws its first frame only in a view. */
export function drawPictures(slots: readonly VideoSlot[]) {
  for (const slot of slots) {
    let drawn: readonly Picture[] = [];
    const draw = () => {
      const player = slot.getShown() as NativePlayer | null;
      const before = drawn;
      drawn = player?.getPictures() ?? [];
      for (const picture of before) if (!drawn.includes(picture)) attach(picture.video);
      for (const picture of drawn) if (!before.includes(picture)) attach(picture.video, picture.onFrame);
    };
    slot.subscribe(() => {
      (slot.getShown() as NativePlayer | null)?.subscribe(draw);
      draw();
    });
  }
}

const attach = (video: Picture['video'], onFirstFrameRender?: () => void) =>
  (video as unknown as StandInVideo).attach(onFirstFrameRender && {onFirstFrameRender});
