import {systemNotifications} from './systemNotifications';

/** "denied": not allowed yet, but the viewer can be asked. "blocked": only the settings can change it. */
export type NotificationStatus = 'granted' | 'denied' | 'blocked';
export type NotificationPermission = {status: NotificationStatus; settings: Record<string, unknown>};

export interface Notifications {
  /** Both may fail. */
  check(): Promise<NotificationPermission>;
  request(): Promise<NotificationPermission>;
  /** False where the app can't lead there: the viewer has to find them. */
  openSettings(): Promise<boolean>;
  /** Whether the viewer refused once and can still be asked. */
  shouldExplainRequest(): Promise<boolean>;
  show(title: string, body: string): Promise<void>;
}

let forced: NotificationPermission | undefined;

export const notifications: Notifications = {
  check: async () => forced ?? systemNotifications.check(),
  request: async () => forced ?? systemNotifications.request(),
  openSettings: async () => (forced ? true : systemNotifications.openSettings()),
  shouldExplainRequest: async () =>
    forced ? forced.status === 'denied' : systemNotifications.shouldExplainRequest(),
  show: systemNotifications.show,
};

export const notificationsControls = {
  setPermission(status: NotificationStatus) {
    forced = {status, settings: {}};
  },
  reset() {
    forced = undefined;
  },
};
