import {useNavigation} from '@react-navigation/native';
import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {useScreenQuestion} from '#/analytics/hooks/useQuestion';
import {CrossIcon} from '#/assets/icons/CrossIcon';
import {EText} from '#/core/constants/enumerations/EText';
import {getSheetWidth, horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Login} from '#/navigation/Navigators';
import {type LoginStackParams} from '#/navigation/RouteParams';
import {useScreenEscapeHandler} from '#/platform/back/useScreenEscapeHandler';
import {selectorMediaSource} from '#/state/profile/userSelectors';
import {ScrollingPostersWall} from '#/ui/backgrounds/ScrollingPostersWall';
import {Button} from '#/ui/controls/Button';
import {Container} from '#/ui/controls/Container';
import {Loader} from '#/ui/controls/Loader';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useDimensions} from '#/ui/dimensions/DimensionsContext';
import {GradientView} from '#/ui/effects/GradientView';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

import {showToast} from '../showToast';
import {announceSuccess} from '../signIn/leaveSignIn';
import {useSocialSignIn} from '../signIn/useSocialSignIn';
import {DontHaveAnAccountButton} from './DontHaveAnAccountButton';
import {PolicyLinks} from './PolicyLinks';
import {getProviderButtons, type ProviderButton} from './providerButtons';

type Props = {route: {params?: LoginStackParams['SIGN_IN']}};

const PLACE = 'Sign in screen';
const WALL_HEIGHT = {most: 320, least: 110};
/** The wall ends where the texts begin, which is near the top in a low window. */
const CONTENT_HEIGHT = 450;

/** All ways into an account. */
export function SignInScreen({route}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const {fromOnboarding, shouldShowToast} = route.params ?? {};
  const navigation = useNavigation();
  const {width, height} = useDimensions();
  const {top, bottom} = useSafeAreaInsets();
  const styles = useStyles(createStyles, width, height, top, bottom);
  const mediaSource = useAppSelector(selectorMediaSource) ?? '';
  const signIn = useSocialSignIn(PLACE, {fromOnboarding});
  const logAnswer = useScreenQuestion(
    {place: PLACE, id: 'Login', type: 'Login'},
    {shown: {option: 'provider/close'}},
  );

  function handleSignedIn() {
    // Who comes from a sheet isn't shown another one.
    if (shouldShowToast) showToast('success', t('loginSuccessful'));
    else announceSuccess('signInSuccessful');
  }

  const press: Record<ProviderButton['name'], () => void> = {
    Google: () => void signIn.handleGoggleSignIn(handleSignedIn),
    Facebook: () => void signIn.handleFacebookSignIn(handleSignedIn),
    Apple: () => void signIn.handleAppleSignIn(handleSignedIn),
    Email: () => navigation.navigate(Login.EMAIL_VERIFY, {place: PLACE, fromOnboarding}),
  };

  function close() {
    logAnswer({option: 'close'});
    navigation.goBack();
  }
  useScreenEscapeHandler(() => {
    close();
    return true;
  });

  return (
    <Container testID="sign_in_screen" paddingTop={0}>
      <View style={styles.wall}>
        <ScrollingPostersWall heightDp={styles.wall.height} />
        <GradientView colors={FADE} style={StyleSheet.absoluteFill} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <View style={styles.texts}>
          <CustomText
            role="heading"
            text={t('signInTitle')}
            type={EText.LargeTitle1ExtraBold}
            color={theme.textPrimary}
            addStyles={CENTERED}
          />
          <CustomText
            text={t('signInSubtitle')}
            type={EText.HeadlineRegular}
            color={theme.textSecondary}
            addStyles={CENTERED}
          />
        </View>
        <View style={styles.buttons}>
          {getProviderButtons().map(({name, textKey, icon: Icon, iconSize, color, mediaSources, testID}) => (
            <View key={name}>
              {mediaSources?.includes(mediaSource) && (
                <View style={[styles.banner, {backgroundColor: theme.bgAccentSecondary}]}>
                  <CustomText
                    text={t('signInFastestWay')}
                    type={EText.CaptionSemiBold}
                    color={theme.textFifth}
                    addStyles={CENTERED}
                  />
                </View>
              )}
              <Button
                text={t(textKey)}
                icon={
                  <Icon
                    width={iconSize}
                    height={iconSize}
                    color={color ? theme.textOnColor : theme.textInverse}
                  />
                }
                btnColor={color ?? theme.btnPrimary}
                textColor={color ? theme.textOnColor : theme.textInverse}
                disabled={signIn.isInProgress}
                testID={testID}
                onPress={() => {
                  logAnswer({option: name});
                  press[name]();
                }}
              />
            </View>
          ))}
        </View>
        <DontHaveAnAccountButton fromOnboarding={fromOnboarding} />
        <PolicyLinks />
      </ScrollView>
      <PressableScale
        testID="sign_in_close_btn"
        accessibilityLabel={t('close')}
        hitSlop={12}
        focusRingRadius={18}
        style={styles.close}
        onPress={close}
      >
        <CrossIcon width={24} height={24} color={theme.iconPrimary} />
      </PressableScale>
      {signIn.isInProgress && <Loader />}
    </Container>
  );
}

const FADE = ['rgba(4, 4, 5, 0.35)', 'rgba(4, 4, 5, 0.7)', 'rgba(4, 4, 5, 1)'];
const CENTERED = {textAlign: 'center'} as const;

function createStyles(windowWidth: number, windowHeight: number, safeTop: number, safeBottom: number) {
  const room = Math.max(verticalScale(WALL_HEIGHT.least), windowHeight - verticalScale(CONTENT_HEIGHT));
  const wallHeight = Math.min(verticalScale(WALL_HEIGHT.most), room);
  return StyleSheet.create({
    wall: {position: 'absolute', top: 0, left: 0, right: 0, height: wallHeight, overflow: 'hidden'},
    content: {
      flexGrow: 1,
      justifyContent: 'flex-end',
      alignItems: 'center',
      gap: verticalScale(24),
      width: getSheetWidth(windowWidth),
      alignSelf: 'center',
      paddingTop: safeTop + verticalScale(64),
      paddingBottom: safeBottom + verticalScale(24),
      paddingHorizontal: horizontalScale(20),
    },
    texts: {gap: verticalScale(8)},
    buttons: {width: '100%', maxWidth: horizontalScale(335), gap: verticalScale(16)},
    banner: {
      alignSelf: 'center',
      marginBottom: verticalScale(6),
      paddingVertical: verticalScale(4),
      paddingHorizontal: horizontalScale(12),
      borderRadius: 99,
    },
    close: {
      position: 'absolute',
      top: safeTop + verticalScale(16),
      right: horizontalScale(16),
      padding: 6,
      borderRadius: 18,
      backgroundColor: 'rgba(4, 4, 5, 0.6)',
    },
  });
}
