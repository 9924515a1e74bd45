import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {clock} from '#/platform/clock/clock';
import {within} from '#/platform/clock/within';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {HttpFailure, type HttpResponse} from '#/platform/http/httpClient';
import {postJson} from '#/platform/http/postJson';

import {RETRY_PAUSE_MS} from './blockstore';
import {restoreEntries} from './restoreEntries';
import {fingerprintOf, readRestoreSlot, type RestorePayload} from './restoreSlot';

/** The viewer looks at the splash meanwhile. */
const BUDGET_MS = 6 * ONE_SECOND_IN_MS;
const HEDGE_DELAY_MS = 1.5 * ONE_SECOND_IN_MS;
const SHORTEST_SECOND_REQUEST_MS = ONE_SECOND_IN_MS;

export type RestoreOutcome =
  | {status: 'restored'; uid: string; customToken: string}
  /** There is nothing to restore. */
  | {status: 'miss'}
  /** Nothing is proven: a later start may still restore. */
  | {status: 'unavailable'};

type Answer = {outcome: RestoreOutcome; reason: string};

const miss = (reason = 'none'): Answer => ({outcome: {status: 'miss'}, reason});
const unavailable = (reason = 'none'): Answer => ({outcome: {status: 'unavailable'}, reason});
const isTransient = ({reason}: Answer) => /^(timeout|network|http_5\d\d)$/.test(reason);

/** Exchanges what an earlier installation left on the device for a sign-in token of its account. */
export async function tryRestoreAndroidSession(): Promise<RestoreOutcome> {
  const start = clock.monotonicNow();
  function report(status: string, reason: string) {
    const elapsed = Math.round(clock.monotonicNow() - start);
    crashReporter.setAttribute('android_restore_state', `${status}:${reason}`);
    crashReporter.log(`android_restore source=blockstore outcome=${status} reason=${reason} ms=${elapsed}`);
  }
  try {
    const answer = await within(BUDGET_MS, restoreFromSlot(start + BUDGET_MS));
    const {outcome, reason} = answer ?? unavailable('timeout');
    if (outcome.status === 'restored') restoreEntries.restoredUid.save(outcome.uid);
    report(outcome.status, reason);
    return outcome;
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.androidSessionRestoreFailed);
    report('error', 'none');
    return {status: 'unavailable'};
  }
}

async function restoreFromSlot(deadline: number): Promise<Answer> {
  let slot = await readRestoreSlot();
  if (slot.content === 'unreadable') {
    await clock.sleep(RETRY_PAUSE_MS);
    slot = await readRestoreSlot();
  }
  if (slot.content === 'unreadable') return unavailable();
  if (slot.content !== 'payload') return miss();

  const {payload} = slot;
  const isTimeLeft = () => deadline - clock.monotonicNow() >= SHORTEST_SECOND_REQUEST_MS;
  const first = requestSession(payload, deadline);
  const early = await within(HEDGE_DELAY_MS, first);
  if (!early) return isTimeLeft() ? firstFinal([first, requestSession(payload, deadline)]) : first;
  if (!isTransient(early) || !isTimeLeft()) return early;
  await clock.sleep(RETRY_PAUSE_MS);
  return requestSession(payload, deadline);
}

/** The first answer that settles the matter, else the last one. */
const firstFinal = (requests: readonly Promise<Answer>[]) =>
  new Promise<Answer>((resolve, reject) => {
    let open = requests.length;
    for (const request of requests) {
      request.then(answer => {
        open -= 1;
        if (open === 0 || !isTransient(answer)) resolve(answer);
      }, reject);
    }
  });

/** `deadline` in the clock's monotonic time. */
export async function requestSession(payload: RestorePayload, deadline: number): Promise<Answer> {
  try {
    const timeoutMs = Math.max(1, deadline - clock.monotonicNow());
    const response = await postJson(AppConstants.RESTORE_USER_SESSION_ENDPOINT, payload, {timeoutMs});
    return await readSession(response, payload);
  } catch (error) {
    return unavailable(error instanceof HttpFailure && error.kind === 'timeout' ? 'timeout' : 'network');
  }
}

/** Only an answer that keeps to the contract proves anything: a proxy's page costs nobody the account. */
async function readSession(response: HttpResponse, payload: RestorePayload): Promise<Answer> {
  const body = await response.json<Record<string, unknown> | null>().catch(() => null);
  if (response.ok) {
    const customToken = body?.customToken;
    if (body?.success === true && typeof customToken === 'string' && customToken) {
      return {outcome: {status: 'restored', uid: payload.uid, customToken}, reason: 'none'};
    }
    reportBrokenContract('restore 200 without contract body');
    return unavailable('http_200');
  }
  const reason = `http_${response.status}`;
  if (response.status !== 404) return unavailable(reason);
  if (body?.success === false && body.code === 'restore_denied') {
    restoreEntries.dead.save(fingerprintOf(payload));
    return miss(reason);
  }
  reportBrokenContract(`restore 404 without contract body ct=${response.header('Content-Type')}`);
  return unavailable(reason);
}

const reportBrokenContract = (message: string) =>
  crashReporter.recordError(new Error(message), ErrorIds.androidSessionRestoreContractViolationFailed);
