import {useTranslation} from 'react-i18next';
import {StyleSheet} from 'react-native';

import {EText} from '#/core/constants/enumerations/EText';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorGuestNameIndex, selectorUser} from '#/state/profile/userSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {CustomText} from '#/ui/text/CustomText';

import {getGuestNameKey} from './guestNames';

/** Guests get a name; signed-in viewers are asked for theirs. */
export function ProfileName({onPress}: {onPress: () => void}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const displayName = useAppSelector(selectorUser)?.displayName;
  const isSignedIn = useAppSelector(selectorLoggedIn);
  const guestNameKey = getGuestNameKey(useAppSelector(selectorGuestNameIndex));

  const name = (
    <CustomText
      type={EText.Title4BoldSecondary}
      color={theme.textOnColor}
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.75}
      testID={isSignedIn ? undefined : 'profile_name'}
    >
      {displayName || (isSignedIn ? <NameWanted text={t('addYourName')} /> : t(guestNameKey))}
    </CustomText>
  );
  if (!isSignedIn) return name;
  return (
    <PressableScale
      testID="profile_name_btn"
      accessibilityLabel={displayName || t('addYourName')}
      hitSlop={8}
      style={styles.pressable}
      onPress={onPress}
    >
      {name}
    </PressableScale>
  );
}

const styles = StyleSheet.create({pressable: {maxWidth: '100%'}});

const NameWanted = ({text}: {text: string}) => (
  <>
    <CustomText text={text} type={EText.Title4BoldSecondary} addStyles={{textDecorationLine: 'underline'}} />
    {' 👋'}
  </>
);
