import {
  getPermissionsAsync,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
  scheduleNotificationAsync,
} from 'expo-notifications';
import {Linking, TurboModuleRegistry, type TurboModule} from 'react-native';

import {deviceFacts} from '../device/deviceFacts';

import type {NotificationPermission, Notifications} from './notifications';

interface PermissionsModule extends TurboModule {
  shouldShowRequestPermissionRationale(permission: string): Promise<boolean>;
}

const read = ({granted, canAskAgain, android}: NotificationPermissionsStatus): NotificationPermission => ({
  status: granted ? 'granted' : canAskAgain ? 'denied' : 'blocked',
  settings: {...android},
});

export const systemNotifications: Notifications = {
  check: async () => read(await getPermissionsAsync()),
  request: async () => read(await requestPermissionsAsync()),
  openSettings: () =>
    Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
      {key: 'android.provider.extra.APP_PACKAGE', value: deviceFacts.packageId},
    ]).catch(() => Linking.openSettings()),
  async shouldExplainRequest() {
    const permissions = TurboModuleRegistry.get<PermissionsModule>('PermissionsAndroid');
    return (
      (await permissions?.shouldShowRequestPermissionRationale('android.permission.POST_NOTIFICATIONS')) ===
      true
    );
  },
  async show(title, body) {
    await scheduleNotificationAsync({content: {title, body}, trigger: null});
  },
};
