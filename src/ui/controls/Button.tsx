/*
 * Lays an optional icon and one text in a row inside a `PressableScale`, which handles touch,
 * hover and focus. Colours fall back to the theme, and sizes go through `getControlSize`. Caller
 * styles come last and so win over the button's own, including its disabled look.
 */
import {type ReactNode} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {hapticFeedbackLight} from '#/platform/haptics/hapticFeedback';
import {type ControlSizes, getControlSize} from '#/ui/styles/controlSizes';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {PressableScale, type PressableScaleProps} from './PressableScale';

/**
 * Just these props of `PressableScale` are open to callers; its press scale, spring and ring
 * offset keep their defaults.
 */
type Props = Pick<
  PressableScaleProps,
  'accessibilityLabel' | 'accessibilityState' | 'disabled' | 'hitSlop' | 'onFocus' | 'onPress' | 'testID'
> & {
  text: string;
  type?: EText;
  textColor?: ColorValue;
  btnColor?: ColorValue;
  sizes?: ControlSizes & {iconWidth?: number};
  /** Drawn before the text. */
  icon?: ReactNode;
  /**
   * One by default. The text is told to shrink to fit, down to 0.75 of its size.
   */
  numberOfLines?: number;
  addStyles?: StyleProp<ViewStyle>;
  addTextStyles?: StyleProp<TextStyle>;
  enableHapticFeedback?: boolean;
  /** Lets the button grow with its text. */
  disableFixedScaling?: boolean;
};

/** The filled text button. */
export function Button({
  text,
  type = EText.Title4Bold,
  textColor,
  btnColor,
  sizes = {width: '100%', height: 48},
  icon,
  numberOfLines = 1,
  addStyles,
  addTextStyles,
  enableHapticFeedback = false,
  disableFixedScaling = false,
  disabled,
  onPress,
  accessibilityLabel = text,
  ...pressableProps
}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, sizes, disableFixedScaling);
  // The focus ring must follow the corners that are really drawn, so the radius is read after
  // `addStyles` is merged in. An added radius of 24 reaches the ring as 24, and the ring adds its
  // offset of 4 to make 28.
  const {borderRadius} = StyleSheet.flatten([styles.button, addStyles]);
  return (
    <PressableScale
      {...pressableProps}
      accessibilityLabel={accessibilityLabel}
      disabled={disabled}
      focusRingRadius={Number(borderRadius)}
      style={[styles.button, {backgroundColor: btnColor ?? theme.btnAccent}, disabled && DISABLED, addStyles]}
      onPress={event => {
        // The tap is felt before the handler runs, so slow work in `onPress` doesn't delay it.
        if (enableHapticFeedback) hapticFeedbackLight();
        onPress?.(event);
      }}
    >
      {icon}
      <CustomText
        text={text}
        type={type}
        color={textColor ?? theme.textOnColor}
        numberOfLines={numberOfLines}
        adjustsFontSizeToFit
        minimumFontScale={0.75}
        addStyles={[styles.text, addTextStyles]}
      />
    </PressableScale>
  );
}

/**
 * Stands before `addStyles` in the style list, so an opacity given there replaces it.
 */
const DISABLED: ViewStyle = {opacity: 0.5};

/**
 * `grows` carries `disableFixedScaling` to `getControlSize`. The text may shrink in the row, which
 * keeps a long label from pushing the icon out.
 */
const createStyles = (sizes: ControlSizes, grows: boolean) =>
  StyleSheet.create({
    button: {
      ...getControlSize(sizes, grows),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: horizontalScale(spacing.small),
      paddingHorizontal: horizontalScale(spacing.medium),
      borderRadius: moderateScale(radii.medium),
    },
    text: {flexShrink: 1, textAlign: 'center'},
  });
