import {StyleSheet} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {EText} from '#/core/constants/enumerations/EText';
import {moderateScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {GradientView} from '#/ui/effects/GradientView';
import {MonetizationButton} from '#/ui/effects/MonetizationButton';
import {PROMPT_GROUND} from '#/ui/sheets/promptGround';
import {radii, spacing} from '#/ui/styles/spacing';
import {useStyles} from '#/ui/styles/useStyles';

type Props = {text: string; testID: string; onPress: () => void};

const SIZES = {width: 335, height: 48};

/** The ground under an engagement sheet's card, with its one button. */
export function CallToActionPanel({text, testID, onPress}: Props) {
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  return (
    <GradientView colors={PROMPT_GROUND} style={styles.panel}>
      <MonetizationButton
        testID={testID}
        text={text}
        type={EText.Title4Bold}
        textColor={theme.textOnColor}
        sizes={SIZES}
        enablePulseAnimation
        onPress={onPress}
      />
    </GradientView>
  );
}

const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    panel: {
      alignItems: 'center',
      // Behind the card above it.
      marginTop: -verticalScale(spacing.huge),
      paddingTop: verticalScale(2 * spacing.huge),
      paddingBottom: verticalScale(spacing.large) + safeBottom,
      borderTopLeftRadius: moderateScale(radii.sheet),
      borderTopRightRadius: moderateScale(radii.sheet),
      zIndex: -1,
    },
  });
