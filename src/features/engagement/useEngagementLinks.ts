import {useEffect} from 'react';

import {links} from '#/platform/links/links';

import {handleDeeplink} from './messaging/handleDeeplink';
import {handleWidgetLink} from './widget/handleWidgetLink';

function follow(url: string | null) {
  handleDeeplink(url);
  handleWidgetLink(url);
}

/** Follows the links of messages and of the widget. All others are attribution's business. */
export function useEngagementLinks() {
  useEffect(() => {
    links.unfollowedUrl().then(follow, () => undefined);
    return links.subscribe(follow);
  }, []);
}
