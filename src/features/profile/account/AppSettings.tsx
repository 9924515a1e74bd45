import {View} from 'react-native';

import {AnalyticsModule} from '#/analytics/AnalyticsModule';
import {MyAccountAppSettingsIcon} from '#/assets/icons/MyAccountAppSettingsIcon';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {Navigation} from '#/navigation/Navigation';
import {Modal} from '#/navigation/Navigators';
import {selectorLoggedIn} from '#/state/identity/authSelectors';

import {askToSignOut} from './askToSignOut';
import {BorderedList} from './BorderedList';
import {logListItem, PLACE} from './logListItem';
import {NavRow} from './NavRow';
import {SectionTitle} from './SectionTitle';

function openPrivacySettings() {
  logListItem('Privacy Settings');
  AnalyticsModule.getInstance().logEvent('section_shown', {place: PLACE, id: 'Privacy Settings'});
  Navigation.navigate({routeName: Modal.SETTINGS});
}

export function AppSettings() {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(selectorLoggedIn);
  return (
    <View>
      <SectionTitle title="appSettings" icon={MyAccountAppSettingsIcon} />
      <BorderedList>
        <NavRow title="privacySettings" onPress={openPrivacySettings} />
        {isSignedIn && (
          <NavRow
            title="signOut"
            testID="my_account_sign_out_btn"
            onPress={() => void dispatch(askToSignOut())}
          />
        )}
      </BorderedList>
    </View>
  );
}
