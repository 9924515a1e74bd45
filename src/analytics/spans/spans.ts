import {ONE_MINUTE_IN_MS} from '#/core/constants/time';
import {getState} from '#/core/store/appStore';
import {type SpanAttributes, SpanStatus, type TracingSpan} from '#/platform/analytics/Tracing';
import {clock} from '#/platform/clock/clock';
import {random} from '#/platform/random/random';
import {tracing} from '#/platform/services';
import {selectorSessionCounter, selectorUser} from '#/state/profile/userSelectors';

type OpenSpan = {span: TracingSpan; startedAt: number};

/** Slower than this says that the viewer was away, not that the app was slow. */
const LONGEST_MS = ONE_MINUTE_IN_MS;

const openSpans = new Map<string, OpenSpan>();

function userAttributes(): SpanAttributes {
  const state = getState();
  const userId = selectorUser(state)?.userId;
  if (!userId) return {};
  return {'user.id': userId.slice(0, 100), local_session_number: selectorSessionCounter(state) || 0};
}

function attempt<Result>(operation: string, run: () => Result): Result | undefined {
  try {
    return run();
  } catch (error) {
    tracing.captureException(error, {operation: `PerfMon.${operation}`});
    return undefined;
  }
}

/**
 * Opens the span of this name and forgets one that is still open. An opening that isn't sampled leaves
 * everything as it is.
 */
export function startSpan(name: string, op: string, attributes: SpanAttributes = {}, sampleRate = 1) {
  if (sampleRate < 1 && random() >= sampleRate) return undefined;
  return attempt(`startSpan.${name}`, () => {
    openSpans.delete(name);
    const span = tracing.startInactiveSpan({name, op, attributes: {...attributes, ...userAttributes()}});
    openSpans.set(name, {span, startedAt: clock.monotonicNow()});
    return span;
  });
}

/** Reports the open span of this name and gives its length in ms. */
export function stopSpan(name: string, isSuccess = true) {
  const open = openSpans.get(name);
  if (!open) return undefined;
  openSpans.delete(name);
  return attempt(`stopSpan.${name}`, () => {
    const elapsed = clock.monotonicNow() - open.startedAt;
    if (elapsed > LONGEST_MS) return undefined;
    open.span.setStatus({code: isSuccess ? SpanStatus.Success : SpanStatus.Failure});
    open.span.end();
    return elapsed;
  });
}

export const setSpanAttribute = (name: string, attribute: string, value: string | number | boolean) =>
  attempt(`setSpanAttribute.${name}`, () => openSpans.get(name)?.span.setAttribute(attribute, value));

/** The span is never reported. */
export function cancelSpan(name: string) {
  openSpans.delete(name);
}

export const clearAllTraces = () => openSpans.clear();
