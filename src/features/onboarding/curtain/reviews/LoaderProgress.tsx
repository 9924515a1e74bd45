import {StyleSheet} from 'react-native';
import Animated from 'react-native-reanimated';

import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {atMoments} from '../keyframes';

type Props = {startsAfter: number; duration: number; isFull: boolean};

/** Fills from the left, with its light at the edge that moves. Goes on when the window changes. */
export function LoaderProgress({startsAfter, duration, isFull}: Props) {
  const styles = useStyles(createStyles, startsAfter, duration);
  return (
    <GradientView colors={TRACK} start={LEFT} end={RIGHT} style={styles.track}>
      <Animated.View style={[styles.fill, !isFull && styles.filling]}>
        <GradientView colors={FILL} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </GradientView>
  );
}

const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};
const TRACK = ['rgba(255, 255, 255, 0.14)', 'rgba(255, 255, 255, 0.06)'];
const FILL = ['#4500FF', '#8C99FF'];

function createStyles(startsAfter: number, duration: number) {
  const width = horizontalScale(311);
  const borderRadius = moderateScale(3);
  return {
    ...StyleSheet.create({
      track: {width, height: verticalScale(6), borderRadius, overflow: 'hidden', pointerEvents: 'none'},
      fill: {width: '100%', height: '100%', borderRadius, overflow: 'hidden'},
    }),
    filling: {
      ...atMoments(duration, [
        [0, {width: '0%'}],
        [duration, {width: '100%'}],
      ]),
      animationDelay: startsAfter,
    },
  };
}
