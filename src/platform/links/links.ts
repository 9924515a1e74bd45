import {createSignal, type Unsubscribe} from '../signal';
import {systemLinks} from './systemLinks';

const opened = createSignal<string>();
let isWatching = false;

/** Links that open the app, and those that the app opens. */
export const links = {
  /** The link that started the app. */
  initialUrl: (): Promise<string | null> => systemLinks.initialUrl(),
  /** Links that are opened while the app runs. */
  subscribe(listener: (url: string) => void): Unsubscribe {
    if (!isWatching) {
      isWatching = true;
      systemLinks.subscribe(opened.emit);
    }
    return opened.subscribe(listener);
  },
  /** Fails when nothing on the device opens such a link. */
  open: (url: string): Promise<void> => systemLinks.open(url),
  canOpen: (url: string): Promise<boolean> => systemLinks.canOpen(url),
};

export const linksControls = {
  /** As if the viewer followed this link while the app runs. */
  open: opened.emit,
};
