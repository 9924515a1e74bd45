import {clock} from '../clock/clock';
import {fetchSystemAppLink} from './systemAppLink';

let deferred: {link: string; afterMs: number} | undefined;

/** Facebook's network remembers the advertisement that led to an installation. */
export const AppLink = {
  /** The advertisement's link; null: none. May fail. */
  async fetchDeferredAppLink(): Promise<string | null> {
    if (!deferred) return fetchSystemAppLink();
    const {link, afterMs} = deferred;
    if (afterMs) await clock.sleep(afterMs);
    return link;
  },
};

export const appLinkControls = {
  /** As if the viewer had installed the app from an advertisement with this link. */
  defer(link: string | undefined, afterMs = 0) {
    deferred = link === undefined ? undefined : {link, afterMs};
  },
};
