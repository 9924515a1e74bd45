/*
 * Draws a bar as wide as the highest progress seen since it was mounted and animates each change
 * of width.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';

/** From 0 to 1. It never goes back while it is shown, whatever is added to the download. */
export function ProgressBar({progress}: {progress: number}) {
  // If added episodes take the progress from 0.8 to 0.5, the bar waits at 0.8 until that is
  // passed.
  const [peak, setPeak] = useState(progress);
  // Setting state while rendering makes React render again at once; the condition keeps that from
  // looping.
  if (progress > peak) setPeak(progress);
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.bar, growing, {width: `${Math.min(100, peak * 100)}%`}]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {flex: 1, height: 4, borderRadius: 2, overflow: 'hidden', backgroundColor: theme.bgWhite10},
  bar: {
    height: '100%',
    borderRadius: 2,
    backgroundColor: theme.textAccentSecondary,
  },
});

const growing = {transitionProperty: 'width', transitionDuration: 300} as const;
