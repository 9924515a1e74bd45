import {systemNotifications} from './systemNotifications';

type Handler = {handleNotification(): Promise<{shouldShowBanner: boolean}>};

let permission = {};
let handler: Handler | undefined;
const shown: string[] = [];

// As its native half answers: in the app's own foreground it shows what the handler lets pass.
jest.mock('expo-notifications', () => ({
  getPermissionsAsync: async () => permission,
  setNotificationHandler(next: Handler) {
    handler = next;
  },
  async scheduleNotificationAsync({content}: {content: {title: string}}) {
    if ((await handler?.handleNotification())?.shouldShowBanner) shown.push(content.title);
  },
}));

test.each([
  [{granted: true, status: 'granted', canAskAgain: true}, 'granted'],
  [{granted: false, status: 'undetermined', canAskAgain: true}, 'denied'],
  [{granted: false, status: 'denied', canAskAgain: false}, 'blocked'],
  // Allowed once, then switched off in the settings.
  [{granted: true, status: 'denied', canAskAgain: false}, 'blocked'],
])('%o', async (told, status) => {
  permission = told;
  expect((await systemNotifications.check()).status).toBe(status);
});

test('a notification shows while the app is in front', async () => {
  await systemNotifications.show('New episode', 'Watch it now');
  expect(shown).toEqual(['New episode']);
});
