import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {verticalScale} from '#/core/scaling/scaling';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {SoftLight} from '#/ui/screens/SoftLight';
import {useStyles} from '#/ui/styles/useStyles';

import {PillGlass} from './PillGlass';
import {type PillLook, type PillTabBarLayout, TAB_PLATE_ALPHA} from './pillTabBarLayout';
import {type PillAnimation} from './usePillTabBarAnimation';

type Props = {layout: PillTabBarLayout; look: PillLook; animation: PillAnimation};

const LENS_PLATE_GAIN = 0.12;
const STRETCH_GAIN = 0.12;
const STRETCH_SPEED = 8;
const STRETCH_LIMIT = 0.3;
const GLINT_OVERSHOOT = 0.6;

/** Inner ones need Android 10. */
const HAS_SHADOWS = (deviceFacts.androidApiLevel ?? 29) >= 29;

const GLOW = [
  [0.44, 0],
  [0.3, 0.35],
  [0.08, 0.7],
  [0, 1],
] as const;
const GLINT = [
  [0.1554, 0],
  [0.0847, 0.47],
  [0.0282, 0.76],
  [0.0056, 0.92],
  [0, 1],
] as const;

/** The pill's surface with the plate that slides under the chosen tab. */
export function PillTabBarBackground({layout, look, animation}: Props) {
  const {plateWidth, step} = layout;
  const {slideState, lens, plateLift, glintProgress, glintOpacity, glintDirection} = animation;
  const isPill = look === 'pill';
  const styles = useStyles(createStyles, layout);

  const plateStyle = useAnimatedStyle(() => {
    const {position, velocity} = slideState.value;
    const shift = {translateX: position * step};
    if (!isPill) return {transform: [shift]};
    const stretch = Math.min(
      STRETCH_LIMIT,
      STRETCH_GAIN * (1 - Math.exp(-Math.abs(velocity) / STRETCH_SPEED)),
    );
    const scale = plateLift.value * (1 + LENS_PLATE_GAIN * lens.value);
    return {transform: [shift, {scaleX: (1 + stretch) * scale}, {scaleY: (1 - stretch / 2) * scale}]};
  });
  const glintStyle = useAnimatedStyle(() => {
    const way = plateWidth * (0.5 + GLINT_OVERSHOOT);
    return {
      opacity: glintOpacity.value,
      transform: [{translateX: plateWidth / 2 + glintDirection.value * way * glintProgress.value}],
    };
  });

  return (
    <View style={[styles.pill, isPill ? styles.glassShadow : styles.refreshShadow]}>
      <View style={[styles.clip, !isPill && styles.refreshFill]}>{isPill && <PillGlass />}</View>
      <Animated.View style={[styles.plate, plateStyle]}>
        {isPill && (
          <>
            <SoftLight color="245, 245, 255" stops={GLOW} style={styles.plateGlow} />
            <Animated.View style={[styles.glint, glintStyle]}>
              <SoftLight color="255, 255, 255" stops={GLINT} style={styles.fill} />
            </Animated.View>
          </>
        )}
      </Animated.View>
      <View style={[styles.rim, isPill && HAS_SHADOWS ? styles.glassRim : styles.plainRim]} />
    </View>
  );
}

const createStyles = (layout: PillTabBarLayout) => {
  const {pillHeight, padding, plateWidth, plateHeight, plateTop} = layout;
  const glow = {width: verticalScale(82), height: verticalScale(28)};
  const glint = {width: (plateWidth * 44) / 37, height: (plateHeight * 13) / 9};
  return StyleSheet.create({
    pill: {...StyleSheet.absoluteFill, borderRadius: pillHeight / 2, pointerEvents: 'none'},
    glassShadow: {
      boxShadow: '0 1px 8px rgba(0, 0, 0, 0.25), 0 0 2px rgba(0, 0, 0, 0.25), 0 0 16px rgba(0, 0, 0, 0.052)',
    },
    refreshShadow: {boxShadow: '0 4px 16px rgba(0, 0, 0, 0.35)'},
    clip: {...StyleSheet.absoluteFill, borderRadius: pillHeight / 2, overflow: 'hidden'},
    refreshFill: {backgroundColor: 'rgb(23, 23, 23)'},
    plate: {
      position: 'absolute',
      left: padding,
      top: plateTop,
      width: plateWidth,
      height: plateHeight,
      borderRadius: plateHeight / 2,
      overflow: 'hidden',
      backgroundColor: `rgba(255, 255, 255, ${TAB_PLATE_ALPHA})`,
    },
    plateGlow: {...glow, position: 'absolute', left: (plateWidth - glow.width) / 2, top: -glow.height / 2},
    glint: {...glint, position: 'absolute', left: -glint.width / 2, top: (plateHeight - glint.height) / 2},
    fill: {flex: 1},
    rim: {...StyleSheet.absoluteFill, borderRadius: pillHeight / 2},
    // Light from the upper left that runs round the glass.
    glassRim: {
      boxShadow: [
        'inset 3px 3px 0.5px -3.5px rgba(255, 255, 255, 0.4745)',
        'inset -3px -3px 0.5px -3.5px rgba(255, 255, 255, 0.208)',
        'inset 1px 1px 0.5px -0.5px rgba(255, 255, 255, 0.13)',
        'inset -1px -1px 0.5px -0.5px rgba(255, 255, 255, 0.13325)',
        'inset 0 0 0 1px rgba(153, 153, 153, 0.04875)',
      ].join(', '),
    },
    plainRim: {borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.12)'},
  });
};
