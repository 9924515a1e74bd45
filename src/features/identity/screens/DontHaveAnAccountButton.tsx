import {useTranslation} from 'react-i18next';

import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {Login} from '#/navigation/Navigators';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';

type Props = {onPress?: () => void; place?: string; fromOnboarding?: boolean};

/** Leads to a new account with an e-mail, unless told otherwise. */
export function DontHaveAnAccountButton({onPress, place = 'Sign in screen', fromOnboarding}: Props) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  const signUp = () =>
    Navigation.navigate({
      routeName: Login.ROOT,
      params: {screen: Login.EMAIL_SIGN_UP, params: {place, fromOnboarding}, initial: false},
    });
  return (
    <PressableScale
      testID="sign_in_dont_have_account"
      accessibilityLabel={t('iDoNotHaveAnAccount')}
      focusRingRadius={20}
      style={styles.button}
      onPress={onPress ?? signUp}
    >
      <CustomText
        text={t('iDoNotHaveAnAccount')}
        type={EText.SubHeadExtraBold}
        color={theme.textPrimary}
        numberOfLines={1}
      />
    </PressableScale>
  );
}

const createStyles = () => ({
  button: {
    paddingVertical: verticalScale(8),
    paddingHorizontal: horizontalScale(16),
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.1)',
  },
});
