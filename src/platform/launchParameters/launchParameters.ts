import {getLinkingURL} from 'expo-linking';

import {readQuery} from '../links/readQuery';

const LAUNCH_LINK = /^[a-z]+:\/\/launch\/?\?/i;

/** What a tester or a test gave this start: the query of a link such as lumvexa://launch?isTester=true. */
export const launchParameters = {
  read(): Record<string, string> {
    const link = getLinkingURL() ?? '';
    return LAUNCH_LINK.test(link) ? readQuery(link) : {};
  },
};
