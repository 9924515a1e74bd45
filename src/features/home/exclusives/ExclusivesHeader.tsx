import {useId} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {Defs, RadialGradient, Rect, Stop, Svg} from 'react-native-svg';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {GoldLetters} from '../earlyAccess/GoldLetters';

/** The tab's name in gold, in its own light. */
export function ExclusivesHeader() {
  const {t} = useTranslation();
  const {letters, ...styles} = useStyles(createStyles);
  const id = useId();
  return (
    <View style={styles.header}>
      <Svg width="100%" height="100%" style={styles.glow}>
        <Defs>
          <RadialGradient id={id} cx="50%" cy="50%" rx="50%" ry="50%">
            <Stop offset="0" stopColor="#E3900A" stopOpacity={0.34} />
            <Stop offset="0.5" stopColor="#8A4B05" stopOpacity={0.12} />
            <Stop offset="1" stopColor="#8A4B05" stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width="100%" height="100%" fill={`url(#${id})`} />
      </Svg>
      <GoldLetters text={t('exclusivesHomeTab')} textStyle={letters} />
      <CustomText text={t('exclusivesTabHeader')} type={EText.Caption2Regular} color={theme.textSecondary} />
    </View>
  );
}

const createStyles = () => ({
  letters: {fontSize: fontSize(32), lineHeight: fontSize(40), letterSpacing: -0.5},
  ...StyleSheet.create({
    header: {alignItems: 'center', paddingVertical: verticalScale(16)},
    glow: {position: 'absolute', top: 0, left: 0, pointerEvents: 'none'},
  }),
});
