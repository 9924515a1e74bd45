import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';

/** The frame around the rows of a block. */
export function BorderedList({children, addStyles}: {children: ReactNode; addStyles?: StyleProp<ViewStyle>}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return <View style={[styles.frame, {borderColor: theme.borderMain}, addStyles]}>{children}</View>;
}

const createStyles = () =>
  StyleSheet.create({
    frame: {
      gap: verticalScale(8),
      marginHorizontal: horizontalScale(16),
      paddingVertical: verticalScale(8),
      paddingHorizontal: horizontalScale(16),
      borderWidth: 1,
      borderRadius: 8,
    },
  });
