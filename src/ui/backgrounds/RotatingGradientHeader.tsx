/*
 * Spins a picture inside a box that grows and shrinks. The two motions sit on separate views
 * because each animates `transform`, and on one view one would replace the other. Both start from
 * the untransformed state, so the still header looks like their first frame.
 */
import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {OnboardingHeaderBg} from '#/assets/pictures/OnboardingHeaderBg';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {easeInOutQuad} from '#/ui/motion/easings';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';

/** Light that turns and breathes above the top of a screen. */
export function RotatingGradientHeader() {
  const styles = useStyles(createStyles);
  const isMoving = useLoopsRun();
  return (
    <Animated.View style={[styles.box, isMoving && breathe]}>
      <Animated.View style={[styles.picture, isMoving && turn]}>
        <OnboardingHeaderBg />
      </Animated.View>
    </Animated.View>
  );
}

const turn = {
  animationName: {from: {transform: [{rotate: '0deg'}]}, to: {transform: [{rotate: '360deg'}]}},
  animationDuration: 16000,
  animationTimingFunction: 'linear' as const,
  animationIterationCount: 'infinite' as const,
};
/**
 * Alternating plays the growth backwards every second time: 8 s up to 1.4 and 8 s back, together
 * as long as one full `turn`.
 */
const breathe = {
  animationName: {from: {transform: [{scale: 1}]}, to: {transform: [{scale: 1.4}]}},
  animationDuration: 8000,
  animationTimingFunction: easeInOutQuad,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
};

/**
 * The box starts above its parent by about half its height, so the centre of the turning square
 * lies near the top edge.
 */
const createStyles = () =>
  StyleSheet.create({
    box: {
      position: 'absolute',
      top: -verticalScale(148),
      left: 0,
      right: 0,
      height: horizontalScale(294),
      alignItems: 'center',
      pointerEvents: 'none',
    },
    picture: {height: '100%', aspectRatio: 1},
  });
