/*
 * Stacks two copies of the covers in a clipped column and slides the stack from one copy's length
 * above its place down to zero. Both ends of the slide show the same covers, so the loop can
 * restart there. `posterWall` picks which posters also get a shimmer and when. Without loops the
 * stack rests at the slide's starting point.
 */
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {ShimmeringAnimation} from '#/ui/effects/ShimmeringAnimation';
import {PosterImage} from '#/ui/media/PosterImage';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';

import {
  getPosterShineDelay,
  hasPosterShine,
  POSTER_GAP,
  POSTER_HEIGHT,
  POSTER_WIDTH,
  SHINE_DURATION_MS,
} from './posterWall';

type Props = {covers: readonly string[]; duration: number; columnIndex: number};

const BORDER = 1;
/**
 * Five stops, paired by index with `SHINE_LOCATIONS`: a faint white that peaks at 0.85 in the
 * middle and is clear at both ends.
 */
const SHINE_COLORS = [0, 0.25, 0.85, 0.25, 0].map(alpha => `rgba(255,255,255,${alpha})`);
const SHINE_LOCATIONS = [0, 0.42, 0.5, 0.58, 1];

/** Glides down without an end: the second copy of its covers hides the jump back. */
export function PostersColumn({covers, duration, columnIndex}: Props) {
  const styles = useStyles(createStyles, covers.length, duration);
  return (
    <View style={styles.column}>
      <Animated.View style={[styles.rest, useLoopsRun() && styles.glide]}>
        {[...covers, ...covers].map((cover, position) => (
          <View key={position} style={styles.poster}>
            <PosterImage uri={cover} style={styles.picture} />
            {hasPosterShine(columnIndex, position) && (
              <ShimmeringAnimation
                duration={SHINE_DURATION_MS}
                delay={getPosterShineDelay(columnIndex, position)}
                translateDistance={120}
                opacity={1}
                gradientColors={SHINE_COLORS}
                gradientLocations={SHINE_LOCATIONS}
                shimmerStyle={styles.shine}
                gradientStyle={styles.shineTilt}
              />
            )}
          </View>
        ))}
      </Animated.View>
    </View>
  );
}

/**
 * `length` is one copy of the covers, each counted with the gap below it: 8 covers make 8 * 133 =
 * 1064 units before scaling. The gap is a bottom margin on every poster, the last included,
 * because the second copy must start exactly one `length` down. `rest` and the start of `glide`
 * share the same shift, so starting the loop moves nothing. The shine is measured inside the
 * border and is twice as tall as that space, which leaves it long enough when tilted; the poster's
 * hidden overflow cuts off the rest.
 */
function createStyles(count: number, duration: number) {
  const length = count * verticalScale(POSTER_HEIGHT + POSTER_GAP);
  const size = {width: horizontalScale(POSTER_WIDTH), height: verticalScale(POSTER_HEIGHT)};
  return {
    ...StyleSheet.create({
      column: {width: size.width, overflow: 'hidden'},
      poster: {
        ...size,
        marginBottom: verticalScale(POSTER_GAP),
        borderRadius: horizontalScale(5),
        borderWidth: BORDER,
        borderColor: 'rgba(255, 255, 255, 0.1)',
        overflow: 'hidden',
      },
      picture: size,
      rest: {transform: [{translateY: -length}]},
      shine: {top: '-50%', bottom: '-50%'},
      shineTilt: {
        width: size.width - 2 * BORDER,
        height: 2 * (size.height - 2 * BORDER),
        transform: [{rotate: '30deg'}],
      },
    }),
    glide: {
      animationName: {from: {transform: [{translateY: -length}]}, to: {transform: [{translateY: 0}]}},
      animationDuration: duration,
      animationTimingFunction: 'linear' as const,
      animationIterationCount: 'infinite' as const,
    },
  };
}
