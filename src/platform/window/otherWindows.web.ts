import {type OtherWindows} from './otherWindows';

export const otherWindows: OtherWindows = {
  onWrite(listener) {
    // The store's name stands before the key.
    const tell = ({key}: StorageEvent) => listener(key?.replace(/^.*\\/, '') ?? '');
    window.addEventListener('storage', tell);
    return () => window.removeEventListener('storage', tell);
  },
  joinThem: () => location.reload(),
};
