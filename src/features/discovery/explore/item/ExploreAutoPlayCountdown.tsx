import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

const RING = 30;

/** Until the series opens by itself. */
export function ExploreAutoPlayCountdown({secondsLeft}: {secondsLeft: number}) {
  const {t} = useTranslation();
  const styles = useStyles(createStyles);
  return (
    <View style={styles.column} testID="explore_auto_play">
      <View style={styles.ring}>
        <CustomText
          text={secondsLeft}
          type={EText.Caption2SemiBold}
          color={theme.textOnColor}
          numberOfLines={1}
        />
      </View>
      <CustomText
        text={t('autoPlay')}
        type={EText.Caption4Medium}
        color="rgba(255, 255, 255, 0.85)"
        numberOfLines={1}
      />
    </View>
  );
}

const createStyles = () =>
  StyleSheet.create({
    column: {flexShrink: 0, alignItems: 'center', gap: verticalScale(4)},
    ring: {
      width: RING,
      height: RING,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderColor: 'rgba(255, 255, 255, 0.4)',
      borderRadius: RING / 2,
    },
  });
