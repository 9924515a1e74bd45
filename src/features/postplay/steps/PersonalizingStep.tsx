import {useEffect, useEffectEvent, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useAnimatedReaction,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import {Circle, Defs, LinearGradient, Stop, Svg} from 'react-native-svg';
import {scheduleOnRN} from 'react-native-worklets';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {typography} from '#/core/scaling/typography';
import {theme} from '#/core/theme/theme';
import {useHardwareBackHandler} from '#/platform/back/useHardwareBackHandler';
import {clock} from '#/platform/clock/clock';
import {evenWhenReduced} from '#/ui/motion/springs';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {usePausableTimeout} from '#/ui/timers/usePausableTimeout';

import {type PostPlayFlow} from '../flow/usePostPlayFlow';
import {GlowBackground, PERSONALIZING_MIN_MS} from '../picture/GlowBackground';

/** The ring waits here for what is still loading. */
const HELD_AT = 0.9;
/** Of the time in which it fills. */
const HOLD_TAKES = 0.85;
const FULL_SHOWS_MS = 350;
/** Who waits longer does so where they can leave. */
const MAX_MS = 6_000;
const TO_THE_HOLD = Easing.bezier(1 / 3, 0.434, 2 / 3, 0.767);

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

/** The viewer's answers are turned into series. */
export function PersonalizingStep({flow}: {flow: PostPlayFlow}) {
  const {t} = useTranslation();
  const {size, stroke, ...styles} = useStyles(createStyles);
  const [isLate, setIsLate] = useState(false);
  const isReady = isLate || flow.load.status !== 'loading';
  const radius = (size - stroke) / 2;
  const circumference = 2 * Math.PI * radius;
  const progress = useSharedValue(0);
  const [isHeld, setIsHeld] = useState(false);
  const [percent, setPercent] = useState(0);
  const timeout = usePausableTimeout();
  useHardwareBackHandler(() => {});

  useEffect(() => clock.after(MAX_MS, () => setIsLate(true)), []);
  useEffect(() => {
    const timing = {duration: HOLD_TAKES * PERSONALIZING_MIN_MS, easing: TO_THE_HOLD, ...evenWhenReduced};
    progress.set(withTiming(HELD_AT, timing, isFinished => isFinished && scheduleOnRN(setIsHeld, true)));
  }, [progress]);
  const finish = useEffectEvent(() => timeout.start(FULL_SHOWS_MS, flow.endPause));
  useEffect(() => {
    if (!isReady || !isHeld) return;
    const end = () => finish();
    const timing = {
      duration: (1 - HOLD_TAKES) * PERSONALIZING_MIN_MS,
      easing: Easing.linear,
      ...evenWhenReduced,
    };
    progress.set(withTiming(1, timing, isFinished => isFinished && scheduleOnRN(end)));
  }, [isReady, isHeld, progress]);
  useAnimatedReaction(
    () => Math.round(progress.value * 100),
    (now, before) => {
      if (now !== before) scheduleOnRN(setPercent, now);
    },
  );
  const arc = useAnimatedProps(() => ({strokeDashoffset: circumference * (1 - progress.value)}));
  const ring = {cx: size / 2, cy: size / 2, r: radius, strokeWidth: stroke, fill: 'none'};

  return (
    <View style={styles.screen} testID="post_play_personalizing">
      <GlowBackground look="moving" />
      <View style={styles.ring}>
        <Svg width={size} height={size} viewBox={`0 0 ${size} ${size}`} style={styles.turned}>
          <Defs>
            <LinearGradient
              id="post-play-ring-progress"
              gradientUnits="userSpaceOnUse"
              x1={0}
              y1={0}
              x2={0}
              y2={size}
            >
              <Stop offset={0} stopColor="#6B26FF" />
              <Stop offset={1} stopColor="#FF408C" />
            </LinearGradient>
          </Defs>
          <Circle {...ring} stroke="rgba(255, 255, 255, 0.1)" />
          <AnimatedCircle
            {...ring}
            animatedProps={arc}
            stroke="url(#post-play-ring-progress)"
            strokeDasharray={[circumference, circumference]}
          />
        </Svg>
        <CustomText text={`${percent}%`} type={EText.ExtraLargeTitle1Bold} color={theme.textOnColor} />
      </View>
      <CustomText
        text={t('postPlayPersonalizing')}
        type={EText.TextBold}
        color="rgba(255, 255, 255, 0.85)"
        addStyles={[typography.textTransformUppercase, styles.label]}
      />
    </View>
  );
}

const createStyles = () => {
  const size = verticalScale(210);
  return {
    size,
    stroke: verticalScale(12.6),
    ...StyleSheet.create({
      screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: theme.bgPrimary},
      ring: {width: size, height: size, alignItems: 'center', justifyContent: 'center'},
      // It begins at the top.
      turned: {position: 'absolute', transform: [{rotate: '-90deg'}]},
      label: {marginTop: verticalScale(34), letterSpacing: 0.9, textAlign: 'center'},
    }),
  };
};
