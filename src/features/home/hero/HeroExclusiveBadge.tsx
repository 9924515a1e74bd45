import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale, withFontScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {getBadgeGround} from '#/ui/media/badgeGround';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

export function HeroExclusiveBadge() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.badge}>
      <CustomText
        text={t('exclusiveTag')}
        type={EText.Caption4Bold}
        color={theme.textInverse}
        addStyles={styles.label}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    badge: {
      minHeight: verticalScale(15),
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(6),
      borderRadius: 3,
      boxShadow: '0 2px 2px rgba(0, 0, 0, 0.25)',
      ...getBadgeGround('refreshGold'),
    },
    label: {
      fontSize: withFontScale(horizontalScale(11)),
      lineHeight: withFontScale(verticalScale(14)),
      letterSpacing: 0.24,
    },
  });
