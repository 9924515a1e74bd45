import {Linking, NativeModules, Share} from 'react-native';

import {shareLink} from './shareLink';

const shared = {link: 'https://go.example.com/s/1', text: 'Look'};
const opened: string[] = [];
let installed: string[] = [];
let refuses = false;

beforeAll(() => {
  // As the package's native half answers.
  NativeModules.RNShare = {
    getConstants: () => ({}),
    isPackageInstalled: async (name: string) => installed.includes(name),
    async shareSingle({social, message, type}: Record<string, string>) {
      if (refuses) throw new Error('Permission Denial: starting Intent');
      opened.push(`${social} ${type} ${message}`);
      return {success: true, message: ''};
    },
  };
  jest.spyOn(Linking, 'openURL').mockImplementation(async url => void opened.push(url));
  jest.spyOn(Share, 'share').mockImplementation(async ({message}) => {
    opened.push(`sheet ${message}`);
    return {action: 'sharedAction'};
  });
});

test('a link goes to the chosen app, and without it or its consent another way', async () => {
  installed = ['com.whatsapp', 'com.snapchat.android'];
  await shareLink(shared, 'whatsapp');
  await shareLink(shared, 'facebook');
  await shareLink(shared, 'instagram');
  refuses = true;
  await shareLink(shared, 'snapchat');
  expect(opened).toEqual([
    'whatsapp text/plain Look\nhttps://go.example.com/s/1',
    'https://www.facebook.com/sharer/sharer.php?u=https%3A%2F%2Fgo.example.com%2Fs%2F1',
    'sheet Look\nhttps://go.example.com/s/1',
    'https://www.snapchat.com/scan?attachmentUrl=https%3A%2F%2Fgo.example.com%2Fs%2F1',
  ]);
});
