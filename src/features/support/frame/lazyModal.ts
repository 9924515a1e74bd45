import {type ComponentType, lazy} from 'react';

import {getRetryDelay} from '#/core/network/getRetryDelay';
import {clock} from '#/platform/clock/clock';

async function loadPatiently<Loaded>(load: () => Promise<Loaded>, failures = 0): Promise<Loaded> {
  await clock.sleep(getRetryDelay(failures));
  return load().catch(() => loadPatiently(load, failures + 1));
}

/** A modal whose code is loaded when it first opens. Until then nothing is drawn. */
export const lazyModal = <Props extends object>(load: () => Promise<ComponentType<Props>>) =>
  lazy(async () => ({default: await loadPatiently(load)}));
