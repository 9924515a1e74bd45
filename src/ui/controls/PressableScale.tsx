import {type ReactNode, type Ref, useEffect, useRef, useState} from 'react';
import {
  type AccessibilityRole,
  type AccessibilityState,
  Animated,
  type BlurEvent,
  type ColorValue,
  type FocusEvent,
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {assignRef} from '#/ui/effects/assignRef';
import {requestFocus} from '#/ui/focus/heldFocus';
import {HOVER_OPACITY, PRESS_SCALE} from '#/ui/motion/motion';
import {useNativeDriver} from '#/ui/motion/nativeDriver';
import {springs} from '#/ui/motion/springs';

import {FocusRing} from './FocusRing';
import {isKeyboardFocus} from './isKeyboardFocus';
import {splitPressableStyle} from './pressableStyles';
import {TouchMargin} from './TouchMargin';

export type FocusHandle = View & {focus(options?: {leaveTouchMode?: boolean; preventScroll?: boolean}): void};

export type PressableScaleProps = Omit<
  PressableProps,
  'accessibilityRole' | 'children' | 'style' | 'onHoverIn' | 'onHoverOut'
> & {
  ref?: Ref<FocusHandle>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** No link: without an address, browsers don't let the keyboard press it. */
  accessibilityRole?: Exclude<AccessibilityRole, 'link'>;
  delayPressIn?: number;
  /** The scale while pressed; 1 keeps the element still. */
  activeScale?: number;
  /** 1 keeps the element as it is under a pointer. */
  hoverOpacity?: number;
  onHoverChange?: (isHovered: boolean) => void;
  damping?: number;
  stiffness?: number;
  overshootClamping?: boolean;
  /** The spring's mass. */
  weight?: number;
  focusEnabled?: boolean;
  /** Takes the focus as it appears, or when this becomes true. */
  autoFocus?: boolean;
  /** The space bar stays with what the element wraps. */
  activateOnEnterPressOnly?: boolean;
  focusRingColor?: ColorValue;
  /** The element's own corner radius. */
  focusRingRadius?: number;
  focusRingOffset?: number;
  disableFocusRing?: boolean;
};

/** React Native's own values: on a phone, shared ones in every element took a sixth of all script. */
type Motion = {size: Animated.Value; fade: Animated.Value};

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

/** The app's touchable: it gives way under a finger, fades under a pointer and shows the keyboard's focus. */
export function PressableScale({
  ref,
  children,
  style,
  disabled,
  hitSlop,
  delayPressIn,
  activeScale = PRESS_SCALE,
  hoverOpacity = HOVER_OPACITY,
  onHoverChange,
  damping = springs.press.damping,
  stiffness = springs.press.stiffness,
  overshootClamping = false,
  weight = springs.press.mass,
  focusEnabled = true,
  autoFocus = false,
  activateOnEnterPressOnly = false,
  focusRingColor = theme.iconPrimary,
  focusRingRadius = 8,
  focusRingOffset = 4,
  disableFocusRing = false,
  accessibilityRole = 'button',
  accessibilityLabel,
  accessibilityState,
  onPressIn,
  onPressOut,
  onFocus,
  onBlur,
  onLayout,
  ...pressableProps
}: PressableScaleProps) {
  const isMotionReduced = useReducedMotion();
  // Most elements are never touched: they have no animation until then.
  const [motion, setMotion] = useState<Motion | null>(null);
  // Most elements never get the keyboard's focus: the ring is drawn from the first time on.
  const [isFocused, setIsFocused] = useState<boolean | null>(null);
  const element = useRef<FocusHandle>(null);

  useEffect(() => {
    if (autoFocus) requestFocus(element.current);
  }, [autoFocus]);

  const {outer, inner} = splitPressableStyle(StyleSheet.flatten(style));
  const baseOpacity = (inner.opacity ?? 1) as number;
  const baseTransform = (inner.transform ?? []) as Exclude<typeof inner.transform, string | undefined>;
  const spring = {damping, stiffness, overshootClamping, mass: weight};

  function move(part: keyof Motion, toValue: number) {
    const values = motion ?? {size: new Animated.Value(1), fade: new Animated.Value(1)};
    setMotion(values);
    if (isMotionReduced) values[part].setValue(toValue);
    else Animated.spring(values[part], {...spring, toValue, useNativeDriver}).start();
  }
  function handlePressIn(event: GestureResponderEvent) {
    move('size', activeScale);
    onPressIn?.(event);
  }
  function handlePressOut(event: GestureResponderEvent) {
    move('size', 1);
    onPressOut?.(event);
  }
  function handleHover(hovers: boolean) {
    move('fade', hovers ? hoverOpacity : 1);
    onHoverChange?.(hovers);
  }
  function handleFocus(event: FocusEvent) {
    if (!isKeyboardFocus(event)) return;
    setIsFocused(true);
    onFocus?.(event);
  }
  function handleBlur(event: BlurEvent) {
    if (!isFocused) return;
    setIsFocused(false);
    onBlur?.(event);
  }

  return (
    <View style={outer} onLayout={onLayout}>
      <AnimatedPressable
        {...pressableProps}
        {...(delayPressIn !== undefined && {unstable_pressDelay: delayPressIn, delayPressIn})}
        {...toAria(accessibilityState)}
        ref={(instance: View | null) => {
          element.current = instance as FocusHandle | null;
          assignRef(ref, element.current);
        }}
        role={(activateOnEnterPressOnly ? 'group' : accessibilityRole) as Role}
        aria-label={accessibilityLabel}
        tabIndex={focusEnabled && !disabled ? 0 : -1}
        disabled={disabled}
        hitSlop={hitSlop}
        style={[
          styles.pressable,
          inner,
          motion && {
            opacity: Animated.multiply(motion.fade, baseOpacity),
            transform: [...baseTransform, {scale: motion.size}],
          },
        ]}
        onPressIn={handlePressIn}
        onPressOut={handlePressOut}
        onHoverIn={() => handleHover(true)}
        onHoverOut={() => handleHover(false)}
        onFocus={handleFocus}
        onBlur={handleBlur}
      >
        <TouchMargin hitSlop={hitSlop} />
        {children}
      </AnimatedPressable>
      {isFocused !== null && !disableFocusRing && !disabled && (
        <FocusRing
          isFocused={isFocused}
          spring={spring}
          color={focusRingColor}
          radius={focusRingRadius}
          offset={focusRingOffset}
        />
      )}
    </View>
  );
}

/** Both targets read these names, the browser only these. */
const toAria = ({busy, checked, disabled, expanded, selected}: AccessibilityState = {}) => ({
  'aria-busy': busy,
  'aria-checked': checked,
  'aria-disabled': disabled,
  'aria-expanded': expanded,
  'aria-selected': selected,
});

const styles = StyleSheet.create({
  // The focus ring stands in for the browser's outline, which heeds its width only in a style of ours.
  pressable: {cursor: 'pointer', outlineStyle: 'solid', outlineWidth: 0},
});
