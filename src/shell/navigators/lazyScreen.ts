import {type ComponentType, lazy} from 'react';

import {clock} from '#/platform/clock/clock';
import {withSuspend} from '#/ui/controls/withSuspend';

const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 30_000;

/** Its code comes from the network in a browser, which may be away for a while. */
async function loadPatiently<Screen>(load: () => Promise<Screen>, pause = FIRST_PAUSE): Promise<Screen> {
  try {
    return await load();
  } catch {
    await clock.sleep(pause);
    return loadPatiently(load, Math.min(pause * 2, LONGEST_PAUSE));
  }
}

/** A screen that is rarely opened: its code is loaded when it is first needed. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  withSuspend(lazy(async () => ({default: await loadPatiently(load)})));
