import {useState} from 'react';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type EpisodeToPlay} from '#/core/records/RecommendedSeries';
import {useAppSelector} from '#/core/store/hooks';
import {capPreviewCreative} from '#/features/library/recommendations/previewCreatives';
import {useClipPlayer} from '#/features/playback/clip/useClipPlayer';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {useByteVideoSource} from '#/features/playback/source/useByteVideoSource';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

type Props = {
  episode: EpisodeToPlay;
  canPlay: boolean;
  isMuted: boolean;
  /** In seconds of the episode. */
  onPlaybackTime: (seconds: number) => void;
};

/** Plays the beginning of a series in its card. The card's picture stays until it moves. */
export function CardVideo({episode, canPlay, isMuted, onPlaybackTime}: Props) {
  const {copies, startPosition, cropEnd} = useByteVideoSource(capPreviewCreative(episode) as EpisodeRecord);
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const [copy] = copies;
  const [reached, setReached] = useState<number>();
  const [startTime, setStartTime] = useState(startPosition);
  const [couldPlay, setCouldPlay] = useState(canPlay);
  // After a pause the clip goes on where it was.
  if (couldPlay !== canPlay) {
    setCouldPlay(canPlay);
    if (!canPlay && reached !== undefined) setStartTime(reached);
  }
  const {slot, isMoving} = useClipPlayer({
    clip: copy && {url: copy.url, needsNetwork: copy.needsNetwork, startTime, endTime: cropEnd},
    canPlay: canPlay && isEngineReady,
    isMuted,
    isLooping: true,
    onTime(seconds) {
      setReached(Math.floor(seconds));
      onPlaybackTime(seconds);
    },
  });
  return (
    <Animated.View style={[styles.layer, appearing, {opacity: isMoving ? 1 : 0}]}>
      <VideoPicture slot={slot} fit="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const appearing = {transitionProperty: 'opacity', transitionDuration: 500} as const;

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
