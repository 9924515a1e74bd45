import {useIsFocused} from '@react-navigation/native';
import {type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type ReactNode} from 'react';
import {StyleSheet, View, type ViewStyle} from 'react-native';

import {theme} from '#/core/theme/theme';

/**
 * The browser's stack takes covered screens out of the layout unless they might shine through. Lists that
 * change there would measure nothing and fill themselves without end.
 */
export const LAYOUT_BELOW_OPTIONS: NativeStackNavigationOptions = {
  presentation: 'containedTransparentModal',
  contentStyle: {backgroundColor: theme.bgPrimary},
};

export const RootScene = ({children}: {children: ReactNode}) => (
  <View style={[styles.scene, !useIsFocused() && styles.covered]}>{children}</View>
);

const styles = StyleSheet.create({
  scene: {flex: 1},
  covered: {visibility: 'hidden'} as ViewStyle,
});
