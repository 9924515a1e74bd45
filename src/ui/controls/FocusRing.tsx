/*
 * Draws an outline around its parent and springs its opacity and scale whenever `isFocused`
 * changes. `PressableScale` keeps it mounted after the first keyboard focus, which lets the
 * fade-out play.
 */
import {type ColorValue} from 'react-native';
import Animated, {useAnimatedStyle, withSpring, type WithSpringConfig} from 'react-native-reanimated';

import {horizontalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  isFocused: boolean;
  spring: WithSpringConfig;
  color: ColorValue;
  radius: number;
  offset: number;
};

/** Settles onto the element when the focus comes and swells out when it goes. */
export function FocusRing({isFocused, spring, color, radius, offset}: Props) {
  const styles = useStyles(createStyles, color, radius, offset);
  const animatedStyle = useAnimatedStyle(() => ({
    opacity: withSpring(isFocused ? 1 : 0, spring),
    transform: [{scale: withSpring(isFocused ? 1 : 1.05, spring)}],
  }));
  return <Animated.View style={[styles.ring, animatedStyle]} />;
}

/**
 * Negative edges push the ring out by `offset` on each side. The radius grows by the same amount
 * to keep the corners parallel: 8 and 4 make 12.
 */
const createStyles = (color: ColorValue, radius: number, offset: number) => ({
  ring: {
    position: 'absolute' as const,
    pointerEvents: 'none' as const,
    top: -offset,
    right: -offset,
    bottom: -offset,
    left: -offset,
    borderWidth: horizontalScale(2),
    borderColor: color,
    borderRadius: radius + offset,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
});
