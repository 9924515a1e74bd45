import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {FadeIn, FadeOut} from 'react-native-reanimated';

import {getOnboardingLoaderVariant} from '#/analytics/remoteConfig/remoteConfigGetters';
import {useAppSelector} from '#/core/store/hooks';
import {backPress} from '#/platform/back/backPress';
import {useEscapeBlocker} from '#/platform/back/useEscapeBlocker';
import {clock} from '#/platform/clock/clock';
import {selectorIsForceStartCurtainUp, selectorIsLoadingModalVisible} from '#/state/app/appSelectors';

import {LoadingModalV2} from './LoadingModalV2';
import {ReviewsLoadingModal} from './reviews/ReviewsLoadingModal';
import {lowerCurtain} from './useCurtainRun';

/** A series that doesn't come must not keep the app covered. */
const LONGEST_HOLD_MS = 5_000;

/** Covers the app while the first series are chosen, and until a series that starts by itself shows its first frame. */
export function LoadingCurtain() {
  const isHeldUp = useAppSelector(selectorIsForceStartCurtainUp);
  const isUp = useAppSelector(selectorIsLoadingModalVisible) || isHeldUp;
  useEscapeBlocker(isUp);
  useEffect(() => (isUp ? backPress.subscribe(() => true) : undefined), [isUp]);
  useEffect(() => (isHeldUp ? clock.after(LONGEST_HOLD_MS, lowerCurtain) : undefined), [isHeldUp]);
  if (!isUp) return null;
  const Curtain = getOnboardingLoaderVariant() === 'B' ? ReviewsLoadingModal : LoadingModalV2;
  return (
    <Animated.View
      testID="ob_loading_modal"
      entering={FadeIn.duration(300)}
      exiting={FadeOut.duration(400)}
      style={StyleSheet.absoluteFill}
    >
      <Curtain isFull={isHeldUp} />
    </Animated.View>
  );
}
