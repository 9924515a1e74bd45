import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {useIsFocused} from '@react-navigation/native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {tabSceneScale} from '#/navigation/tabs/tabTransition';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';

/** Scenes stay attached when they are left: the keyboard must not find them there. */
export function TabScene({children}: {children: ReactNode}) {
  const isFocused = useIsFocused();
  const settlingStyle = useAnimatedStyle(() => ({transform: [{scale: tabSceneScale.value}]}));
  return (
    <Animated.View style={[styles.fill, settlingStyle]}>
      <FocusBlockView blocked={!isFocused} suspendsPlayerKeys={false} style={styles.fill}>
        {children}
      </FocusBlockView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
