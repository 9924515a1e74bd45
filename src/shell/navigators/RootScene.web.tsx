import {useIsFocused, useNavigation} from '@react-navigation/native';
import {type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {type ReactNode, useState} from 'react';
import {StyleSheet, type ViewStyle} from 'react-native';
import {useReducedMotion} from 'react-native-reanimated';

import {theme} from '#/core/theme/theme';
import {FocusBlockView} from '#/ui/focus/FocusBlockView';
import {durations} from '#/ui/motion/motion';
import {ArrivalShield} from '#/ui/sheets/ArrivalShield';

/**
 * The browser's stack takes covered screens out of the layout unless they might shine through. Lists that
 * change there would measure nothing and fill themselves without end.
 */
export const LAYOUT_BELOW_OPTIONS: NativeStackNavigationOptions = {
  presentation: 'containedTransparentModal',
};

/** The browser's stack changes screens in one step: what opens fades in, ground and all, over what it covers. */
export function RootScene({children}: {children: ReactNode}) {
  const isFocused = useIsFocused();
  const isReduced = useReducedMotion();
  const navigation = useNavigation();
  const [covers] = useState(() => navigation.canGoBack());
  return (
    <FocusBlockView
      blocked={!isFocused}
      suspendsPlayerKeys={false}
      style={[styles.scene, covers && !isReduced && styles.opening, !isFocused && styles.covered]}
    >
      {children}
      <ArrivalShield isThere={isFocused} />
    </FocusBlockView>
  );
}

const FADE = `${durations.standard}ms`;

const styles = StyleSheet.create({
  scene: {flex: 1, backgroundColor: theme.bgPrimary},
  opening: {animationKeyframes: [{from: {opacity: 0}}], animationDuration: FADE} as ViewStyle,
  covered: {visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: FADE} as ViewStyle,
});
