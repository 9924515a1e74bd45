import {type Ref} from 'react';
import {StyleSheet, View, type ViewProps} from 'react-native';

/** The place of a row. It takes no touches itself: the row above may reach into it. */
export const RowCell = ({style, ...props}: ViewProps & {ref?: Ref<View>}) => (
  <View {...props} style={[style, styles.cell]} />
);

const styles = StyleSheet.create({cell: {pointerEvents: 'box-none'}});
