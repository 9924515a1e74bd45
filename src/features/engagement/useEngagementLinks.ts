import {useEffect} from 'react';

import {links} from '#/platform/links/links';

import {handleDeeplink} from './messaging/handleDeeplink';
import {handleWidgetLink} from './widget/handleWidgetLink';

function follow(url: string | null) {
  handleDeeplink(url);
  handleWidgetLink(url);
}

let isLaunchLinkRead = false;

/** Follows the links of messages and of the widget. All others are attribution's business. */
export function useEngagementLinks() {
  useEffect(() => {
    // Built anew, the app must not go there again.
    if (!isLaunchLinkRead) links.initialUrl().then(follow, () => undefined);
    isLaunchLinkRead = true;
    return links.subscribe(follow);
  }, []);
}
