import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

export function CheatsSection({title, children}: {title: string; children: ReactNode}) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.section}>
      <CustomText
        text={title}
        type={EText.CaptionBold}
        color={theme.textSecondary}
        addStyles={styles.title}
      />
      <View style={[styles.card, {backgroundColor: theme.bgWhite10}]}>{children}</View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    section: {gap: verticalScale(6), marginVertical: verticalScale(8)},
    title: {textTransform: 'uppercase'},
    card: {gap: verticalScale(12), padding: horizontalScale(12), borderRadius: moderateScale(12)},
  });
