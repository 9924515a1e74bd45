import {useIsFocused} from '@react-navigation/native';
import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {FocusBlockView} from '#/ui/focus/FocusBlockView';

/** Scenes stay attached when they are left: the keyboard must not find them there, and comes back to where it was. */
export const SceneFocus = ({children}: {children: ReactNode}) => (
  <FocusBlockView blocked={!useIsFocused()} suspendsPlayerKeys={false} style={styles.fill}>
    {children}
  </FocusBlockView>
);

const styles = StyleSheet.create({fill: {flex: 1}});
