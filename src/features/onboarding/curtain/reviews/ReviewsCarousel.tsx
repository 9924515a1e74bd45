import {useEffect} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

import {horizontalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {ReviewCard} from './ReviewCard';

/** Nobody is quoted: they are scenes that viewers know. */
const LOADER_REVIEWS = [
  'onboardingLoaderReview1',
  'onboardingLoaderReview2',
  'onboardingLoaderReview3',
  'onboardingLoaderReview4',
] as const;
const SLIDE_TIMES = [2_400, 5_200, 8_000];
const SLIDE = {duration: 900, easing: Easing.bezier(0.45, 0, 0.25, 1)};
/** Without motion the cards jump, and their light changes quickly. */
const JUMP = {duration: 0};
const QUICK_FADE = {duration: 200, easing: Easing.linear};

/** One place further at each of the times. A sequence that begins with a wait would spend it at its end. */
function stepByStep(step: {duration: number}) {
  const moves = SLIDE_TIMES.map((time, index) => {
    const move = withTiming(index + 1, {...step, reduceMotion: ReduceMotion.Never});
    const before = SLIDE_TIMES[index - 1];
    return before ? withDelay(time - before - step.duration, move, ReduceMotion.Never) : move;
  });
  return withDelay(SLIDE_TIMES[0]!, withSequence(ReduceMotion.Never, ...moves), ReduceMotion.Never);
}

/** Cards pass by. The one in the middle shines. */
export function ReviewsCarousel({width}: {width: number}) {
  const {t} = useTranslation();
  const {step, row} = useStyles(createStyles, width);
  const isReduced = useReducedMotion();
  const slidePosition = useSharedValue(0);
  const opacityPosition = useSharedValue(0);
  useEffect(() => {
    slidePosition.set(stepByStep(isReduced ? JUMP : SLIDE));
    opacityPosition.set(stepByStep(isReduced ? QUICK_FADE : SLIDE));
  }, [isReduced, opacityPosition, slidePosition]);
  const sliding = useAnimatedStyle(() => ({transform: [{translateX: -slidePosition.value * step}]}));
  return (
    <View style={styles.window}>
      <Animated.View style={[row, sliding]}>
        {LOADER_REVIEWS.map((textKey, index) => (
          <ReviewCard key={textKey} text={t(textKey)} index={index} opacityPosition={opacityPosition} />
        ))}
      </Animated.View>
    </View>
  );
}

const createStyles = (width: number) => ({
  step: horizontalScale(308),
  row: {
    flexDirection: 'row' as const,
    gap: horizontalScale(14),
    paddingLeft: (width - horizontalScale(294)) / 2,
  },
});

const styles = StyleSheet.create({window: {width: '100%'}});
