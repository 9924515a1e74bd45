import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle, useSharedValue, withSpring} from 'react-native-reanimated';

import {TAB_PLATE_ALPHA} from './pillTabBarLayout';
import {COLLAPSED_PLATE, COLLAPSED_PLATE_TOP, EXPANDED_PLATE, EXPANDED_ITEM_INSET} from './railSizes';
import {getSpringConfig, TAB_PLATE_SLIDE_SPRING} from './spring';

type Props = {
  activeIndex: number;
  /** Unknown before the item is laid out. */
  activeItemTop: number | undefined;
  expanded: boolean;
};

/** The plate behind the active item. It slides from tab to tab and jumps when the rail changes its form. */
export function RailSelectionIndicator({activeIndex, activeItemTop, expanded}: Props) {
  const offset = useSharedValue(0);
  const opacity = useSharedValue(0);
  const lastIndex = useRef<number>(undefined);

  useEffect(() => {
    if (activeItemTop === undefined) return;
    const target = activeItemTop + (expanded ? 0 : COLLAPSED_PLATE_TOP);
    const slides = lastIndex.current !== undefined && lastIndex.current !== activeIndex;
    lastIndex.current = activeIndex;
    offset.value = slides ? withSpring(target, getSpringConfig(TAB_PLATE_SLIDE_SPRING)) : target;
    opacity.value = 1;
  }, [activeIndex, activeItemTop, expanded, offset, opacity]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{translateY: offset.value}],
  }));
  return (
    <Animated.View style={[styles.plate, expanded ? styles.expanded : styles.collapsed, animatedStyle]} />
  );
}

const styles = StyleSheet.create({
  plate: {
    position: 'absolute',
    top: 0,
    pointerEvents: 'none',
    backgroundColor: `rgba(255, 255, 255, ${TAB_PLATE_ALPHA})`,
  },
  collapsed: {...COLLAPSED_PLATE, left: 20},
  expanded: {...EXPANDED_PLATE, left: EXPANDED_ITEM_INSET, right: EXPANDED_ITEM_INSET},
});
