import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, type ViewStyle} from 'react-native';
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

type ItemLayout = {x: number; width: number};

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
  const [layout] = useState(() => ({width: 0, items: new Map<string, ItemLayout>(), isPressed: false}));
  const focusedKey = state.routes[state.index]!.key;
  // Lit before its sub-tab is built, which may take a while.
  const [lit, setLit] = useState({key: focusedKey, focusedKey});
  if (lit.focusedKey !== focusedKey) setLit({key: focusedKey, focusedKey});

  function reveal(key: string, animated: boolean) {
    const item = layout.items.get(key);
    if (!item || !layout.width) return;
    scrollView.current?.scrollTo({x: Math.max(0, item.x + (item.width - layout.width) / 2), animated});
  }
  const revealFocused = useRef(reveal);
  useEffect(() => {
    const delay = layout.isPressed ? STAYS_AFTER_PRESS_MS : 0;
    layout.isPressed = false;
    return clock.after(delay, () => revealFocused.current(focusedKey, true));
  }, [focusedKey, layout]);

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
        layout.width = nativeEvent.layout.width;
        reveal(focusedKey, false);
      }}
    >
      {state.routes.map((route, index) => {
        const isFocused = index === state.index;
        const {tabBarLabel, tabBarButtonTestID} = descriptors[route.key]!.options;
        return (
          <HomeTabItem
            key={route.key}
            label={tabBarLabel as string}
            isFocused={route.key === lit.key}
            testID={tabBarButtonTestID}
            onPress={() => {
              const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
              if (isFocused || event.defaultPrevented) return;
              layout.isPressed = true;
              setLit({key: route.key, focusedKey});
              afterNextFrame(() => navigation.navigate(route.name));
            }}
            onFocus={() => reveal(route.key, false)}
            onLayout={({nativeEvent}) => {
              layout.items.set(route.key, nativeEvent.layout);
              if (isFocused) reveal(route.key, false);
            }}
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
