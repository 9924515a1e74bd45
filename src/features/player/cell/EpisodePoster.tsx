import {Image} from 'expo-image';
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {durations} from '#/ui/motion/motion';

/** Stands over the picture as soon as it is loaded and gives way to it softly. Until then the last frame shows. */
export const EpisodePoster = ({uri, isShown}: {uri: string; isShown: boolean}) => (
  <Animated.View style={[styles.poster, isShown ? appearance.shown : appearance.hidden]}>
    <Image source={uri} alt="" contentFit="cover" transition={durations.quick} style={styles.picture} />
  </Animated.View>
);

const styles = StyleSheet.create({
  poster: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  picture: {width: '100%', height: '100%'},
});

const appearance = {
  shown: {opacity: 1, transitionProperty: 'opacity', transitionDuration: 0},
  hidden: {opacity: 0, transitionProperty: 'opacity', transitionDuration: durations.quick},
} as const;
