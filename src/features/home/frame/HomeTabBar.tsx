import {useEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {type MaterialTopTabBarProps} from '@react-navigation/material-top-tabs';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

import {getHomeSearchWidth, getHomeTabsTopOffset, isHomeHeaderWide} from './homeFrame';
import {HomeTabItem} from './HomeTabItem';
import {useEarlyFocus} from './useEarlyFocus';

type ItemLayout = {x: number; width: number};

/** Above and below the labels, for the ring around the focused one. */
const RING_SPACE = 6;

/** The sub-tabs' labels in a line that can be swiped. The chosen one is kept in its middle. */
export function HomeTabBar(props: MaterialTopTabBarProps) {
  const {state, navigation, descriptors} = props;
  useEarlyFocus(props);
  const styles = useStyles(createStyles, useSafeAreaInsets().top);
  const scrollView = useRef<ScrollView>(null);
  const [layout] = useState(() => ({width: 0, items: new Map<string, ItemLayout>()}));
  const focusedKey = state.routes[state.index]!.key;

  function reveal(key: string, animated: boolean) {
    const item = layout.items.get(key);
    if (!item || !layout.width) return;
    scrollView.current?.scrollTo({x: Math.max(0, item.x + (item.width - layout.width) / 2), animated});
  }
  const revealFocused = useRef(reveal);
  useEffect(() => revealFocused.current(focusedKey, true), [focusedKey]);

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.items}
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
            isFocused={isFocused}
            testID={tabBarButtonTestID}
            onPress={() => {
              const event = navigation.emit({type: 'tabPress', target: route.key, canPreventDefault: true});
              if (!isFocused && !event.defaultPrevented) navigation.navigate(route.name);
            }}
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

const createStyles = (topInset: number) =>
  StyleSheet.create({
    bar: {
      position: 'absolute',
      top: getHomeTabsTopOffset(topInset) - RING_SPACE,
      left: 0,
      right: isHomeHeaderWide() ? getHomeSearchWidth() + horizontalScale(28) : 0,
      zIndex: 20,
      flexGrow: 0,
    },
    items: {
      gap: horizontalScale(20),
      paddingHorizontal: horizontalScale(16),
      paddingVertical: RING_SPACE,
    },
  });
