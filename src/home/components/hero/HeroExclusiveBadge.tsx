import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {GradientView} from '#/ui/effects/GradientView';
import {
  INNER_GOLD,
  INNER_GOLD_FADE,
  REFRESH_GOLD_GRADIENT,
  REFRESH_GOLD_GRADIENT_LOCATIONS,
} from '#/ui/media/badgePalette';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const LEFT = {x: 0, y: 0};
const RIGHT = {x: 1, y: 0};

export function HeroExclusiveBadge() {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.base}>
      <View style={styles.badge}>
        <GradientView
          colors={REFRESH_GOLD_GRADIENT}
          locations={REFRESH_GOLD_GRADIENT_LOCATIONS}
          start={LEFT}
          end={RIGHT}
          style={styles.face}
        />
        <View style={[styles.face, styles.sheen]} />
        <GradientView colors={INNER_GOLD_FADE} start={LEFT} end={RIGHT} style={styles.leftEdge} />
        <GradientView colors={INNER_GOLD_FADE} style={styles.topEdge} />
        <CustomText
          text={t('exclusiveTag')}
          type={EText.Caption4Bold}
          color={theme.textInverse}
          addStyles={styles.label}
        />
      </View>
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    base: {borderRadius: 3, backgroundColor: INNER_GOLD, boxShadow: '0 2px 2px rgba(0, 0, 0, 0.25)'},
    badge: {
      minHeight: verticalScale(15),
      justifyContent: 'center',
      paddingHorizontal: horizontalScale(6),
      borderRadius: 3,
      overflow: 'hidden',
    },
    face: {position: 'absolute', top: 0.5, right: 0, bottom: 0, left: 0.5, borderRadius: 2.5},
    sheen: {backgroundColor: theme.bgPlayerTertiary},
    leftEdge: {position: 'absolute', top: 0, bottom: 0, left: 0, width: 2},
    topEdge: {position: 'absolute', top: 0, right: 0, left: 0, height: 2},
    label: {fontSize: horizontalScale(11), lineHeight: verticalScale(14), letterSpacing: 0.24},
  });
