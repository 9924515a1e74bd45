import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {durations} from '#/ui/motion/motion';

type Props = {uri: string; fit?: 'contain' | 'cover'; isShown: boolean};

/**
 * Stands over the picture as soon as it is loaded; until then the last frame shows. It gives way to a picture that had
 * the time to be drawn, and in a cut: that one may be another, where the viewer left.
 */
export const EpisodePoster = ({uri, fit = 'cover', isShown}: Props) => (
  <Animated.View style={[styles.poster, isShown ? posterAppearance.shown : posterAppearance.hidden]}>
    <Image source={uri} alt="" contentFit={fit} transition={durations.quick} style={styles.picture} />
  </Animated.View>
);

const styles = StyleSheet.create({
  poster: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
});

export const posterAppearance = {
  // A browser doesn't draw a video that is covered entirely: it would be black at first.
  shown: {opacity: 0.99, transitionProperty: 'opacity', transitionDuration: 0},
  hidden: {opacity: 0, transitionProperty: 'opacity', transitionDelay: 60, transitionDuration: 0},
} as const;
