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

type Props = {
  title: TranslationKey;
  /** Translated. */
  description?: string;
  icon: ComponentType<IconProps>;
  testID?: string;
};

/** The heading of every section of the Me tab. */
export function ProfileSectionHeader({title, description, icon: Icon, testID}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.row} testID={testID}>
      <Icon width={styles.icon.width} color={theme.iconPrimary} />
      <View style={styles.texts}>
        <CustomText
          role="heading"
          text={t(title)}
          type={EText.Title3Bold}
          color={theme.textOnColor}
          numberOfLines={1}
        />
        {description !== undefined && (
          <CustomText text={description} type={EText.Caption4Regular} color={theme.textInactiveGray} />
        )}
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingTop: verticalScale(26),
      paddingBottom: verticalScale(12),
      paddingHorizontal: horizontalScale(16),
    },
    icon: {width: horizontalScale(24)},
    texts: {flex: 1},
  });
