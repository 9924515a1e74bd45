import {type ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {SheetFocusGuard} from './SheetFocusGuard';
import {SheetHost} from './SheetHost';

/** A screen out of the keyboard's reach while one of its sheets is open. */
export const ScreenWithSheets = ({children, sheets}: {children: ReactNode; sheets?: ReactNode}) => (
  <SheetHost>
    <SheetFocusGuard style={styles.screen}>{children}</SheetFocusGuard>
    {sheets}
  </SheetHost>
);

const styles = StyleSheet.create({screen: {flex: 1}});
