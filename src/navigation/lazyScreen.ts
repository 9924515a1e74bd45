import {type ComponentType, lazy} from 'react';

import {getRetryDelay} from '#/core/network/getRetryDelay';
import {clock} from '#/platform/clock/clock';
import {withSuspend} from '#/ui/controls/withSuspend';

/** Its code comes from the network in a browser, which may be away for a while. */
async function loadPatiently<Screen>(load: () => Promise<Screen>, failures = 0): Promise<Screen> {
  await clock.sleep(getRetryDelay(failures));
  try {
    return await load();
  } catch {
    return loadPatiently(load, failures + 1);
  }
}

/** A modal whose code is loaded when it first opens. Until then nothing is drawn. */
export const lazyModal = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({default: await loadPatiently(load)}));

/** A screen that isn't needed for the app's first picture: its code is loaded when it is first opened. */
export const lazyScreen = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  withSuspend(lazyModal(load));
