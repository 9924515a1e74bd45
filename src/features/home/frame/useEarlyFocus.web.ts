import {type MaterialTopTabBarProps} from '@react-navigation/material-top-tabs';
import {useEffect, useEffectEvent, useRef} from 'react';
import {Animated} from 'react-native';

/** How far a page may be from its place when it counts as there. */
const CLOSE_TO_PLACE = 0.1;

/**
 * The browser's pager tells of a swiped page only when its spring has come to rest, long after it seems to stand
 * still. Here the page is focused as soon as it is all but there.
 */
export function useEarlyFocus({state, navigation, descriptors, position}: MaterialTopTabBarProps) {
  const isSpringing = useRef(false);
  const anyScreen = descriptors[state.routes[0]!.key]!.navigation;

  const follow = useEffectEvent((place: number) => {
    const index = Math.round(place);
    if (!isSpringing.current || index === state.index || Math.abs(place - index) > CLOSE_TO_PLACE) return;
    isSpringing.current = false;
    navigation.navigate(state.routes[index]!.name);
  });
  useEffect(() => {
    const follower = new Animated.Value(0);
    follower.addListener(({value}) => follow(value));
    Animated.timing(follower, {toValue: position, duration: 0, useNativeDriver: false}).start();
    return () => follower.stopAnimation();
  }, [position]);

  useEffect(() => {
    const set = (value: boolean) => () => {
      isSpringing.current = value;
    };
    const stops = [
      anyScreen.addListener('swipeStart', set(false)),
      anyScreen.addListener('swipeEnd', set(true)),
    ];
    return () => stops.forEach(stop => stop());
  }, [anyScreen]);
}
