import {useEffect} from 'react';

import {links} from '#/platform/links/links';

import {handleDeeplink} from './messaging/handleDeeplink';
import {handleWidgetLink} from './widget/handleWidgetLink';

function follow(url: string | null) {
  handleDeeplink(url);
  handleWidgetLink(url);
}

/** Built anew, the app must not go there again; a new window may bring another. */
let launchLink: string | null = null;

function followLaunchLink(url: string | null) {
  if (url !== launchLink) follow(url);
  launchLink = url;
}

/** Follows the links of messages and of the widget. All others are attribution's business. */
export function useEngagementLinks() {
  useEffect(() => {
    links.initialUrl().then(followLaunchLink, () => undefined);
    return links.subscribe(follow);
  }, []);
}
