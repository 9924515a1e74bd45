import {useIsFocused} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {clock} from '#/platform/clock/clock';
import {durations} from '#/ui/motion/motion';

/** Lies over a screen while it takes another's place: what is tapped then was still meant for the other one. */
export function ArrivalShield() {
  const isFocused = useIsFocused();
  const [wasFocused, setWasFocused] = useState(false);
  useEffect(
    () => clock.after(isFocused ? durations.standard : 0, () => setWasFocused(isFocused)),
    [isFocused],
  );
  // Android would leave out a view that draws nothing.
  return isFocused && !wasFocused && <View collapsable={false} style={StyleSheet.absoluteFill} />;
}
