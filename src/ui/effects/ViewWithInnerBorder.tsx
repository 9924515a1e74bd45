/*
 * Lays an absolutely positioned view with a border over the children. It is rendered after them,
 * so it paints on top, and it ignores pointer events, so that they can still be pressed.
 */
import {type ReactNode} from 'react';
import {type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  borderColor?: ColorValue;
  borderWidth?: number;
  borderRadius?: number;
  /**
   * For the border's view, where it overrides the three border props; `style` goes to the outer
   * view.
   */
  addStyles?: StyleProp<ViewStyle>;
};

/** Draws its border over the content, inside its own bounds: it takes no room. */
export const ViewWithInnerBorder = ({
  children,
  style,
  borderColor,
  borderWidth = 1,
  borderRadius,
  addStyles,
}: Props) => (
  <View style={style}>
    {children}
    <View style={[styles.border, {borderColor, borderWidth, borderRadius}, addStyles]} />
  </View>
);

const styles = StyleSheet.create({border: {...StyleSheet.absoluteFill, pointerEvents: 'none'}});
