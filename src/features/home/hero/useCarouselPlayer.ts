import {useEffect, useEffectEvent, useId, useRef, useState} from 'react';
import {type SharedValue, withTiming} from 'react-native-reanimated';

import {useAppSelector} from '#/core/store/hooks';
import {videoEngine} from '#/platform/video/engine';
import {selectorBannerVideoMuted} from '#/state/home/mainScreenSelectors';
import {durations} from '#/ui/motion/motion';
import {evenWhenReduced} from '#/ui/motion/springs';

import {type Clip, ClipPlayer, CLOSING_MS} from './ClipPlayer';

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
export function useCarouselPlayer({clip, canPlay, coverOpacity, ...events}: Options) {
  const viewId = useId();
  const player = useRef<ClipPlayer>(null);
  const isMuted = useAppSelector(selectorBannerVideoMuted);
  const [isBuffering, setIsBuffering] = useState(false);
  const {url, startTime = 0, endTime} = clip ?? {};

  const open = useEffectEvent((source: Clip) => {
    let isShown = false;
    return new ClipPlayer(videoEngine, viewId, source, isMuted, {
      onTime(seconds, end) {
        if (!isShown) coverOpacity.set(withTiming(0, {duration: durations.slow, ...evenWhenReduced}));
        isShown = true;
        events.onTime(seconds, end);
      },
      onBuffering: setIsBuffering,
      onEnd: () => events.onEnd(),
      onFailed: () => events.onFailed(),
    });
  });

  useEffect(() => {
    if (!canPlay || !url) return undefined;
    const opened = open({url, startTime, endTime});
    player.current = opened;
    return () => {
      player.current = null;
      opened.close();
      setIsBuffering(false);
      coverOpacity.set(withTiming(1, {duration: CLOSING_MS, ...evenWhenReduced}));
    };
  }, [canPlay, url, startTime, endTime, coverOpacity]);

  useEffect(() => player.current?.setMuted(isMuted), [isMuted]);

  return {viewId, isBuffering};
}
