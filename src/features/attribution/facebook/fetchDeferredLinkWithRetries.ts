import {clock} from '#/platform/clock/clock';
import {within} from '#/platform/clock/within';

type Options = {
  fetchLink: () => Promise<string | null>;
  budgetMs: number;
  maxAttempts: number;
  retryDelayMs: number;
};

/** The network may need a moment to recognise the device. Undefined: no link within the time. */
export async function fetchDeferredLinkWithRetries({
  fetchLink,
  budgetMs,
  maxAttempts,
  retryDelayMs,
}: Options) {
  const deadline = clock.monotonicNow() + budgetMs;
  for (let attempt = 1; attempt <= maxAttempts; attempt++) {
    const link = await within(deadline - clock.monotonicNow(), fetchLink());
    if (link) return link;
    if (attempt === maxAttempts || clock.monotonicNow() + retryDelayMs >= deadline) break;
    await clock.sleep(retryDelayMs);
  }
  return undefined;
}
