import {use, useEffect, useEffectEvent, useRef} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import {Circle, Path, Svg} from 'react-native-svg';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {appLaunchParamsUtils} from '#/core/launchParameters/appLaunchParamsUtils';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {PressableScale} from '#/ui/controls/PressableScale';
import {evenWhenReduced} from '#/ui/motion/springs';
import {AsideContext} from '#/ui/sheets/AsideContext';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  /** Each time it becomes true the countdown begins anew. */
  isTimerReadyToStart: boolean;
  onClose: () => void;
};

const NEW_SERIES_CLOSE_COUNTDOWN_SECONDS = 5;
const CIRCLE_CIRCUMFERENCE = 2 * Math.PI * 13;

const AnimatedCircle = Animated.createAnimatedComponent(Circle);

const getSeconds = () =>
  Math.round(
    (appLaunchParamsUtils.newSeriesModalAutoCloseTimeMs ||
      NEW_SERIES_CLOSE_COUNTDOWN_SECONDS * ONE_SECOND_IN_MS) / ONE_SECOND_IN_MS,
  );

/** Closes a card when it is pressed, and by itself when its ring is full. */
export function NewSeriesCloseButton({isTimerReadyToStart, onClose}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const progress = useSharedValue(0);
  const cancel = useRef<CancelTimer>(undefined);
  const isCounting = isTimerReadyToStart && !use(AsideContext);
  const close = useEffectEvent(onClose);
  const ring = useAnimatedProps(() => ({strokeDashoffset: CIRCLE_CIRCUMFERENCE * (1 - progress.value)}));

  useEffect(() => {
    const seconds = getSeconds();
    if (!isCounting || !seconds) return;
    const fill = {duration: seconds * ONE_SECOND_IN_MS, easing: Easing.linear, ...evenWhenReduced};
    progress.set(0);
    // For a second the card has the viewer to itself.
    progress.set(withDelay(ONE_SECOND_IN_MS, withTiming(1, fill), evenWhenReduced.reduceMotion));
    cancel.current = clock.after((seconds + 1) * ONE_SECOND_IN_MS, () => close());
    return () => cancel.current?.();
  }, [isCounting, progress]);

  return (
    <View style={styles.row}>
      <PressableScale
        testID="new_series_modal_close_btn"
        accessibilityLabel={t('close')}
        hitSlop={12}
        focusRingRadius={14}
        style={styles.button}
        onPress={() => {
          cancel.current?.();
          progress.set(0);
          onClose();
        }}
      >
        <Svg width={34.5} height={34.5} style={styles.drawing} fill="none" stroke={theme.textWhite40}>
          <AnimatedCircle
            cx={17.25}
            cy={17.25}
            r={13}
            strokeWidth={2.5}
            strokeLinecap="round"
            strokeDasharray={CIRCLE_CIRCUMFERENCE}
            transform="rotate(-90 17.25 17.25)"
            animatedProps={ring}
          />
          <Path d="m12.25 12.25 10 10m0-10-10 10" strokeWidth={2.5} strokeLinecap="round" />
        </Svg>
      </PressableScale>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {alignItems: 'center', marginTop: verticalScale(24)},
    button: {width: 28, height: 28},
    drawing: {position: 'absolute', top: -3.25, left: -3.25},
  });
