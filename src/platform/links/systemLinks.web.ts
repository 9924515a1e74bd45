import {readQuery} from './readQuery';
import type {SystemLinks} from './systemLinks';

// Apps' own schemes lead nowhere in a browser, and "javascript:" would run in this page.
const OPENABLE = /^(https?|mailto|tel|sms):/i;

export const systemLinks: SystemLinks = {
  /** /?link=… starts the app as that link would on a device. */
  initialUrl: async () => readQuery(location.search).link ?? location.href,
  subscribe: () => undefined,
  async open(url) {
    if (!OPENABLE.test(url)) throw new Error(`Nothing opens ${url} here`);
    // A tab of its own would stay empty when another program takes the link.
    if (/^http/i.test(url)) window.open(url, '_blank', 'noopener');
    else location.assign(url);
  },
  canOpen: async url => OPENABLE.test(url),
};
