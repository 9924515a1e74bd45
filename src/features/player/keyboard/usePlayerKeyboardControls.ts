import {useEffect, useEffectEvent} from 'react';

import {type PlaybackProgress} from '#/features/playback/controls/PlaybackProgress';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';

const SEEK_STEP = 10;

type Options = {
  isInViewport: boolean;
  progress: PlaybackProgress;
  togglePaused: () => void;
  /** To a position in seconds. */
  seek: (position: number) => void;
  setShowControls: (show: boolean) => void;
  resetControlsTimer: () => void;
};

/** Plays, pauses and seeks by the player's keys. */
export function usePlayerKeyboardControls(options: Options) {
  const {isInViewport} = options;
  const showControls = useEffectEvent(() => {
    options.setShowControls(true);
    options.resetControlsTimer();
  });
  const toggle = useEffectEvent(() => {
    options.togglePaused();
    showControls();
  });
  const seekBy = useEffectEvent((step: number) => {
    const {position, duration} = options.progress.get();
    if (duration === 0) return;
    options.seek(Math.min(duration, Math.max(0, position + step)));
    showControls();
  });
  const keepControls = useEffectEvent(() => options.resetControlsTimer());

  useEffect(() => {
    if (!isInViewport) return;
    const unsubscribes = [
      deviceEvents.subscribe('qv:playerTogglePlayPause', () => toggle()),
      deviceEvents.subscribe<{direction: string}>('qv:playerSeek', ({direction}) =>
        seekBy(direction === 'back' ? -SEEK_STEP : SEEK_STEP),
      ),
      deviceEvents.subscribe('qv:playerControlsActivity', () => keepControls()),
    ];
    return () => {
      for (const unsubscribe of unsubscribes) unsubscribe();
    };
  }, [isInViewport]);
}
