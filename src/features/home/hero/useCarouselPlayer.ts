import {useEffect} from 'react';
import {type SharedValue, withTiming} from 'react-native-reanimated';

import {ErrorIds} from '#/core/constants/ErrorIds';
import {useAppSelector} from '#/core/store/hooks';
import {type Clip, CLOSING_MS} from '#/features/playback/clip/ClipPlayer';
import {useClipPlayer} from '#/features/playback/clip/useClipPlayer';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {durations} from '#/ui/motion/motion';
import {evenWhenReduced} from '#/ui/motion/springs';

/** The cover has its moment before the clip starts. */
const COVER_SHOWS_MS = 2_000;

type Options = {
  clip?: Clip;
  /** There is a player only while this holds. */
  canPlay: boolean;
  /** Of the cover above the video. */
  coverOpacity: SharedValue<number>;
  onTime: (seconds: number, end: number) => void;
  onEnd: () => void;
  onFailed: () => void;
};

/** Plays the clip of the hero's active item behind its cover, which fades once the picture moves. */
export function useCarouselPlayer({coverOpacity, onFailed, ...options}: Options) {
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const {slot, isMoving, isBuffering} = useClipPlayer({
    ...options,
    isMuted,
    coverShowsMs: COVER_SHOWS_MS,
    onFailed(error) {
      crashReporter.recordError(error, ErrorIds.homeCarouselPlayerFailed);
      onFailed();
    },
  });
  useEffect(() => {
    const duration = isMoving ? durations.slow : CLOSING_MS;
    coverOpacity.set(withTiming(isMoving ? 0 : 1, {duration, ...evenWhenReduced}));
  }, [isMoving, coverOpacity]);
  return {slot, isBuffering};
}
