import {type Ref} from 'react';
import {type ScrollView, type ScrollViewProps} from 'react-native';
import Animated, {type SharedValue, useAnimatedRef, useScrollOffset} from 'react-native-reanimated';

import {assignRef} from '#/ui/effects/assignRef';

/** For a list whose `onScroll` is taken: the UI thread follows its offset as well. */
export const createTrackedScrollView = (offset: SharedValue<number>) =>
  function TrackedScrollView({ref, ...props}: ScrollViewProps & {ref?: Ref<ScrollView>}) {
    const scrollView = useAnimatedRef<Animated.ScrollView>();
    useScrollOffset(scrollView, offset);
    return (
      <Animated.ScrollView
        {...props}
        ref={(instance: Animated.ScrollView | null) => {
          scrollView(instance);
          assignRef(ref, instance as ScrollView | null);
        }}
      />
    );
  };
