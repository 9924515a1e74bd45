import {useEffect, useRef} from 'react';

import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {clock} from '#/platform/clock/clock';

import {rearmAppsflyerFetcherAfterBackground, tryAppsflyerFetcher} from './clickLookup/appsflyerFetcher';
import {runFacebookDeferredLink} from './facebook/runFacebookDeferredLink';

/** Where viewers come from is asked whatever is on the screen. */
export function Behaviours() {
  const leftAt = useRef<number>(undefined);
  useEffect(() => void runFacebookDeferredLink(), []);
  useAppGoesBackground({
    inactiveCallback() {
      leftAt.current = clock.now();
    },
    activeCallback() {
      const absence = clock.now() - (leftAt.current ?? clock.now());
      if (rearmAppsflyerFetcherAfterBackground(absence)) void tryAppsflyerFetcher();
    },
  });
  return null;
}
