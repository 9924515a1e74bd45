import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated, {cubicBezier, useReducedMotion} from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {textShadow} from '../controls/textShadow';

/** Rises into view below the loading animation. */
export function PlayerLoaderHint() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useReducedMotion());
  return (
    <View style={styles.hint} testID="player_loader_hint">
      <Animated.View style={styles.title}>
        <CustomText
          text={t('takingLongerThanUsual')}
          type={EText.HeadlineSemiBold}
          color={theme.textPrimary}
          addStyles={[textShadow, styles.text]}
        />
      </Animated.View>
      <Animated.View style={styles.message}>
        <CustomText
          text={t('checkYourConnection')}
          type={EText.CaptionRegular}
          color={theme.textPrimary}
          addStyles={[textShadow, styles.text]}
        />
      </Animated.View>
    </View>
  );
}

function createStyles(isMotionReduced: boolean) {
  const rise = (distance: number) => ({
    animationName: {
      from: {opacity: 0, transform: [{translateY: isMotionReduced ? 0 : verticalScale(distance)}]},
      to: {opacity: 1, transform: [{translateY: 0}]},
    },
    animationDuration: isMotionReduced ? 200 : 900,
    animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
    animationFillMode: 'both' as const,
  });
  return {
    ...StyleSheet.create({
      hint: {position: 'absolute', top: verticalScale(104), left: 0, right: 0, pointerEvents: 'none'},
      text: {textAlign: 'center'},
    }),
    title: rise(12),
    message: {...rise(16), marginTop: verticalScale(4)},
  };
}
