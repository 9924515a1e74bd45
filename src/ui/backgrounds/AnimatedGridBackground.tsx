/*
 * Crossfades pictures behind a screen by giving each the same looping `fade` and delaying it by
 * its place in `PICTURES`. `useLoopsRun` chooses between that and a still state, in which just the
 * first picture is mounted, opaque and without animation.
 */
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import PostersBg1 from '#/assets/pictures/PostersBg1.webp';
import PostersBg2 from '#/assets/pictures/PostersBg2.webp';
import PostersBg3 from '#/assets/pictures/PostersBg3.webp';
import PostersBg4 from '#/assets/pictures/PostersBg4.webp';
import {easeInOutQuad} from '#/ui/motion/easings';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';

const PICTURES = [PostersBg1, PostersBg2, PostersBg3, PostersBg4];
/**
 * The 3200 in `fade` repeats this number: a picture starts to leave just as the next starts to
 * come, so change both together.
 */
const TURN = 3200;
const CYCLE = 9600;

/** Walls of posters that fade into each other. */
export function AnimatedGridBackground() {
  const isMoving = useLoopsRun();
  return (
    <View style={styles.layer}>
      {(isMoving ? PICTURES : PICTURES.slice(0, 1)).map((picture, index) => (
        <Animated.View
          key={index}
          style={[styles.picture, isMoving && {...fade, animationDelay: index * TURN}]}
        >
          <Image source={picture} alt="" contentFit="cover" style={styles.fill} />
        </Animated.View>
      ))}
    </View>
  );
}

/**
 * Times become shares of `CYCLE`: 2000 / 9600 puts full opacity at about 20.8%. An easing covers
 * the stretch after its keyframe. The backwards fill holds a delayed picture at opacity 0; without
 * it the picture would show at full strength until its turn.
 */
const fade = {
  animationName: {
    '0%': {opacity: 0, animationTimingFunction: easeInOutQuad},
    [`${(2000 / CYCLE) * 100}%`]: {opacity: 1},
    [`${(3200 / CYCLE) * 100}%`]: {opacity: 1, animationTimingFunction: easeInOutQuad},
    [`${(5200 / CYCLE) * 100}%`]: {opacity: 0},
    '100%': {opacity: 0},
  },
  animationDuration: CYCLE,
  animationIterationCount: 'infinite' as const,
  animationFillMode: 'backwards' as const,
};

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  picture: {position: 'absolute', top: 0, left: 0, right: 0, height: '83%'},
  fill: {flex: 1},
});
