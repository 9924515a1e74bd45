import {ECUSTOMER_IO_USER_ATTRIBUTES} from '#/core/constants/enumerations/ECUSTOMER_IO_USER_ATTRIBUTES';
import {getState} from '#/core/store/appStore';
import {useAppDispatch, useAppSelector} from '#/core/store/hooks';
import {messaging} from '#/platform/services';
import {selectorNotificationPermission} from '#/state/app/appSelectors';
import {selectorNotificationToggles} from '#/state/profile/userSelectors';
import {setAllNotificationToggles, setNotificationToggle} from '#/state/profile/userSlice';

import {usePendingPermission} from '../reminders/usePendingPermission';
import {logToggleAnswered} from './logToggleAnswered';
import {ToggleRow} from './ToggleRow';
import {NOTIFICATION_TOGGLE_ROWS} from './toggleRows';

/** Whoever sends the notifications heeds them. */
function tellMessaging() {
  const {newReleases, newsAndUpdates} = selectorNotificationToggles(getState());
  messaging.setProfileAttributes({
    [ECUSTOMER_IO_USER_ATTRIBUTES.PUSH_NEW_RELEASES]: newReleases,
    [ECUSTOMER_IO_USER_ATTRIBUTES.PUSH_NEWS_AND_UPDATES]: newsAndUpdates,
  });
}

/** They show off, and ask for the permission, as long as the system lets no notifications through. */
export function NotificationToggles() {
  const dispatch = useAppDispatch();
  const toggles = useAppSelector(selectorNotificationToggles);
  const isGranted = useAppSelector(selectorNotificationPermission) === 'granted';
  const isAllOn = isGranted && Object.values(toggles).every(Boolean);

  function setAll(isOn: boolean) {
    dispatch(setAllNotificationToggles(isOn));
    tellMessaging();
  }
  const askForPermission = usePendingPermission(setAll);

  function toggleAll() {
    if (!isGranted) return askForPermission(true, 'my_account');
    setAll(!isAllOn);
    logToggleAnswered('All notifications', !isAllOn);
  }
  function toggle(key: keyof typeof toggles) {
    if (!isGranted) return askForPermission(true, 'my_account');
    dispatch(setNotificationToggle({key, value: !toggles[key]}));
    tellMessaging();
    logToggleAnswered(key, !toggles[key]);
  }
  return (
    <>
      <ToggleRow
        title="allNotifications"
        description="allNotificationsDescription"
        value={isAllOn}
        testID="get_caught_up_toggle_allNotifications"
        onToggle={toggleAll}
      />
      {NOTIFICATION_TOGGLE_ROWS.map(({id, title, description}) => (
        <ToggleRow
          key={id}
          title={title}
          description={description}
          value={isGranted && toggles[id]}
          testID={`get_caught_up_toggle_${id}`}
          onToggle={() => toggle(id)}
        />
      ))}
    </>
  );
}
