import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

export function KelvoranSectionTitle({title, subtitle}: {title: string; subtitle?: string}) {
  const styles = useStyles(createStyles);
  return (
    <View accessibilityRole="header" style={styles.block}>
      <CustomText text={title} type={EText.Title3Bold} color={theme.textPrimary} numberOfLines={2} />
      {subtitle && <CustomText text={subtitle} type={EText.Caption2Medium} color={theme.textInactiveGray} />}
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    block: {gap: verticalScale(spacing.tight), marginHorizontal: horizontalScale(spacing.screen)},
  });
