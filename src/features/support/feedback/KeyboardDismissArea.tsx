import {type ReactNode} from 'react';
import {Pressable, StyleSheet} from 'react-native';

import {softKeyboard} from '#/platform/keyboard/softKeyboard';

/** A tap beside a text field puts the device's keyboard away. */
export const KeyboardDismissArea = ({children}: {children: ReactNode}) => (
  <Pressable accessible={false} tabIndex={-1} style={styles.area} onPress={softKeyboard.dismiss}>
    {children}
  </Pressable>
);

const styles = StyleSheet.create({area: {flex: 1}});
