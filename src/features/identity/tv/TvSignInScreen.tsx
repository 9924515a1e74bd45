import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {type ModalParams} from '#/navigation/RouteParams';
import {Container} from '#/ui/controls/Container';
import {HeaderNavWithBlurLinearGradient} from '#/ui/media/HeaderNavWithBlurLinearGradient';
import {useKeyboardLift} from '#/ui/screens/useKeyboardLift';
import {useStyles} from '#/ui/styles/useStyles';

import {TvCodeForm} from './TvCodeForm';
import {TvSignInInstructions} from './TvSignInInstructions';
import {useTvSignIn} from './useTvSignIn';

/** Signs a TV in to this account by the code that the TV shows. */
export function TvSignInScreen({route}: {route: {params: ModalParams['TV_SIGN_IN']}}) {
  const {t} = useTranslation();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, top, bottom);
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollY.value = contentOffset.y;
  });
  const lift = useKeyboardLift(true, bottom);
  const signIn = useTvSignIn(route.params?.code);
  return (
    <Container testID="tv_sign_in_screen" paddingTop={0}>
      <HeaderNavWithBlurLinearGradient
        title={t('lumvexaOnTv')}
        scrollY={scrollY}
        backButtonTestID="tv_sign_in_back_btn"
      />
      <Animated.View style={[styles.body, lift]}>
        <Animated.ScrollView
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={styles.content}
          onScroll={handleScroll}
        >
          <TvSignInInstructions />
        </Animated.ScrollView>
        <TvCodeForm {...signIn} />
      </Animated.View>
    </Container>
  );
}

const createStyles = (safeTop: number, safeBottom: number) =>
  StyleSheet.create({
    body: {flex: 1, marginBottom: safeBottom},
    content: {
      flexGrow: 1,
      justifyContent: 'center',
      paddingTop: safeTop + verticalScale(64),
      paddingBottom: verticalScale(16),
      paddingHorizontal: horizontalScale(16),
    },
  });
