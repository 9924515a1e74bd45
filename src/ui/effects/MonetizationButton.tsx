import {type ColorValue, type StyleProp, type ViewStyle} from 'react-native';
import Animated from 'react-native-reanimated';

import {EFont} from '#/core/constants/enumerations/EFont';
import {type EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GradientView} from './GradientView';

type Size = {width: number; height: number};
type Props = {
  onPress?: () => void;
  disabled?: boolean;
  text?: string;
  type?: EText;
  textColor?: ColorValue;
  /** In design units. */
  sizes: Size;
  addStyles?: StyleProp<ViewStyle>;
  enablePulseAnimation?: boolean;
  pulseAnimationScale?: {min?: number; max?: number};
  /** Half a pulse, in milliseconds. */
  pulseAnimationSpeed?: number;
  /** How far the glow reaches below the button. */
  pulseBottom?: number;
  testID?: string;
};

const RIM = ['#1FAEFF', '#2E1CF9'];
const FACE = ['#1028FF', '#2B009F'];
const GLOW_REACH = 6;
const DISABLED = {opacity: 0.5};

/** The call to action: a gradient face in a brighter rim, with a pulse that asks for the tap. */
export function MonetizationButton({
  onPress,
  disabled,
  text,
  type,
  textColor,
  sizes,
  addStyles,
  enablePulseAnimation = false,
  pulseAnimationScale,
  pulseAnimationSpeed,
  pulseBottom = -GLOW_REACH,
  testID,
}: Props) {
  const styles = useStyles(createStyles, sizes.width, sizes.height);
  const isPulsing = useLoopsRun() && enablePulseAnimation;
  const {min, max} = pulseAnimationScale ?? {};
  const half = pulseAnimationSpeed || 1100;
  const swell = createPulse(half, {transform: [{scale: min || 1}]}, {transform: [{scale: max || 1.06}]});
  return (
    <Animated.View style={[styles.button, isPulsing && swell, addStyles]}>
      {isPulsing && (
        <Animated.View
          style={[styles.glow, {bottom: pulseBottom}, createPulse(half, {opacity: 0}, {opacity: 0.8})]}
        />
      )}
      <PressableScale
        testID={testID}
        accessibilityLabel={text}
        focusRingRadius={styles.button.borderRadius}
        disabled={disabled}
        style={[styles.press, disabled && DISABLED]}
        onPress={onPress}
      >
        <GradientView colors={RIM} style={styles.rim}>
          <GradientView colors={FACE} style={styles.face}>
            <CustomText
              text={text}
              type={type}
              color={textColor}
              font={EFont.Caption5Bold}
              numberOfLines={1}
              adjustsFontSizeToFit
            />
          </GradientView>
        </GradientView>
      </PressableScale>
    </Animated.View>
  );
}

const createPulse = (half: number, rest: object, peak: object) => ({
  animationName: {from: rest, to: peak},
  animationDuration: half,
  animationTimingFunction: 'ease-in-out' as const,
  animationDirection: 'alternate' as const,
  animationIterationCount: 'infinite' as const,
});

const createStyles = (width: number, height: number) => ({
  button: {
    width: horizontalScale(width),
    height: verticalScale(height),
    borderRadius: moderateScale(8),
  },
  press: {flex: 1, height: verticalScale(height)},
  glow: {
    position: 'absolute' as const,
    top: -GLOW_REACH,
    left: -GLOW_REACH,
    right: -GLOW_REACH,
    borderRadius: moderateScale(8) + GLOW_REACH,
    backgroundColor: 'rgba(78, 69, 255, 0.45)',
  },
  rim: {flex: 1, borderRadius: moderateScale(8), padding: moderateScale(2)},
  face: {
    flex: 1,
    borderRadius: moderateScale(6),
    alignItems: 'center' as const,
    justifyContent: 'center' as const,
    overflow: 'hidden' as const,
    paddingHorizontal: horizontalScale(12),
  },
});
