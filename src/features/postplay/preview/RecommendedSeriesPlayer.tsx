import {type ReactNode, useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {
  cancelRecommendedSeriesTTFF,
  markRecommendedSeriesTTFFEnd,
  markRecommendedSeriesTTFFStart,
} from '#/analytics/spans/marks';
import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type EpisodeToPlay} from '#/core/records/RecommendedSeries';
import {useAppSelector} from '#/core/store/hooks';
import {capPreviewCreative} from '#/features/library/recommendations/previewCreatives';
import {useClipPlayer} from '#/features/playback/clip/useClipPlayer';
import {VideoPicture} from '#/features/playback/engine/VideoPicture';
import {useByteVideoSource} from '#/features/playback/source/useByteVideoSource';
import {BytePlayerSubtitles} from '#/features/playback/subtitles/BytePlayerSubtitles';
import {selectorIsBytePlusInitialized} from '#/state/app/appSelectors';

import {useClipSubtitles} from './useClipSubtitles';

/** They would hide a smaller picture. */
const LEAST_HEIGHT_WITH_SUBTITLES = 340;

type Props = {
  episode: EpisodeToPlay;
  canPlay: boolean;
  isMuted: boolean;
  /** Of the picture, in which subtitles stand low. */
  height: number;
  /** What they leave free below them. */
  subtitlesFooterHeight?: number;
  /** In seconds of the episode. */
  onPlaybackTime?: (seconds: number) => void;
  /** Without it the preview begins anew. */
  onVideoEnd?: () => void;
  /** The poster stays. */
  onFailed?: () => void;
  /** Lies over the picture, and comes with it. */
  children?: ReactNode;
};

/** Plays the clip that previews a series over its poster, which stays until the picture moves. */
export function RecommendedSeriesPlayer({
  episode,
  canPlay,
  isMuted,
  height,
  subtitlesFooterHeight = 0,
  onPlaybackTime,
  onVideoEnd,
  onFailed,
  children,
}: Props) {
  const clip = capPreviewCreative(episode) as EpisodeRecord;
  const {copies, startPosition, cropEnd} = useByteVideoSource(clip);
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const [copy, other] = copies;
  const subtitles = useClipSubtitles(clip);
  const {slot, isMoving} = useClipPlayer({
    clip: copy && {
      url: copy.url,
      otherUrl: other?.url,
      needsNetwork: copy.needsNetwork,
      startTime: startPosition,
      endTime: cropEnd,
    },
    canPlay: canPlay && isEngineReady,
    isMuted,
    isLooping: !onVideoEnd,
    onTime(seconds) {
      markRecommendedSeriesTTFFEnd();
      subtitles.follow(seconds);
      onPlaybackTime?.(seconds);
    },
    onEnd: onVideoEnd,
    onFailed,
  });
  const isOpening = canPlay && isEngineReady && !!copy && !isMoving;
  useEffect(() => {
    if (!isOpening) return undefined;
    markRecommendedSeriesTTFFStart();
    return cancelRecommendedSeriesTTFF;
  }, [isOpening]);
  return (
    <Animated.View style={[styles.layer, appearing, {opacity: isMoving ? 1 : 0}]}>
      <VideoPicture slot={slot} fit="cover" style={StyleSheet.absoluteFill} />
      {children}
      {height >= LEAST_HEIGHT_WITH_SUBTITLES && (
        <BytePlayerSubtitles
          video={clip}
          subtitle={subtitles.text}
          showControls={subtitlesFooterHeight > 0}
          footerHeight={subtitlesFooterHeight}
          containerHeight={height}
        />
      )}
    </Animated.View>
  );
}

const appearing = {transitionProperty: 'opacity', transitionDuration: 500} as const;

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
