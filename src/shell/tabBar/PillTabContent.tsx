import {type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {Easing, useAnimatedStyle, withDelay, withTiming} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText, type CustomTextProps} from '#/ui/text/CustomText';

import {type PillLook} from './pillTabBarLayout';
import {TabIcon} from './TabIcon';
import {type PillAnimation} from './usePillTabBarAnimation';

type Props = {
  index: number;
  routeName: string;
  label: string;
  labelMaxWidth: number;
  look: PillLook;
  animation: Pick<PillAnimation, 'slideState' | 'lens' | 'litIndex'>;
};

const GLYPH_FADE = {duration: 40, easing: Easing.linear, ...evenWhenReduced};
const LABEL_FADE_DELAY_MS = 36;
const LABEL_FADE = {duration: 66, easing: Easing.bezier(0.42, 0, 0.58, 1), ...evenWhenReduced};
const LENS_CONTENT_GAIN = 0.18;

/** One tab's icon and label. They light up when the plate arrives and swell while it lies under a finger. */
export function PillTabContent(props: Props) {
  const {index, routeName, label, labelMaxWidth, look, animation} = props;
  const {litIndex} = animation;
  const isPill = look === 'pill';
  const {theme} = useColorTheme();
  const scale = useLayoutScale();
  const styles = useStyles(createStyles, isPill, labelMaxWidth);

  const inactiveIconStyle = useAnimatedStyle(() => ({
    opacity: withTiming(litIndex.value === index ? 0 : 1, GLYPH_FADE),
  }));
  const activeIconStyle = useAnimatedStyle(() => ({
    opacity: withTiming(litIndex.value === index ? 1 : 0, GLYPH_FADE),
  }));
  const activeLabelStyle = useAnimatedStyle(() => {
    const fade = withTiming(litIndex.value === index ? 1 : 0, LABEL_FADE);
    return {opacity: withDelay(LABEL_FADE_DELAY_MS, fade, LABEL_FADE.reduceMotion)};
  });

  const labelProps: CustomTextProps = {
    text: label,
    type: EText.Caption4Medium,
    numberOfLines: 1,
    adjustsFontSizeToFit: true,
    minimumFontScale: 0.7,
    maxFontSizeMultiplier: 1,
    addStyles: styles.label,
  };
  const content = (
    <>
      <View style={styles.iconBox}>
        <Animated.View style={[styles.layer, inactiveIconStyle]}>
          <TabIcon
            routeName={routeName}
            isActive={false}
            inactiveColor={isPill ? undefined : theme.iconSecondary}
            scale={scale}
          />
        </Animated.View>
        <Animated.View style={[styles.layer, activeIconStyle]}>
          <TabIcon routeName={routeName} isActive scale={scale} />
        </Animated.View>
      </View>
      <View style={styles.labelBox}>
        <CustomText {...labelProps} color={isPill ? theme.tabBarInactive : theme.textInactiveGray} />
        <Animated.View aria-hidden style={[styles.layer, activeLabelStyle]}>
          <CustomText {...labelProps} color={theme.textOnColor} />
        </Animated.View>
      </View>
    </>
  );
  return isPill ? (
    <Swelling index={index} animation={animation} style={styles.content}>
      {content}
    </Swelling>
  ) : (
    <View style={styles.content}>{content}</View>
  );
}

type SwellingProps = Pick<Props, 'index' | 'animation'> & {style: ViewStyle; children: ReactNode};

function Swelling({index, animation: {slideState, lens}, style, children}: SwellingProps) {
  const swellingStyle = useAnimatedStyle(() => {
    const nearness = Math.max(0, 1 - Math.abs(slideState.value.position - index));
    return {transform: [{scale: 1 + LENS_CONTENT_GAIN * lens.value * nearness}]};
  });
  return <Animated.View style={[style, swellingStyle]}>{children}</Animated.View>;
}

const createStyles = (isPill: boolean, labelMaxWidth: number) =>
  StyleSheet.create({
    content: {
      flex: 1,
      alignItems: 'center',
      pointerEvents: 'none',
      ...(isPill
        ? {justifyContent: 'center', gap: verticalScale(1), paddingBottom: verticalScale(1)}
        : {paddingTop: verticalScale(10)}),
    },
    iconBox: {width: horizontalScale(28), height: verticalScale(28)},
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
    },
    labelBox: {transform: [{translateY: isPill ? verticalScale(1) : 0}]},
    label: {maxWidth: labelMaxWidth, textAlign: 'center'},
  });
