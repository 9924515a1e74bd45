/*
 * Posts one JSON body and turns each outcome into a value: a `response` with its status, or a
 * `network` result that says whether time ran out. `send` holds the time limit and the abort,
 * while `exchangeOnce` does the request and reads the answer. HTTP error statuses still count as
 * responses, so callers must look at `status`.
 */
import {isPlainObject} from '#/core/isPlainObject';
import {clock} from '#/platform/clock/clock';
import {within} from '#/platform/clock/within';
import {sendHttpRequest} from '#/platform/http/httpClient';

import {type Properties} from './CollectorEvent';
import {messageOf} from './copyProperties';

/** A timer this late means that the app was paused while the request was under way. */
const STALL_SLACK_MS = 250;
const STALL_GRACE_MS = 3_000;

export type Answer = {
  kind: 'response';
  status: number;
  /** Present when the answer is a JSON object. */
  body?: Properties;
  /** NaN for a header that makes no sense. */
  retryAfterMs?: number;
  ms: number;
};
export type NoAnswer = {kind: 'network'; error: string; isTimeout: boolean; isStalled: boolean};
export type TransportResult = Answer | NoAnswer;

export type Transport = {endpoint: string; timeoutMs: number};

const noAnswer = (error: string): NoAnswer => ({kind: 'network', error, isTimeout: false, isStalled: false});

/** One request. Never throws. */
export async function send(
  {endpoint, timeoutMs}: Transport,
  path: string,
  writeKey: string,
  body: string,
): Promise<TransportResult> {
  // By the device's clock: the monotonic one may stand still while the device sleeps.
  const sentAt = clock.now();
  const abort = new AbortController();
  // The `catch` sits on the exchange itself, so a failure that comes after the timeout, such as
  // the abort below, is handled too.
  const exchange = exchangeOnce(endpoint + path, writeKey, body, abort.signal).catch(error =>
    noAnswer(messageOf(error)),
  );
  const inTime = await within(timeoutMs, exchange);
  if (inTime) return inTime;

  // With a timeout of 15_000 ms, 15_250 ms or more on the device's clock counts as a pause. The
  // answer may then be just behind, so it gets a short grace period before the abort.
  const isStalled = clock.now() - sentAt >= timeoutMs + STALL_SLACK_MS;
  const late = isStalled ? await within(STALL_GRACE_MS, exchange) : undefined;
  if (late) return late;
  abort.abort();
  return {
    kind: 'network',
    error: isStalled ? 'timeout after a pause' : 'timeout',
    isTimeout: true,
    isStalled,
  };
}

async function exchangeOnce(
  url: string,
  writeKey: string,
  body: string,
  signal: AbortSignal,
): Promise<TransportResult> {
  const sentAt = clock.monotonicNow();
  const response = await sendHttpRequest({
    url,
    method: 'POST',
    headers: {'Content-Type': 'application/json', 'X-Write-Key': writeKey},
    body,
    redirect: 'error',
    signal,
  });
  const {status} = response;
  if (status >= 300 && status < 400) return noAnswer(`redirect ${status}`);
  // Compares parsed addresses, so mere differences in spelling don't count as a redirect.
  if (new URL(response.url).href !== new URL(url).href)
    return noAnswer(`redirected to ${response.url} (HTTP ${status})`);
  // A body that isn't JSON leaves the status usable.
  const answer: unknown = await response.json().catch(() => undefined);
  return {
    kind: 'response',
    status,
    body: isPlainObject(answer) ? answer : undefined,
    retryAfterMs: readRetryAfter(response.header('Retry-After')),
    ms: clock.monotonicNow() - sentAt,
  };
}

/** Seconds or a date. */
function readRetryAfter(header: string | null) {
  if (header === null) return undefined;
  const seconds = Number(header);
  // "120" gives 120_000; a date gives the time left until then, negative once it has passed.
  return Number.isNaN(seconds) ? new Date(header).getTime() - clock.now() : seconds * 1000;
}

/** Of the text in UTF-8. */
export function byteLength(text: string) {
  let bytes = 0;
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    if (unit < 0x80) bytes += 1;
    else if (unit < 0x800) bytes += 2;
    else if (unit >= 0xd800 && unit <= 0xdbff) {
      // A surrogate pair is two units but one character of four bytes, so its second half is
      // skipped. "é" counts 2 and "€" 3.
      bytes += 4;
      index++;
    } else bytes += 3;
  }
  return bytes;
}
