import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {cubicBezier} from 'react-native-reanimated';

import {durations} from '#/ui/motion/motion';
import {ownLayout} from '#/ui/styles/ownLayout';

type Props = {
  /** Above the lower edge of what it lies over. */
  bottom: number;
  /** Stands above the controls. It sinks once they have faded out. */
  isRaised: boolean;
  /** Kept free on both sides. */
  side: number;
  children: ReactNode;
};

/** Moved, where another `bottom` in every frame would lay out the whole screen. */
export const SubtitleLine = ({bottom, isRaised, side, children}: Props) => (
  <Animated.View
    style={[
      styles.line,
      isRaised ? rise : sink,
      {paddingHorizontal: side, transform: [{translateY: -bottom}]},
    ]}
  >
    {children}
  </Animated.View>
);

const rise = {
  transitionProperty: 'transform',
  transitionDuration: durations.standard,
  transitionDelay: 0,
  transitionTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
} as const;
const sink = {...rise, transitionDelay: durations.standard} as const;

const styles = StyleSheet.create({
  line: {...StyleSheet.absoluteFill, ...ownLayout, justifyContent: 'flex-end', pointerEvents: 'none'},
});
