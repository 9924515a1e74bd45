import {getStringAsync, setStringAsync} from 'expo-clipboard';

/** Both may fail. */
export const clipboard = {
  read: (): Promise<string> => getStringAsync(),
  async write(text: string) {
    await setStringAsync(text);
  },
};
