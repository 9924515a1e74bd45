import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {RightArrowIcon} from '#/assets/icons/RightArrowIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {PressableScale} from '#/ui/controls/PressableScale';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

export function QualityRow({quality, onPress}: {quality: string; onPress: () => void}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID="download_quality_btn"
      accessibilityLabel={`${t('downloadQuality')} ${quality}`}
      style={styles.row}
      onPress={onPress}
    >
      <CustomText text={t('downloadQuality')} type={EText.TextMedium} color={theme.textPrimary} />
      <View style={styles.value}>
        <CustomText text={quality} type={EText.TextMedium} color={theme.textTertiary} />
        <RightArrowIcon width={16} color={theme.iconTertiary} />
      </View>
    </PressableScale>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: verticalScale(48),
      paddingHorizontal: horizontalScale(spacing.medium),
      borderRadius: radii.medium,
      backgroundColor: theme.bgSecondary,
    },
    value: {flexDirection: 'row', alignItems: 'center', gap: horizontalScale(spacing.tight)},
  });
