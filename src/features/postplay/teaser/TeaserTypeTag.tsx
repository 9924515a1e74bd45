import {useTranslation} from 'react-i18next';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {type TranslationKey} from '#/translations/TranslationKey';
import {GradientView} from '#/ui/effects/GradientView';
import {BADGE_GOLD_GRADIENT} from '#/ui/media/badgePalette';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/** What a continuation is, in gold. */
export function TeaserTypeTag({labelKey, style}: {labelKey: TranslationKey; style?: StyleProp<ViewStyle>}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <GradientView
      colors={BADGE_GOLD_GRADIENT}
      start={{x: 0, y: 0}}
      end={{x: 1, y: 1}}
      style={[styles.tag, style]}
    >
      <CustomText text={t(labelKey)} type={EText.Caption2SemiBold} color={theme.textInverse} />
    </GradientView>
  );
}

const createStyles = () =>
  StyleSheet.create({
    tag: {
      paddingVertical: verticalScale(5),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 100,
    },
  });
