/*
 * Paints a round light that fades from a solid inner colour to a fully transparent outer one, both
 * picked by the toast's type. Its view is positioned absolutely and ignores touches, so it neither
 * moves its siblings nor gets in the way of a press.
 */
import {useId} from 'react';
import {StyleSheet, View} from 'react-native';
import {Circle, Defs, RadialGradient, Stop, Svg} from 'react-native-svg';

import {type ToastType} from '#/ui/toasts/ToastType';

const SIZE = 212;
const COLORS: Record<ToastType, {inner: string; outer: string}> = {
  success: {inner: '#00ED51', outer: '#00ED7B'},
  warning: {inner: '#FFD426', outer: '#FFD426'},
  error: {inner: '#F04248', outer: '#F04248'},
  info: {inner: '#0900FF', outer: '#46A5FC'},
};

/** A soft light behind a toast's icon. */
export function RadientGradientGlow({type}: {type: ToastType}) {
  const {inner, outer} = COLORS[type];
  // In a browser SVG ids belong to the whole document, so with a fixed id two glows of different
  // types could end up with the same gradient.
  const id = useId();
  return (
    <View style={styles.glow}>
      <Svg width={SIZE} height={SIZE}>
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" fx="50%" fy="50%" r="50%">
            <Stop offset="0%" stopColor={inner} stopOpacity={1} />
            <Stop offset="100%" stopColor={outer} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Circle cx={SIZE / 2} cy={SIZE / 2} r={SIZE / 2} fill={`url(#${id})`} />
      </Svg>
    </View>
  );
}

/**
 * Puts the circle's centre 106 - 74 = 32 from the parent's left and 106 - 65 = 41 from its top;
 * another SIZE needs other offsets.
 */
const styles = StyleSheet.create({
  glow: {position: 'absolute', left: -74, top: -65, opacity: 0.35, zIndex: 5, pointerEvents: 'none'},
});
