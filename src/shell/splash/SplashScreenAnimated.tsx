import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {cubicBezier} from 'react-native-reanimated';

import {markAppReadyEnd} from '#/analytics/spans/marks';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {useHasBeen} from '#/navigation/modals/useHasBeen';
import {bootScreen} from '#/platform/bootScreen/bootScreen';
import {clock} from '#/platform/clock/clock';
import {selectorIsAllServicesInitialized} from '#/state/app/appSelectors';
import {setIsSplashScreenHidden} from '#/state/app/appSlice';
import {getGradientBackgroundStyle} from '#/ui/effects/gradientBackgroundStyle';
import {ShimmeringAnimation} from '#/ui/effects/ShimmeringAnimation';

import {LoaderRings} from './LoaderRings';
import {SplashLogo} from './SplashLogo';
import {SplashWordMark} from './SplashWordMark';

const BOOT_SCREEN_STAYS = 200;
const EXIT_DURATION = 700;

/** Takes over from the platform's boot screen, which looks the same, until the app has started. */
export function SplashScreenAnimated({onEnd}: {onEnd: () => void}) {
  const phase = useSplashPhase(onEnd);
  const isLeaving = phase === 'leaving';
  return (
    <Animated.View style={[styles.screen, glow, isLeaving && exits.screen]} testID="splash">
      <Animated.View style={[styles.logo, isLeaving && exits.logo]}>
        <SplashLogo />
        {!isLeaving && (
          <ShimmeringAnimation
            duration={1600}
            delay={500}
            translateDistance={90}
            opacity={0.45}
            containerStyle={styles.glare}
          />
        )}
      </Animated.View>
      <Animated.View style={isLeaving && exits.wordMark}>
        <SplashWordMark />
      </Animated.View>
      <View style={styles.loader}>
        {phase !== 'booting' && (
          <Animated.View style={isLeaving ? exits.loader : entries.loader}>
            <LoaderRings />
          </Animated.View>
        )}
      </View>
    </Animated.View>
  );
}

/** Leaving has to wait for the boot screen: under it nobody would see the beginning. */
function useSplashPhase(onEnd: () => void) {
  const dispatch = useAppDispatch();
  const isStarted = useAppSelector(selectorIsAllServicesInitialized);
  const [isBooting, setIsBooting] = useState(true);
  const isLeaving = useHasBeen(isStarted && !isBooting);

  useEffect(() => {
    dispatch(setIsSplashScreenHidden(false));
    return clock.after(BOOT_SCREEN_STAYS, () => {
      bootScreen.hide();
      setIsBooting(false);
    });
  }, [dispatch]);

  useEffect(() => {
    if (!isLeaving) return undefined;
    markAppReadyEnd();
    let cancel = () => {};
    // The exit begins when it is first drawn, which a busy device may do late.
    const frame = requestAnimationFrame(() => {
      cancel = clock.after(EXIT_DURATION, () => {
        dispatch(setIsSplashScreenHidden(true));
        onEnd();
      });
    });
    return () => {
      cancelAnimationFrame(frame);
      cancel();
    };
  }, [dispatch, isLeaving, onEnd]);

  if (isLeaving) return 'leaving';
  return isBooting ? 'booting' : 'waiting';
}

const easeOut = cubicBezier(0.33, 1, 0.68, 1);
const exit = {animationDuration: EXIT_DURATION, animationFillMode: 'forwards' as const};

const exits = {
  screen: {...exit, animationName: {to: {opacity: 0}}, animationTimingFunction: 'ease-in-out' as const},
  logo: {
    ...exit,
    // As far as the name below it.
    animationName: {to: {opacity: 0, transform: [{translateY: -50}, {scale: 1.35}]}},
    animationTimingFunction: easeOut,
  },
  wordMark: {
    ...exit,
    animationName: {to: {opacity: 0, transform: [{translateY: -50}, {scale: 0.8}]}},
    animationTimingFunction: easeOut,
  },
  loader: {...exit, animationName: {to: {opacity: 0}}, animationTimingFunction: 'ease-in-out' as const},
};

const entries = {loader: {animationName: {from: {opacity: 0}}, animationDuration: 300}};

const glow = getGradientBackgroundStyle('radial-gradient(circle at 50% 50%, #2E1ECC 0%, #191089 300px)');

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    backgroundColor: '#191089',
  },
  logo: {width: 88, height: 88, zIndex: 1, transformOrigin: 'bottom'},
  glare: {
    position: 'absolute',
    top: 7,
    left: 4,
    width: 77,
    height: 73,
    overflow: 'hidden',
    borderRadius: 50,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
  },
  loader: {position: 'absolute', bottom: 20, height: 40},
});
