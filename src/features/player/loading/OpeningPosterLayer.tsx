import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {useAppSelector} from '#/core/store/hooks';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';

import {type CellLayerProps} from '../cell/CellLayer';
import {posterAppearance} from '../cell/EpisodePoster';
import {OpeningPoster} from './OpeningPoster';

/** Leads from the pressed poster to the first picture of the visit. */
export function OpeningPosterLayer({cell, controls: {isInViewport, hasPicture}}: CellLayerProps) {
  const isOpening = useAppSelector(selectorIsCheckingFirstPlaybackTime);
  if (!isOpening || !isInViewport) return null;
  return (
    <Animated.View style={[styles.layer, hasPicture ? posterAppearance.hidden : posterAppearance.shown]}>
      <OpeningPoster series={cell.route.series} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
