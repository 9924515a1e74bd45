import {type ReactNode} from 'react';
import {ScrollView, StyleSheet} from 'react-native';

import {verticalScale} from '#/core/scaling/scaling';
import {useStyles} from '#/ui/styles/useStyles';

/** The list of a tab's rows. */
export function CheatsTabScroll({children}: {children: ReactNode}) {
  const styles = useStyles(createStyles);
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  );
}

const createStyles = () =>
  StyleSheet.create({content: {gap: verticalScale(12), paddingBottom: verticalScale(15)}});
