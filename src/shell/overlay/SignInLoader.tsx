import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, moderateScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {useEscapeBlocker} from '#/platform/back/useEscapeBlocker';
import {selectorIsSplashScreenHidden} from '#/state/app/appSelectors';
import {selectorAutoLoginInProgress} from '#/state/identity/authSelectors';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {LoaderRings} from '../splash/LoaderRings';
import {useBackBlocker} from './useBackBlocker';

/** Covers the app while a link signs the viewer in. */
export const SignInLoader = () =>
  useAppSelector(state => selectorIsSplashScreenHidden(state) && selectorAutoLoginInProgress(state)) && (
    <SignInCover />
  );

function SignInCover() {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  useEscapeBlocker();
  useBackBlocker();
  return (
    <View style={[styles.cover, {backgroundColor: theme.bgOverlaySecondaryDark}]} testID="sign_in_loader">
      <View style={styles.box}>
        <LoaderRings size={horizontalScale(58)} />
        <View style={styles.line}>
          <CustomText text={t('signInProcess')} type={EText.SubHeadMedium} color={theme.textPrimary} />
          {DOTS.map(delay => (
            <Animated.View key={delay} style={[styles.dot, createBlink(delay)]}>
              <CustomText text="." type={EText.SubHeadMedium} color={theme.textPrimary} />
            </Animated.View>
          ))}
        </View>
      </View>
    </View>
  );
}

/** When each dot begins, in milliseconds. */
const DOTS = [0, 200, 400];

const createBlink = (animationDelay: number) => ({
  animationName: {from: {opacity: 0}, '50%': {opacity: 1}, to: {opacity: 0}},
  animationDuration: 1200,
  animationDelay,
  animationIterationCount: 'infinite' as const,
});

const createStyles = () =>
  StyleSheet.create({
    cover: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center'},
    box: {
      alignItems: 'center',
      gap: 8,
      paddingVertical: horizontalScale(14),
      paddingHorizontal: horizontalScale(20),
      borderRadius: moderateScale(16),
      backgroundColor: 'rgba(0, 0, 0, 0.80)',
    },
    line: {flexDirection: 'row'},
    dot: {opacity: 0},
  });
