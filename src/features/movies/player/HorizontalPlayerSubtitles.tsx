import {StyleSheet} from 'react-native';
import Animated, {cubicBezier} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {fontSize, horizontalScale, moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {durations} from '#/ui/motion/motion';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {
  text: string;
  isLandscape: boolean;
  /** Above the controls. */
  raised: boolean;
};

/** The current line, low over the picture. */
export function HorizontalPlayerSubtitles({text, isLandscape, raised}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, isLandscape, raised, useSafeAreaInsets().bottom);
  if (!text) return null;
  return (
    <Animated.View style={[styles.line, isLandscape && rising]}>
      <CustomText
        text={text}
        type={EText.Title3Medium}
        color={theme.textOnColor}
        addStyles={styles.text}
        testID="movie_subtitle"
      />
    </Animated.View>
  );
}

const rising = {
  transitionProperty: 'bottom',
  transitionDuration: durations.standard,
  transitionTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
} as const;

function createStyles(isLandscape: boolean, raised: boolean, safeBottom: number) {
  const size = isLandscape ? 22 : 20;
  const bottomInLandscape = raised ? safeBottom + verticalScale(88) : verticalScale(32);
  return StyleSheet.create({
    line: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: isLandscape ? bottomInLandscape : verticalScale(12),
      paddingHorizontal: horizontalScale(isLandscape ? 48 : 24),
      pointerEvents: 'none',
    },
    text: {
      fontSize: fontSize(size),
      lineHeight: fontSize(size * 1.25),
      textAlign: 'center',
      textShadowColor: 'rgba(0, 0, 0, 0.8)',
      textShadowOffset: {width: 0, height: 1},
      textShadowRadius: moderateScale(6),
    },
  });
}
