/*
 * Fills the screen with the message that the connection is restored and one button to restart. The
 * screen keeps no state and doesn't navigate: a press emits `rerenderApp`, and the listeners of
 * that event do the rest.
 */
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {CheckWithRadialBg} from '#/assets/pictures/CheckWithRadialBg';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {theme} from '#/core/theme/theme';
import {deviceEvents} from '#/platform/deviceEvents/deviceEvents';
import {Button} from '#/ui/controls/Button';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

/**
 * Kept outside the component, so each render passes the same array.
 */
const GROUND = [theme.bgPrimary, theme.textAccentBluePurple];

/** After a start without a network: everything new comes with another one. */
export function BackOnlineScreen() {
  const {t} = useTranslation();
  // The safe area goes in as an argument, so the styles follow when it changes.
  const styles = useStyles(createStyles, useSafeAreaInsets().bottom);
  return (
    <GradientView colors={GROUND} style={styles.screen} testID="back_online_screen">
      <View style={styles.message}>
        <CheckWithRadialBg {...styles.picture} />
        <CustomText
          role="heading"
          text={t('connectionRestored')}
          type={EText.LargeTitle1Bold}
          color={theme.textPrimary}
          addStyles={styles.text}
        />
        <CustomText
          text={t('backOnlineMessage')}
          type={EText.TextRegular}
          color={theme.textSecondary}
          addStyles={styles.text}
        />
      </View>
      <Button
        text={t('errorScreenRestartApp')}
        sizes={{width: 327, height: 52}}
        testID="back_online_restart_btn"
        onPress={() => deviceEvents.emit('rerenderApp')}
      />
    </GradientView>
  );
}

/**
 * The safe area is already in the device's measure and is added unscaled: an inset of 34 gives 34
 * plus the scaled 24 below the button. `message` takes all the height that is left, which keeps
 * the button at the lower edge. `picture` is spread as props and not passed as a style, so a key
 * added there becomes a prop of the picture.
 */
const createStyles = (safeBottom: number) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      alignItems: 'center',
      paddingHorizontal: horizontalScale(24),
      paddingBottom: safeBottom + verticalScale(24),
    },
    message: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: verticalScale(12)},
    picture: {width: horizontalScale(200), height: horizontalScale(200)},
    text: {textAlign: 'center'},
  });
