import {type ReactNode, useEffect} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {GestureHandlerRootView} from 'react-native-gesture-handler';

import {ArrivalShield} from '#/ui/sheets/ArrivalShield';

import {returnFocus} from './heldFocus';

/**
 * A native modal window lies outside the app's gesture root and needs one of its own. A second tap on what opened the
 * window isn't meant for it.
 */
export function ModalGestureRoot({children, style}: {children?: ReactNode; style?: StyleProp<ViewStyle>}) {
  useEffect(() => returnFocus, []);
  return (
    <GestureHandlerRootView style={[styles.root, style]}>
      {children}
      <ArrivalShield isThere />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({root: {flex: 1}});
