import {type ReactNode} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {durations} from '#/ui/motion/motion';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** From the window's upper left corner to that of the children. */
  origin: {x: number; y: number};
  bubble: ReactNode;
  children: ReactNode;
};

export const TOOLTIP_COLOR = '#4E45FF';

/** Darkens the window, except for the children, and draws a bubble beside them. Any touch ends it. */
export function MyListTooltip({isVisible, onClose, origin, bubble, children}: Props) {
  const {width, height} = useDimensions();
  const window = {position: 'absolute', left: -origin.x, top: -origin.y, width, height} as const;
  // The touch goes on to what it was meant for.
  const closeOnTouch = isVisible && {
    onStartShouldSetResponderCapture() {
      onClose();
      return false;
    },
  };
  return (
    <View style={isVisible && styles.raised} {...closeOnTouch}>
      {isVisible && (
        <>
          <Animated.View
            entering={FadeIn.duration(durations.standard)}
            exiting={FadeOut.duration(durations.standard)}
            style={[styles.backdrop, window]}
          />
          <Pressable aria-hidden tabIndex={-1} focusable={false} style={window} onPress={onClose} />
        </>
      )}
      {children}
      {isVisible && (
        <Animated.View
          entering={FadeIn.duration(durations.standard)}
          exiting={FadeOut.duration(durations.standard)}
          style={styles.bubble}
          role="status"
        >
          {bubble}
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  raised: {zIndex: 1},
  backdrop: {backgroundColor: 'rgba(0, 0, 0, 0.75)', pointerEvents: 'none'},
  bubble: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
});
