import {fetchSystemAppLink} from './systemAppLink';

let deferred: string | undefined;

/** Facebook's network remembers the advertisement that led to an installation. */
export const AppLink = {
  /** The advertisement's link; null: none. May fail. */
  fetchDeferredAppLink: async (): Promise<string | null> => deferred ?? fetchSystemAppLink(),
};

export const appLinkControls = {
  /** As if the viewer had installed the app from an advertisement with this link. */
  defer(link: string | undefined) {
    deferred = link;
  },
};
