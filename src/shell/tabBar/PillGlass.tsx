import {StyleSheet, View} from 'react-native';

/** The pill's ground, dark enough to read on without a blur behind it. */
export const PillGlass = () => <View style={styles.glass} />;

const styles = StyleSheet.create({
  glass: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(27, 27, 29, 0.94)'},
});
