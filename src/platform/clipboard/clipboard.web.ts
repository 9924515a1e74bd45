import {getStringAsync, setStringAsync} from 'expo-clipboard';

async function mayReadWithoutAsking() {
  const {state} = await navigator.permissions.query({name: 'clipboard-read' as PermissionName});
  return state === 'granted';
}

export const clipboard = {
  /** Fails where the browser would ask the viewer first: the app reads without being told to. */
  async read(): Promise<string> {
    if (!(await mayReadWithoutAsking())) throw new Error('The clipboard is not readable without asking');
    return getStringAsync();
  },
  async write(text: string) {
    if (!(await setStringAsync(text))) throw new Error('The clipboard refused the text');
  },
};
