import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {useAppSelector} from '#/core/store/hooks';
import {type EpisodeCell} from '#/features/playback/controls/EpisodeCell';
import {type PlayerControls} from '#/features/playback/controls/PlayerControls';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {selectorIsCheckingFirstPlaybackTime} from '#/state/playback/playerSelectors';

import {posterAppearance} from '../cell/EpisodePoster';
import {OpeningPoster} from './OpeningPoster';

type Props = {cell: Pick<EpisodeCell, 'series' | 'route'>; controls: PlayerControls};

/** Leads from the pressed poster to the first picture of the visit, which may be one from the middle of an episode. */
export function OpeningPosterLayer({cell, controls: {isInViewport, hasPicture}}: Props) {
  const isOpening = useAppSelector(selectorIsCheckingFirstPlaybackTime);
  const isShown = isOpening && isInViewport && !hasPicture;
  // It gives way together with the still below it, never before.
  const wasShown = useHasBeen(isShown);
  if (!wasShown) return null;
  return (
    <Animated.View style={[styles.layer, isShown ? posterAppearance.shown : posterAppearance.hidden]}>
      <OpeningPoster pressed={cell.route.series} series={cell.series} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
