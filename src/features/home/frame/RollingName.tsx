import {type ColorValue, StyleSheet} from 'react-native';
import Animated, {interpolate, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {useLayoutScale} from '#/ui/styles/useLayoutScale';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  text: string;
  /** The turn at which the name is on show. */
  at: number;
  /** Goes from one turn to the next. */
  position: SharedValue<number>;
  color: ColorValue;
};

const WAY = 32;

/** Comes down from above, and leaves downwards as the next one comes. */
export function RollingName({text, at, position, color}: Props) {
  const {horizontal} = useLayoutScale();
  const style = useAnimatedStyle(() => {
    const passed = position.value - at;
    return {
      // Gone before the next one is quite there.
      opacity: interpolate(passed, [-1, 0, 0.67], [0, 1, 0], 'clamp'),
      transform: [{translateY: interpolate(passed, [-1, 1], [-WAY, WAY], 'clamp') * horizontal}],
    };
  });
  return (
    <Animated.View style={[styles.name, style]}>
      <CustomText text={text} type={EText.SubHeadRegular} color={color} numberOfLines={1} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({name: {position: 'absolute', left: 0, right: 8}});
