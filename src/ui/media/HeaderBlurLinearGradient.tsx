/*
 * Fades a dark gradient in behind a header as the content scrolls, and can lay an invisible tap
 * target over it. The fade follows the shared scroll value directly, while React state changes
 * only when the offset crosses the threshold, to mount or remove the tap target. Both come in a
 * fragment, so their zIndex counts among the caller's own views.
 */
import {useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import Animated, {type SharedValue, useAnimatedReaction} from 'react-native-reanimated';
import {scheduleOnRN} from 'react-native-worklets';

import {GradientView} from '#/ui/effects/GradientView';

import {useScrollFade} from './useScrollFade';

type Props = {
  scrollY: SharedValue<number>;
  addHeaderGradientContainerStyles?: StyleProp<ViewStyle>;
  onScrollToTop?: () => void;
};

/**
 * An offset of 5 still counts as the top, 6 as scrolled.
 */
const SCROLL_THRESHOLD = 5;
const COLORS = ['rgba(31, 31, 31, 1)', 'rgba(14, 14, 14, 1)', 'rgba(0, 0, 0, 1)'];
const LOCATIONS = [0, 0.5, 0.99];

/** A header's dark backdrop. It comes as soon as content passes under the header. */
export function HeaderBlurLinearGradient({scrollY, addHeaderGradientContainerStyles, onScrollToTop}: Props) {
  const [isScrolled, setIsScrolled] = useState(false);
  const fade = useScrollFade(scrollY, 40, 0, 1);
  useAnimatedReaction(
    () => scrollY.value > SCROLL_THRESHOLD,
    (isNow, wasBefore) => {
      // Without this comparison every scrolled frame that runs the reaction would set state on the
      // React side.
      if (isNow !== wasBefore) scheduleOnRN(setIsScrolled, isNow);
    },
  );
  return (
    <>
      <Animated.View style={[styles.backdrop, addHeaderGradientContainerStyles, fade]}>
        <GradientView
          colors={COLORS}
          locations={LOCATIONS}
          start={{x: 0.5, y: 1}}
          end={{x: 0.5, y: 0}}
          style={styles.gradient}
        />
      </Animated.View>
      {onScrollToTop && isScrolled && (
        <Pressable
          tabIndex={-1}
          aria-hidden
          style={[styles.tapLayer, addHeaderGradientContainerStyles]}
          onPress={onScrollToTop}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  backdrop: {...StyleSheet.absoluteFill, zIndex: 10, pointerEvents: 'none'},
  gradient: {...StyleSheet.absoluteFill, opacity: 0.9},
  tapLayer: {...StyleSheet.absoluteFill, zIndex: 15},
});
