import {type RefObject, useEffect, useEffectEvent} from 'react';
import {ActivityIndicator, type ScrollView, StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {theme} from '#/core/theme/theme';
import {durations} from '#/ui/motion/motion';

import {type Refreshing} from './usePullToRefresh';

/** In points. A finger goes twice as far as the indicator. */
const REFRESHES_FROM = 64;
const SIZE = 40;

/** The browser's lists have no such gesture. */
export function usePullToRefresh(
  list: RefObject<ScrollView | null>,
  isEnabled: boolean,
  refreshing?: Refreshing,
) {
  const {top} = useSafeAreaInsets();
  const pulled = useSharedValue(0);
  const canPull = isEnabled && refreshing !== undefined;
  const isRefreshing = refreshing?.isRefreshing ?? false;
  const refresh = useEffectEvent(() => refreshing?.onRefresh());

  useEffect(() => {
    if (!canPull) return undefined;
    const element = list.current?.getScrollableNode() as HTMLElement;
    const listening = new AbortController();
    const on = (
      type: 'touchstart' | 'touchmove' | 'touchend' | 'touchcancel',
      run: (event: TouchEvent) => void,
    ) => element.addEventListener(type, run, {passive: true, signal: listening.signal});
    let startsAt: number | undefined;
    let distance = 0;
    on('touchstart', ({touches}) => {
      startsAt = element.scrollTop <= 0 && touches.length === 1 ? touches[0]?.clientY : undefined;
      distance = 0;
    });
    on('touchmove', ({touches}) => {
      if (startsAt === undefined) return;
      distance = element.scrollTop > 0 ? 0 : Math.max(0, ((touches[0]?.clientY ?? 0) - startsAt) / 2);
      pulled.value = Math.min(distance, 1.25 * REFRESHES_FROM);
    });
    const release = (isWanted: boolean) => () => {
      if (isWanted && distance >= REFRESHES_FROM) refresh();
      distance = 0;
      pulled.value = withTiming(0, {duration: durations.standard});
    };
    on('touchend', release(true));
    on('touchcancel', release(false));
    return () => {
      listening.abort();
      pulled.value = 0;
    };
  }, [canPull, list, pulled]);

  const animatedStyle = useAnimatedStyle(() => {
    const shown = isRefreshing ? REFRESHES_FROM : pulled.value;
    return {opacity: Math.min(1, shown / REFRESHES_FROM), transform: [{translateY: shown - SIZE}]};
  });
  return {
    refreshControl: undefined,
    indicator: refreshing && (
      <Animated.View style={[styles.disc, {top}, animatedStyle]} testID="pager_refresh_indicator">
        <ActivityIndicator color={theme.iconOnColor} animating={isRefreshing} hidesWhenStopped={false} />
      </Animated.View>
    ),
  };
}

const styles = StyleSheet.create({
  disc: {
    position: 'absolute',
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.bgPlayerPrimary,
    pointerEvents: 'none',
  },
});
