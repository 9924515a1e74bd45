import {type ComponentType} from 'react';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedStyle} from 'react-native-reanimated';

import {SceneFocus} from '#/navigation/SceneFocus';
import {tabSceneScale} from '#/navigation/tabs/tabTransition';

/** A tab's screen in its frame. As a layout of the navigator the frames of all tabs were drawn with each change. */
export const inTabScene = <Props extends object>(Screen: ComponentType<Props>) =>
  function TabScene(props: Props) {
    const settlingStyle = useAnimatedStyle(() => ({transform: [{scale: tabSceneScale.value}]}));
    return (
      <Animated.View style={[styles.fill, settlingStyle]}>
        <SceneFocus>
          <Screen {...props} />
        </SceneFocus>
      </Animated.View>
    );
  };

const styles = StyleSheet.create({fill: {flex: 1}});
