import {useEffect, useId} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import {Defs, Ellipse, RadialGradient, Stop, Svg} from 'react-native-svg';

import {PlayIcon} from '#/assets/icons/PlayIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useLoopsRun} from '#/ui/motion/useLoopsRun';
import {radii} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {useWatchNowSizes} from './useWatchNowSizes';

const INACTIVE_COLOR = 'rgba(140, 159, 255, 0.4)';
const WAKES_IN = {duration: 500, easing: Easing.out(Easing.cubic), ...evenWhenReduced};
const ORBIT = {duration: 3000, easing: Easing.linear};
const WANDS = [
  {color: '#B0B9FF', startsAt: -Math.PI / 2},
  {color: '#4E45FF', startsAt: Math.PI / 2},
];

type Props = {isActive: boolean; onPress: () => void};

/** Leads into the series. Two lights go round behind it once the viewer has stayed with the clip. */
export function ExploreFeedWatchNowButton({isActive, onPress}: Props) {
  const {t} = useTranslation();
  const {watchNowHeight} = useWatchNowSizes();
  const styles = useStyles(createStyles, watchNowHeight);
  const runsLoops = useLoopsRun();
  const activity = useSharedValue(isActive ? 1 : 0);
  const orbitAngle = useSharedValue(0);
  useEffect(() => {
    activity.value = withTiming(isActive ? 1 : 0, WAKES_IN);
    orbitAngle.value = 0;
    if (isActive && runsLoops) orbitAngle.value = withRepeat(withTiming(2 * Math.PI, ORBIT), -1);
    return () => cancelAnimation(orbitAngle);
  }, [isActive, runsLoops, activity, orbitAngle]);

  const groundStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(activity.value, [0, 1], [INACTIVE_COLOR, theme.bluePurple700]),
  }));
  const lightsStyle = useAnimatedStyle(() => ({opacity: activity.value}));
  const label = t('watchNowV2');
  return (
    <PressableScale
      testID="explore_watch_now_btn"
      accessibilityLabel={label}
      focusRingRadius={radii.medium}
      style={styles.button}
      onPress={onPress}
    >
      <Animated.View style={[StyleSheet.absoluteFill, groundStyle]} />
      {isActive && (
        <Animated.View style={[styles.lights, lightsStyle]}>
          {WANDS.map(wand => (
            <Wand key={wand.color} {...wand} angle={orbitAngle} />
          ))}
        </Animated.View>
      )}
      <PlayIcon width={styles.icon.width} color={theme.iconOnColor} />
      <CustomText text={label} type={EText.SubHeadBold} color={theme.textOnColor} numberOfLines={1} />
    </PressableScale>
  );
}

type WandProps = (typeof WANDS)[number] & {angle: SharedValue<number>};

/** A light on an ellipse round the button: only what passes behind it is seen. */
function Wand({color, startsAt, angle}: WandProps) {
  const id = useId();
  const {wandWidth, wandHeight, orbitRadiusX, orbitRadiusY} = useWatchNowSizes();
  const animatedStyle = useAnimatedStyle(() => ({
    transform: [
      {translateX: Math.cos(angle.value + startsAt) * orbitRadiusX},
      {translateY: Math.sin(angle.value + startsAt) * orbitRadiusY},
    ],
  }));
  return (
    <Animated.View style={[wandStyles.wand, animatedStyle]}>
      <Svg width={wandWidth} height={wandHeight} viewBox="0 0 2 1" preserveAspectRatio="none">
        <Defs>
          <RadialGradient id={id}>
            <Stop offset="0" stopColor={color} stopOpacity={0.9} />
            <Stop offset="1" stopColor={color} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Ellipse cx={1} cy={0.5} rx={1} ry={0.5} fill={`url(#${id})`} />
      </Svg>
    </Animated.View>
  );
}

const wandStyles = StyleSheet.create({wand: {position: 'absolute'}});

const createStyles = (height: number) =>
  StyleSheet.create({
    button: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: horizontalScale(8),
      height,
      paddingHorizontal: horizontalScale(20),
      borderRadius: radii.medium,
      overflow: 'hidden',
    },
    lights: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      pointerEvents: 'none',
    },
    icon: {width: horizontalScale(16)},
  });
