import {type ComponentType} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {type IconProps} from '#/assets/icons/createIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

export function SectionTitle({title, icon: Icon}: {title: TranslationKey; icon: ComponentType<IconProps>}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row}>
      <Icon width={styles.icon.width} color={theme.iconPrimary} />
      <CustomText role="heading" text={t(title)} type={EText.Title3Bold} color={theme.textPrimary} />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingTop: verticalScale(24),
      paddingBottom: verticalScale(8),
      paddingHorizontal: horizontalScale(16),
    },
    icon: {width: horizontalScale(24)},
  });
