import {StyleSheet, View, type ViewStyle} from 'react-native';

/** Glass: what lies behind the pill shows through, blurred. */
export const PillGlass = () => <View style={[styles.glass, BLUR]} />;

const BLUR = {backdropFilter: 'blur(12.5px) saturate(1.6)'} as ViewStyle;

const styles = StyleSheet.create({
  // Beyond the pill's edges, where a blur has less to take from.
  glass: {
    position: 'absolute',
    top: -16,
    right: -16,
    bottom: -16,
    left: -16,
    backgroundColor: 'rgba(27, 27, 29, 0.84)',
  },
});
