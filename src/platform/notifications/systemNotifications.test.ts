import {systemNotifications} from './systemNotifications';

type Handler = {handleNotification(): Promise<{shouldShowBanner: boolean}>};

const mockDevice = {permission: {}, handler: undefined as Handler | undefined, shown: [] as string[]};

// As its native half answers: in the app's own foreground it shows what the handler lets pass.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => mockDevice.permission,
  setNotificationHandler(next: Handler) {
    mockDevice.handler = next;
  },
  async scheduleNotificationAsync({content}: {content: {title: string}}) {
    if ((await mockDevice.handler?.handleNotification())?.shouldShowBanner)
      mockDevice.shown.push(content.title);
  },
}));

test.each([
  [{granted: true, status: 'granted', canAskAgain: true}, 'granted'],
  [{granted: false, status: 'undetermined', canAskAgain: true}, 'denied'],
  [{granted: false, status: 'denied', canAskAgain: false}, 'blocked'],
  // Allowed once, then switched off in the settings.
  [{granted: true, status: 'denied', canAskAgain: true}, 'blocked'],
])('%o', async (told, status) => {
  mockDevice.permission = told;
  expect((await systemNotifications.check()).status).toBe(status);
});

test('a notification shows while the app is in front', async () => {
  await systemNotifications.show('New episode', 'Watch it now');
  expect(mockDevice.shown).toEqual(['New episode']);
});
