import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

/** A native modal window lies outside the app's gesture root and needs one of its own. */
export const ModalGestureRoot = ({children, style}: {children?: ReactNode; style?: StyleProp<ViewStyle>}) => (
  <GestureHandlerRootView style={[styles.root, style]}>{children}</GestureHandlerRootView>
);

const styles = StyleSheet.create({root: {flex: 1}});
