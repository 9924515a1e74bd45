import {createSignal, type Unsubscribe} from '../signal';
import {systemLinks} from './systemLinks';

const opened = createSignal<string>();
let isWatching = false;
let isWindowLinkFollowed = false;

/** Links that open the app, and those that the app opens. */
export const links = {
  /** The link that the app's window was made for. */
  initialUrl: (): Promise<string | null> => systemLinks.initialUrl(),
  /** The same, until the app is built anew in that window. */
  async unfollowedUrl(): Promise<string | null> {
    const url = await systemLinks.initialUrl();
    return isWindowLinkFollowed ? null : url;
  },
  setWindowLinkFollowed(isFollowed: boolean) {
    isWindowLinkFollowed = isFollowed;
  },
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
