import {useTranslation} from 'react-i18next';
import {View} from 'react-native';

import {CopyIcon} from '#/assets/icons/CopyIcon';
import {ProfileInactiveIcon} from '#/assets/icons/ProfileInactiveIcon';
import {EPHONE_ENTRY_POINT} from '#/core/constants/enumerations/EPHONE_ENTRY_POINT';
import {EPHONE_LIST_ITEM} from '#/core/constants/enumerations/EPHONE_LIST_ITEM';
import {useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Login, Modal} from '#/navigation/Navigators';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorHasPhoneNumber, selectorUser} from '#/state/profile/userSelectors';
import {copyText} from '#/ui/toasts/copyText';

import {AccountRow} from './AccountRow';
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
  return (
    <AccountRow
      text={email}
      numberOfLines={1}
      icon={CopyIcon}
      testID="my_account_email_copy_btn"
      accessibilityLabel={`${t('email')}: ${email}`}
      onPress={() => void copyText(email, 'copiedToClipboard', {position: 'bottom'})}
    />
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
