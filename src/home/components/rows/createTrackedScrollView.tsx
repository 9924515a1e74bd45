import {type Ref, startTransition} from 'react';
import {type NativeScrollEvent, type NativeSyntheticEvent, type ScrollViewProps} from 'react-native';
import Animated, {type SharedValue, useAnimatedRef, useScrollOffset} from 'react-native-reanimated';

import {assignRef} from '#/ui/effects/assignRef';

/**
 * For a list whose `onScroll` is taken: the UI thread follows its offset as well. The list draws the rows that come
 * near between frames: they aren't in view yet.
 */
export const createTrackedScrollView = (offset: SharedValue<number>) =>
  function TrackedScrollView({ref, onScroll, ...props}: ScrollViewProps & {ref?: Ref<Animated.ScrollView>}) {
    const scrollView = useAnimatedRef<Animated.ScrollView>();
    useScrollOffset(scrollView, offset);
    const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) =>
      startTransition(() => onScroll?.(event));
    return (
      <Animated.ScrollView
        {...props}
        onScroll={follow}
        ref={(instance: Animated.ScrollView | null) => {
          scrollView(instance);
          assignRef(ref, instance);
        }}
      />
    );
  };
