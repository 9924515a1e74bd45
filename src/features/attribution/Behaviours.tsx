import {useEffect, useRef} from 'react';

import {useAppGoesBackground} from '#/platform/appState/useAppGoesBackground';
import {clock} from '#/platform/clock/clock';

// Their code isn't needed for the app's first picture, and nobody waits for what they find.
async function askFacebook() {
  const {runFacebookDeferredLink} = await import('./facebook/runFacebookDeferredLink');
  await runFacebookDeferredLink();
}

async function lookForClick(absenceMs: number) {
  const lookup = await import('./clickLookup/appsflyerFetcher');
  if (lookup.rearmAppsflyerFetcherAfterBackground(absenceMs)) await lookup.tryAppsflyerFetcher();
}

/** Where viewers come from is asked whatever is on the screen. */
export function Behaviours() {
  const leftAt = useRef<number>(undefined);
  useEffect(() => void askFacebook().catch(() => undefined), []);
  useAppGoesBackground({
    inactiveCallback() {
      leftAt.current = clock.now();
    },
    activeCallback() {
      if (leftAt.current !== undefined) lookForClick(clock.now() - leftAt.current).catch(() => undefined);
    },
  });
  return null;
}
