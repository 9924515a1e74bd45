import {StyleSheet} from 'react-native';
import Animated, {interpolateColor, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

import {getAmbientColor} from './ambientColor';

type Props = {
  items: readonly SeriesCard[];
  /** In items, from 0 to their number. */
  position: SharedValue<number>;
  /** What is free above the hero, and the hero's own height. */
  top: number;
  height: number;
};

/** Lets the page take on the colour of the cover in view, and leads from it into the dark. */
export function HeroGround({items, position, top, height}: Props) {
  const styles = useStyles(createStyles, top, height);
  const colors = items.map(({coverBlurHash}) => getAmbientColor(coverBlurHash));
  const places = [...colors.keys(), colors.length];
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(position.value, places, [...colors, colors[0]!]),
  }));
  return (
    <Animated.View style={[styles.ground, colorStyle]}>
      <GradientView colors={[`${theme.bgPrimary}00`, theme.bgPrimary]} style={styles.fade} />
    </Animated.View>
  );
}

const createStyles = (top: number, height: number) =>
  StyleSheet.create({
    ground: {
      position: 'absolute',
      top: -top,
      right: 0,
      left: 0,
      height: top + height + verticalScale(220),
      pointerEvents: 'none',
    },
    // Reaches beyond the ground, whose last line would show where it ends within a pixel.
    fade: {position: 'absolute', top: top + height, right: 0, bottom: -1, left: 0},
  });
