import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {type LayoutChangeEvent, ScrollView, StyleSheet, type ViewStyle} from 'react-native';
import {type MaterialTopTabBarProps} from '@react-navigation/material-top-tabs';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale} from '#/core/scaling/scaling';
import {afterNextFrame} from '#/platform/clock/afterNextFrame';
import {clock} from '#/platform/clock/clock';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeSearchRoom, getHomeTabsTopOffset, isHomeHeaderWide} from './homeFrame';
import {HomeTabItem} from './HomeTabItem';
import {useEarlyFocus} from './useEarlyFocus';

export type LabelsRoom = {
  isSearchSmall: boolean;
  /** Told what all labels take. */
  onLabelsWidth: (width: number) => void;
};

type Place = {x: number; width: number};

/** Above and below the labels, for the ring around the focused one. */
const RING_SPACE = 6;
/** A second tap on a label must not meet the next one. */
const STAYS_AFTER_PRESS_MS = 500;
/** Where more labels follow; the outer ones stand beside it. A browser knows only the style, Android only `fadingEdgeLength`. */
const FADE = 16;
const FADING_ENDS = {
  maskImage: `linear-gradient(to right, transparent, #000 ${FADE}px calc(100% - ${FADE}px), transparent)`,
} as ViewStyle;

/** The sub-tabs' labels in a line that can be swiped. The chosen one is kept in its middle. */
export function HomeTabBar(props: MaterialTopTabBarProps & LabelsRoom) {
  const {state, navigation, descriptors, isSearchSmall, onLabelsWidth} = props;
  useEarlyFocus(props);
  const styles = useStyles(createStyles, useSafeAreaInsets().top, isSearchSmall);
  const scrollView = useRef<ScrollView>(null);
  const width = useRef(0);
  const [places] = useState(() => new Map<string, Place>());
  const isPressed = useRef(false);
  const focusedKey = state.routes[state.index]!.key;
  // Lit before its sub-tab is built, which may take a while.
  const [lit, setLit] = useState({key: focusedKey, focusedKey});
  if (lit.focusedKey !== focusedKey) setLit({key: focusedKey, focusedKey});

  function reveal(key: string, animated: boolean) {
    const place = places.get(key);
    if (!place || !width.current) return;
    scrollView.current?.scrollTo({x: Math.max(0, place.x + (place.width - width.current) / 2), animated});
  }
  const revealFocused = useEffectEvent(() => reveal(focusedKey, true));
  useEffect(() => {
    const delay = isPressed.current ? STAYS_AFTER_PRESS_MS : 0;
    isPressed.current = false;
    return clock.after(delay, () => revealFocused());
  }, [focusedKey]);

  // As it is when a label is touched: labels aren't drawn again for each other.
  function getFocusedKey() {
    const {routes, index} = navigation.getState();
    return routes[index]!.key;
  }
  const revealAtOnce = (key: string) => reveal(key, false);
  function handlePlace(key: string, {nativeEvent}: LayoutChangeEvent) {
    places.set(key, nativeEvent.layout);
    if (key === getFocusedKey()) reveal(key, false);
  }
  function press(key: string) {
    const event = navigation.emit({type: 'tabPress', target: key, canPreventDefault: true});
    if (key === getFocusedKey() || event.defaultPrevented) return;
    const {name} = navigation.getState().routes.find(route => route.key === key)!;
    isPressed.current = true;
    setLit({key, focusedKey: getFocusedKey()});
    afterNextFrame(() => navigation.navigate(name));
  }

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.items}
      fadingEdgeLength={isSearchSmall ? FADE : 0}
      onContentSizeChange={onLabelsWidth}
      onLayout={({nativeEvent}) => {
        width.current = nativeEvent.layout.width;
        reveal(focusedKey, false);
      }}
    >
      {state.routes.map(({key}) => {
        const {tabBarLabel, tabBarButtonTestID} = descriptors[key]!.options;
        return (
          <HomeTabItem
            key={key}
            routeKey={key}
            label={tabBarLabel as string}
            isFocused={key === lit.key}
            testID={tabBarButtonTestID}
            onPress={press}
            onFocus={revealAtOnce}
            onLayout={handlePlace}
          />
        );
      })}
    </ScrollView>
  );
}

const createStyles = (topInset: number, isSearchSmall: boolean) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: getHomeTabsTopOffset(topInset) - RING_SPACE,
      left: 0,
      right: isHomeHeaderWide() ? getHomeSearchRoom(isSearchSmall) : 0,
      zIndex: 20,
      flexGrow: 0,
      ...(isSearchSmall && FADING_ENDS),
    },
    items: {
      gap: horizontalScale(isHomeHeaderWide() ? 16 : 20),
      paddingHorizontal: horizontalScale(16),
      paddingVertical: RING_SPACE,
    },
  });
