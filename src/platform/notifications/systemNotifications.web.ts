import {appStateControls} from '../appState/appState';
import type {NotificationPermission, Notifications, NotificationStatus} from './notifications';

const STATUSES: Record<globalThis.NotificationPermission, NotificationStatus> = {
  granted: 'granted',
  default: 'denied',
  denied: 'blocked',
};

const isSupported = 'Notification' in globalThis;

const read = (): NotificationPermission => ({
  status: isSupported ? STATUSES[Notification.permission] : 'blocked',
  settings: {},
});

export const systemNotifications: Notifications = {
  check: async () => read(),
  async request() {
    // Unasked-for, the browser hides its prompt, and the answer may never come.
    if (isSupported && navigator.userActivation?.isActive) await Notification.requestPermission();
    return read();
  },
  /** The browser's prompt stands in for the settings page, with the return from it. */
  async openSettings() {
    if (read().status === 'blocked') return false;
    await systemNotifications.request();
    appStateControls.set('background');
    appStateControls.set('active');
    appStateControls.reset();
    return true;
  },
  shouldExplainRequest: async () => read().status === 'denied',
  async show(title, body) {
    if (read().status === 'granted') new Notification(title, {body});
  },
};
