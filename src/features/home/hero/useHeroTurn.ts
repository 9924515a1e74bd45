import {useState} from 'react';
import {type SharedValue, useReducedMotion} from 'react-native-reanimated';

import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {useAppSelector} from '#/core/store/hooks';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {type Clip} from '#/features/playback/clip/ClipPlayer';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {useCarouselPlayer} from './useCarouselPlayer';
import {useClipProgress} from './useClipProgress';
import {useSlideClock} from './useSlideClock';

type Turn = {
  item: SeriesCard;
  isActive: boolean;
  /** The viewer looks at the hero. */
  isRunning: boolean;
  progress: SharedValue<number>;
  coverOpacity: SharedValue<number>;
  /** Undefined for the only item. */
  moveOn?: () => void;
  onClipTime: (seconds: number, end: number) => void;
};

/** What an item does while it is its turn: it plays its clip, or shows its cover for a while, and moves on. */
export function useHeroTurn({item, isActive, isRunning, progress, coverOpacity, moveOn, onClipTime}: Turn) {
  const clip = useClip(item);
  const [turn, setTurn] = useState({isActive, isClipOver: false, hasClipFailed: false});
  if (turn.isActive !== isActive) setTurn({isActive, isClipOver: false, hasClipFailed: false});

  const isHere = isActive && isRunning;
  const isPlaying = isHere && clip !== undefined && !turn.hasClipFailed;
  const followClip = useClipProgress(isPlaying, clip?.startTime ?? 0, progress);
  useSlideClock(isHere && moveOn !== undefined && (!isPlaying || turn.isClipOver), progress, () =>
    moveOn?.(),
  );

  return useCarouselPlayer({
    clip,
    canPlay: isPlaying,
    coverOpacity,
    onTime(seconds, end) {
      followClip(seconds, end);
      onClipTime(seconds, end);
    },
    onEnd() {
      moveOn?.();
      setTurn({isActive, isClipOver: true, hasClipFailed: false});
    },
    onFailed: () => setTurn({isActive, isClipOver: true, hasClipFailed: true}),
  });
}

function useClip({episodeParts}: SeriesCard): Clip | undefined {
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const isStill = useReducedMotion() || appLaunchParamsUtils.disableBannerVideo === true;
  const {videoUrl, startTime = 0, endTime} = episodeParts?.[0] ?? {};
  return videoUrl && isEngineReady && !isStill ? {url: videoUrl, startTime, endTime} : undefined;
}
