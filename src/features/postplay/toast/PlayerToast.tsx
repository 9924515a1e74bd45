import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import Animated, {FadeInUp, FadeOutUp, type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {getRoomBesidePicture} from '#/ui/dimensions/DimensionsInfo';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {
  testID: string;
  /** Of the time for which it stays, from 0 to 1. */
  progress: SharedValue<number>;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Below the player's header, over the picture or beside it where there is room. A line along its edge runs out with its time. */
export function PlayerToast({testID, progress, style, children}: Props) {
  const styles = useStyles(createStyles, useSafeAreaInsets().top, getRoomBesidePicture(useDimensions()));
  const running = useAnimatedStyle(() => ({transform: [{scaleX: 1 - progress.value}]}));
  return (
    <View style={styles.place}>
      <Animated.View
        entering={FadeInUp.duration(durations.standard)}
        exiting={FadeOutUp.duration(durations.standard)}
        style={[styles.toast, style]}
        testID={testID}
      >
        {children}
        <Animated.View style={[styles.time, running]} />
      </Animated.View>
    </View>
  );
}

const createStyles = (top: number, roomBeside: number) =>
  StyleSheet.create({
    place: {
      position: 'absolute',
      top: top + verticalScale(8 + 36 + 12),
      left: 0,
      width: roomBeside || '100%',
      alignItems: 'center',
      paddingHorizontal: horizontalScale(roomBeside ? 8 : 16),
      pointerEvents: 'box-none',
    },
    toast: {
      maxWidth: '100%',
      alignItems: 'center',
      overflow: 'hidden',
      boxShadow: '0 10px 30px rgba(0, 0, 0, 0.35)',
    },
    time: {
      position: 'absolute',
      right: 0,
      bottom: 0,
      left: 0,
      height: 2,
      backgroundColor: theme.bgAccent,
      transformOrigin: 'left',
    },
  });
