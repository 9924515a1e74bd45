import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {SceneFocus} from '#/navigation/SceneFocus';
import {tabSceneScale} from '#/navigation/tabs/tabTransition';

export function TabScene({children}: {children: ReactNode}) {
  const settlingStyle = useAnimatedStyle(() => ({transform: [{scale: tabSceneScale.value}]}));
  return (
    <Animated.View style={[styles.fill, settlingStyle]}>
      <SceneFocus>{children}</SceneFocus>
    </Animated.View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
