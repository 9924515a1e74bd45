import {useEffect} from 'react';
import {useFocusEffect} from '@react-navigation/native';
import {Image} from 'expo-image';
import {StyleSheet, View} from 'react-native';

import PostersBg1 from '#/assets/pictures/PostersBg1.webp';
import {verticalScale} from '#/core/scaling/scaling';
import {dispatch, getState} from '#/core/store/appStore';
import {theme} from '#/core/theme/theme';
import {engagementModals} from '#/features/engagement/sheets/engagementModals';
import {selectorIsLoadingModalVisible} from '#/state/app/appSelectors';
import {setIsLoadingModalVisible} from '#/state/app/appSlice';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';

const raiseCurtain = () => dispatch(setIsLoadingModalVisible(true));

/** The sheet is all that there is to press here: it comes back with the viewer. Where it can't, onboarding goes on. */
function offerLogin() {
  if (selectorIsLoadingModalVisible(getState())) return;
  const isOffered =
    !selectorLoggedIn(getState()) &&
    engagementModals.openLoginModal({
      place: 'onboarding',
      backdropOpacity: 0,
      onCloseButtonPress: raiseCurtain,
    });
  if (!isOffered) raiseCurtain();
}

/** Offers an account before the first series. */
export function OnboardingLoginScreen() {
  const styles = useStyles(createStyles);
  useFocusEffect(offerLogin);
  // A link can end onboarding while the sheet is there.
  useEffect(() => engagementModals.closeLoginModal, []);
  return (
    <View style={styles.screen} testID="ob_login">
      <Image source={PostersBg1} alt="" contentFit="cover" style={StyleSheet.absoluteFill} />
      <GradientView colors={BAND} style={styles.band} />
    </View>
  );
}

const BAND = ['rgba(0, 0, 0, 0.85)', 'rgba(0, 0, 0, 0)'];

const createStyles = () =>
  StyleSheet.create({
    screen: {flex: 1, backgroundColor: theme.bgPlayerPrimary},
    band: {position: 'absolute', top: 0, left: 0, right: 0, height: verticalScale(88)},
  });
