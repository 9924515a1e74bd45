import {View} from 'react-native';

import {MyAccountSwitchIcon} from '#/assets/icons/MyAccountSwitchIcon';
import {useAppSelector} from '#/core/store/hooks';
import {selectorLoggedIn} from '#/state/identity/authSelectors';
import {selectorHasPhoneNumber} from '#/state/profile/userSelectors';

import {BorderedList} from '../account/BorderedList';
import {SectionTitle} from '../account/SectionTitle';
import {MessagingToggles} from './MessagingToggles';
import {NotificationToggles} from './NotificationToggles';

/** What the viewer wants to hear of, and how. */
export function GetCaughtUp() {
  const isSignedIn = useAppSelector(selectorLoggedIn);
  const hasPhoneNumber = useAppSelector(selectorHasPhoneNumber);
  return (
    <View>
      <SectionTitle title="getCaughtUp" icon={MyAccountSwitchIcon} />
      <BorderedList>
        <NotificationToggles />
        {isSignedIn && hasPhoneNumber && <MessagingToggles />}
      </BorderedList>
    </View>
  );
}
