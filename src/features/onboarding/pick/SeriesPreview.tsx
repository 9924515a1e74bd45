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

type Props = {episode: EpisodeToPlay; canPlay: boolean; onEnd: () => void};

/** Plays a series' preview over its poster, which stays until the picture moves. */
export function SeriesPreview({episode, canPlay, onEnd}: Props) {
  const {copies, startPosition, cropEnd} = useByteVideoSource(capPreviewCreative(episode) as EpisodeRecord);
  const isEngineReady = useAppSelector(selectorIsBytePlusInitialized);
  const [copy] = copies;
  const {slot, isMoving} = useClipPlayer({
    clip: copy && {
      url: copy.url,
      needsNetwork: copy.needsNetwork,
      startTime: startPosition,
      endTime: cropEnd,
    },
    canPlay: canPlay && isEngineReady,
    isMuted: true,
    onEnd,
  });
  return (
    <Animated.View style={[styles.layer, appearing, {opacity: isMoving ? 1 : 0}]}>
      <VideoPicture slot={slot} fit="cover" style={StyleSheet.absoluteFill} />
    </Animated.View>
  );
}

const appearing = {transitionProperty: 'opacity', transitionDuration: 500} as const;

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
