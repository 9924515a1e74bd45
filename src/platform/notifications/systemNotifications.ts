import type {NotificationPermissionsStatus} from 'expo-notifications';
import {Linking, TurboModuleRegistry, type TurboModule} from 'react-native';

import {deviceFacts} from '../device/deviceFacts';
import type {NotificationPermission, Notifications} from './notifications';

interface PermissionsModule extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

// Sets up its native side as soon as it loads: only an app that needs it pays for that.
const load = () => import('expo-notifications');

/** While the app is in front, the package shows only what it is told to. */
const SHOWN = {shouldShowBanner: true, shouldShowList: true, shouldPlaySound: false, shouldSetBadge: false};

// "granted" is the permission alone: the viewer may have switched the app's notifications off all the same.
const read = ({
  status,
  granted,
  canAskAgain,
  android,
}: NotificationPermissionsStatus): NotificationPermission => ({
  status: status === 'granted' ? 'granted' : canAskAgain && !granted ? 'denied' : 'blocked',
  settings: {...android},
});

export const systemNotifications: Notifications = {
  check: async () => read(await (await load()).getPermissionsAsync()),
  request: async () => read(await (await load()).requestPermissionsAsync()),
  async openSettings() {
    await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      {key: 'android.provider.extra.APP_PACKAGE', value: deviceFacts.packageId},
    ]).catch(() => Linking.openSettings());
    return true;
  },
  async shouldExplainRequest() {
    const permissions = TurboModuleRegistry.get<PermissionsModule>('PermissionsAndroid');
    return (
      (await permissions?.shouldShowRequestPermissionRationale('android.permission.POST_NOTIFICATIONS')) ===
      true
    );
  },
  async show(title, body) {
    const {scheduleNotificationAsync, setNotificationHandler} = await load();
    setNotificationHandler({handleNotification: async () => SHOWN});
    await scheduleNotificationAsync({content: {title, body}, trigger: null});
  },
};
