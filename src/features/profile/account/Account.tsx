import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';

import {CopyIcon} from '#/assets/icons/CopyIcon';
import {ProfileInactiveIcon} from '#/assets/icons/ProfileInactiveIcon';
import {EPHONE_ENTRY_POINT} from '#/core/constants/enumerations/EPHONE_ENTRY_POINT';
import {EPHONE_LIST_ITEM} from '#/core/constants/enumerations/EPHONE_LIST_ITEM';
import {EText} from '#/core/constants/enumerations/EText';
import {horizontalScale, verticalScale} from '#/core/scaling/scaling';
import {useAppSelector} from '#/core/store/hooks';
import {useColorTheme} from '#/core/theme/useColorTheme';
import {Navigation} from '#/navigation/Navigation';
import {Login, Modal} from '#/navigation/Navigators';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorHasPhoneNumber, selectorUser} from '#/state/profile/userSelectors';
import {PressableScale} from '#/ui/controls/PressableScale';
import {useStyles} from '#/ui/styles/useStyles';
import {CustomText} from '#/ui/text/CustomText';
import {copyText} from '#/ui/toasts/copyText';

import {BorderedList} from './BorderedList';
import {logListItem} from './logListItem';
import {NavRow} from './NavRow';
import {SectionTitle} from './SectionTitle';

const {MY_ACCOUNT} = EPHONE_ENTRY_POINT;

/** What the account is reached by. A guest has none yet. */
export function Account() {
  const isSignedIn = useAppSelector(selectorLoggedIn);
  const email = useAppSelector(selectorUser)?.email;
  return (
    <View>
      <SectionTitle title="account" icon={ProfileInactiveIcon} />
      <BorderedList>
        {isSignedIn ? (
          <>
            {Boolean(email) && <EmailRow email={email!} />}
            <PhoneRow />
          </>
        ) : (
          <NavRow
            title="signIn"
            onPress={() => Navigation.navigate({routeName: Login.ROOT, params: {screen: Login.SIGN_IN}})}
          />
        )}
      </BorderedList>
    </View>
  );
}

function EmailRow({email}: {email: string}) {
  const {t} = useTranslation();
  const {theme} = useColorTheme();
  const styles = useStyles(createStyles);
  return (
    <PressableScale
      testID="my_account_email_copy_btn"
      accessibilityLabel={`${t('email')}: ${email}`}
      style={styles.row}
      onPress={() => void copyText(email, 'copiedToClipboard', {position: 'bottom'})}
    >
      <CustomText
        text={email}
        type={EText.HeadlineRegular}
        color={theme.textPrimary}
        numberOfLines={1}
        addStyles={fixed.text}
      />
      <CopyIcon width={styles.icon.width} color={theme.iconSecondary} />
    </PressableScale>
  );
}

function PhoneRow() {
  const hasNumber = useAppSelector(selectorHasPhoneNumber);
  function open() {
    const {ADD_PHONE_NUMBER, CHANGE_PHONE_NUMBER} = EPHONE_LIST_ITEM;
    logListItem(hasNumber ? CHANGE_PHONE_NUMBER : ADD_PHONE_NUMBER, MY_ACCOUNT);
    Navigation.navigate({routeName: Modal.ENTER_PHONE, params: {entryPoint: MY_ACCOUNT}});
  }
  return (
    <NavRow
      title={hasNumber ? 'changePhoneNumber' : 'addPhoneNumber'}
      testID="my_account_phone_btn"
      onPress={open}
    />
  );
}

const fixed = StyleSheet.create({text: {flex: 1}});

const createStyles = () =>
  StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: horizontalScale(8),
      paddingVertical: verticalScale(9.5),
    },
    icon: {width: horizontalScale(18)},
  });
