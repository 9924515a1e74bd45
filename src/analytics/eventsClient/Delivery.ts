import {isPlainObject} from '#/core/isPlainObject';
import {type CancelTimer, clock} from '#/platform/clock/clock';
import {random} from '#/platform/random/random';

import {Backoff} from './Backoff';
import {type ClientState, type QueuedEvent, textOf} from './ClientState';
import {DEVICE_ID_FIELDS, type Properties} from './CollectorEvent';
import {messageOf} from './copyProperties';
import {type ReportDiagnostic} from './EventsClientOptions';
import {type StateWriter} from './StateWriter';
import {
  type Answer,
  byteLength,
  type NoAnswer,
  send,
  type Transport,
  type TransportResult,
} from './transport';

type FlushKind = 'all' | 'critical';
/** "stop" ends the round at once, "halve" asks for smaller batches, "retry" has set a wait. */
type Outcome = 'continue' | 'halve' | 'retry' | 'stop';
type Path = '/v1/events' | '/v1/event';

type Options = Transport & {
  writeKey: string;
  flushIntervalMs: number;
  flushThreshold: number;
  report: ReportDiagnostic;
  /** Settles when the stored state is there. */
  ready: Promise<void>;
};

const MAX_BODY_BYTES = 512 * 1024;
/** How often an event may be refused by what may refuse it for ever. */
const MAX_REFUSALS = 5;
const RETRYABLE_REJECTIONS = new Set<unknown>(['internal_error', 'overloaded', 'rate_limited', 'timeout']);

const isSuccess = (status: number) => status >= 200 && status < 300;
const isWorthRetrying = (status: number) => status === 408 || status === 429 || status >= 500;
const textOrNone = (value: unknown) => (typeof value === 'string' ? value : undefined);

/**
 * Sends what is queued: critical events alone and first, the rest in batches whose size follows what the
 * collector takes quickly. An event leaves the queue only when the collector has answered for it, or when
 * something else has refused it too often.
 */
export class Delivery {
  private readonly batchBackoff = new Backoff();
  private readonly criticalBackoff = new Backoff();
  private batchCap: number;
  /** The first request of a run asks for the collector's configuration, even with nothing to send. */
  private isConfigPending = false;
  private isUnauthorized = false;
  private isClosed = false;
  private requested?: FlushKind;
  private running?: Promise<void>;
  private timer?: {at: number; cancel: CancelTimer};

  constructor(
    private readonly state: ClientState,
    private readonly writer: StateWriter,
    private readonly options: Options,
  ) {
    this.batchCap = options.flushThreshold;
  }

  start() {
    this.isConfigPending = true;
    void this.requestFlush('all');
  }

  /** Resolves when everything asked for so far has been tried. */
  requestFlush(kind: FlushKind): Promise<void> {
    if (!this.isClosed) {
      if (this.requested !== 'all') this.requested = kind;
      this.running ??= this.run();
    }
    return this.running ?? Promise.resolve();
  }

  /** Decides when a new event leaves. */
  onQueued({event}: QueuedEvent) {
    if (event.critical) void this.requestFlush('critical');
    else if (this.countWaiting() >= this.options.flushThreshold) void this.requestFlush('all');
    else if (!this.timer) this.armForNextFlush();
  }

  onReconnect() {
    this.batchBackoff.endNetworkWait();
    this.criticalBackoff.endNetworkWait();
    void this.requestFlush('all');
  }

  /** Waits for the request under way. */
  async close() {
    this.isClosed = true;
    this.timer?.cancel();
    await this.running;
  }

  private countWaiting() {
    let count = 0;
    for (const {event, isInFlight} of this.state.queue) if (!event.critical && !isInFlight) count++;
    return count;
  }

  /** One timer serves the next flush and the ends of all waits: it keeps the earliest. */
  private armTimer(milliseconds: number) {
    const at = clock.monotonicNow() + milliseconds;
    if (this.isClosed || (this.timer && this.timer.at <= at)) return;
    this.timer?.cancel();
    const cancel = clock.after(milliseconds, () => {
      this.timer = undefined;
      void this.requestFlush('all');
    });
    this.timer = {at, cancel};
  }

  private nextFlushDelay = () => this.options.flushIntervalMs * (0.9 + random() / 5);
  private armForNextFlush = () => this.armTimer(this.nextFlushDelay());

  private async run() {
    await this.options.ready;
    while (this.requested && !this.isClosed) {
      const kind = this.requested;
      this.requested = undefined;
      try {
        await this.flushOnce(kind);
      } catch (error) {
        this.land(this.state.queue);
        this.options.report({code: 'internal_error', message: messageOf(error)});
        this.backOff(this.batchBackoff, {isForNetwork: false});
      }
    }
    this.running = undefined;
  }

  private async flushOnce(kind: FlushKind) {
    if (this.isUnauthorized) return;
    const {left} = this.batchBackoff;
    if (left > 0) return this.armTimer(left);

    await this.sendRound(kind);

    const now = clock.monotonicNow();
    const deferred = this.state.queue.filter(entry => !entry.isInFlight && entry.dueAt > now);
    if (deferred.length) this.armTimer(Math.min(...deferred.map(({dueAt}) => dueAt)) - now);
  }

  private async sendRound(kind: FlushKind) {
    this.purgeDisabled();
    if ((await this.sendCriticals()) === 'stop' || kind === 'critical') return;
    await this.writer.writeAhead(Math.max(0, ...this.state.queue.map(({event}) => event.event_seq)));

    let threshold = this.options.flushThreshold;
    while (!this.isClosed) {
      if ((await this.sendCriticals()) === 'stop' || this.isClosed) return;
      const batch = this.nextBatch(Math.min(this.batchCap, threshold));
      if (!batch.length && !this.isConfigPending) break;
      const outcome = await this.deliver('/v1/events', batch);
      if (outcome === 'stop' || outcome === 'retry') return;
      if (outcome === 'halve') threshold = Math.max(1, Math.ceil(batch.length / 2));
      else if (!batch.length) break;
    }
    if (this.state.queue.some(this.isDue)) this.armForNextFlush();
  }

  private isDue = ({isInFlight, dueAt}: QueuedEvent) => !isInFlight && dueAt <= clock.monotonicNow();

  private purgeDisabled() {
    const disabled = this.state.queue.filter(
      ({event, isInFlight}) => !isInFlight && this.state.isDisabled(event.event_name),
    );
    if (!disabled.length) return;
    this.state.remove(disabled);
    this.options.report({
      code: 'disabled_event',
      message: 'queued events purged by remote config (expected event_seq gap)',
      count: disabled.length,
    });
  }

  private async sendCriticals(): Promise<'done' | 'held' | 'stop'> {
    const criticals = this.state.queue.filter(entry => entry.event.critical && this.isDue(entry));
    if (!criticals.length) return 'done';
    const {left} = this.criticalBackoff;
    if (left > 0) {
      this.armTimer(left);
      return 'held';
    }
    for (const entry of criticals.sort((one, other) => one.resends - other.resends)) {
      await this.writer.writeAhead(entry.event.event_seq);
      if (this.isClosed) return 'stop';
      const outcome = await this.deliver('/v1/event', [entry]);
      if (outcome === 'stop') return 'stop';
      if (outcome === 'retry') {
        entry.resends++;
        return 'held';
      }
    }
    return 'done';
  }

  private nextBatch(size: number) {
    const waiting = this.state.queue.filter(
      entry => !entry.event.critical && this.isDue(entry) && this.writer.isWritten(entry.event.event_seq),
    );
    let batch = waiting.slice(0, size);
    this.fillDeviceIds(batch);
    while (batch.length > 1 && byteLength(this.bodyOf('/v1/events', batch)) > MAX_BODY_BYTES)
      batch = batch.slice(0, Math.ceil(batch.length / 2));
    return batch;
  }

  /** An event may be older than what the device's other services have told about it. */
  private fillDeviceIds(entries: QueuedEvent[]) {
    for (const entry of entries)
      for (const field of DEVICE_ID_FIELDS) {
        const id = this.state.deviceIds[field];
        if (!id || entry.event[field]) continue;
        entry.event[field] = id;
        entry.text = undefined;
      }
  }

  private bodyOf(path: Path, entries: QueuedEvent[]) {
    const {installId} = this.state;
    const context = JSON.stringify({anchor: installId, identity_source: 'random', install_id: installId});
    const events = entries.map(textOf).join();
    return path === '/v1/event'
      ? `{"context":${context},"event":${events}}`
      : `{"context":${context},"events":[${events}]}`;
  }

  private async deliver(path: Path, entries: QueuedEvent[]): Promise<Outcome> {
    this.fillDeviceIds(entries);
    for (const entry of entries) entry.isInFlight = true;
    const post = () => send(this.options, path, this.options.writeKey, this.bodyOf(path, entries));

    let result = await post();
    // One refusal may be a collector that hasn't learned the key yet.
    if (isRefusal(result) && !this.isClosed) result = await post();
    if (isRefusal(result)) {
      this.land(entries);
      if (this.isClosed) return 'stop';
      this.isUnauthorized = true;
      this.options.report({
        code: 'unauthorized',
        message: 'second 401; delivery stopped until setWriteKey()',
        status: 401,
        requestId: textOrNone(result.body?.request_id),
      });
      return 'stop';
    }
    return this.judge(result, entries, path);
  }

  private judge(result: TransportResult, entries: QueuedEvent[], path: Path): Outcome {
    const backoff = path === '/v1/event' ? this.criticalBackoff : this.batchBackoff;
    if (result.kind === 'network') return this.onNoAnswer(result, entries, backoff);

    const {status, body} = result;
    if (isWorthRetrying(status) || (isSuccess(status) && !body))
      return this.onFailure(result, entries, backoff);
    if (isSuccess(status)) return this.onAccepted(result, body ?? {}, entries, path);

    const requestId = textOrNone(body?.request_id);
    if (status === 413 && entries.length > 1) {
      if (requestId) backoff.reset();
      this.land(entries);
      return 'halve';
    }
    if (!requestId) return this.onForeignAnswer(status, entries, backoff);

    backoff.reset();
    this.state.remove(entries);
    this.isConfigPending = false;
    this.options.report({
      code: 'dropped_batch',
      message: [`HTTP ${status}`, textOrNone(body?.code)].filter(Boolean).join(' '),
      status,
      count: entries.length,
      requestId,
    });
    return 'continue';
  }

  private onNoAnswer({error, isTimeout, isStalled}: NoAnswer, entries: QueuedEvent[], backoff: Backoff) {
    this.land(entries);
    const wait = this.backOff(backoff, {isForNetwork: true});
    let message = `no response (${error}); retry in ${wait} ms`;
    if (isTimeout && !isStalled && entries.length > 1) {
      this.batchCap = Math.ceil(entries.length / 2);
      message += `; next batches up to ${this.batchCap} events`;
    }
    this.options.report({code: 'retrying', message, count: entries.length});
    return 'retry' as const;
  }

  private onFailure({status, body, retryAfterMs}: Answer, entries: QueuedEvent[], backoff: Backoff) {
    this.land(entries);
    const wait = this.backOff(backoff, {serverWait: retryAfterMs, isForNetwork: false});
    const flaw = isSuccess(status) ? ' with unreadable body' : '';
    this.options.report({
      code: 'retrying',
      message: `HTTP ${status}${flaw}; retry in ${wait} ms`,
      status,
      count: entries.length,
      requestId: textOrNone(body?.request_id),
    });
    return 'retry' as const;
  }

  /** A proxy or a portal has answered in the collector's place. */
  private onForeignAnswer(status: number, entries: QueuedEvent[], backoff: Backoff): Outcome {
    const {dropped, kept} = this.refuse(entries);
    const message = `HTTP ${status} without the collector's request_id`;
    if (dropped.length)
      this.options.report({
        code: 'dropped_batch',
        message: `${message}; dropped after ${MAX_REFUSALS} tries`,
        status,
        count: dropped.length,
      });
    if (!kept.length) return 'continue';

    const wait = this.backOff(backoff, {isForNetwork: true});
    const tries = Math.max(...kept.map(({refusals}) => refusals));
    this.options.report({
      code: 'retrying',
      message: `${message} (try ${tries} of ${MAX_REFUSALS}); retry in ${wait} ms`,
      status,
      count: kept.length,
    });
    return 'retry';
  }

  private onAccepted({status, ms}: Answer, body: Properties, entries: QueuedEvent[], path: Path) {
    const {flushThreshold, report, timeoutMs} = this.options;
    const requestId = textOrNone(body.request_id);
    if (path === '/v1/events') {
      this.batchBackoff.reset();
      const grown = ms <= timeoutMs / 2 ? entries.length * 2 : entries.length + 1;
      this.batchCap = Math.min(flushThreshold, Math.max(this.batchCap, grown));
    } else this.criticalBackoff.reset();
    this.isConfigPending = false;

    const rejections = (Array.isArray(body.rejected) ? body.rejected : []).filter(isPlainObject);
    const retryable = rejections.filter(({code}) => RETRYABLE_REJECTIONS.has(code));
    const again = new Set(retryable.map(({index}) => entries[index as number]).filter(entry => !!entry));
    const {dropped, kept} = this.refuse([...again]);
    const dueAt = clock.monotonicNow() + this.nextFlushDelay();
    for (const entry of kept) entry.dueAt = dueAt;
    this.state.remove(entries.filter(entry => !kept.includes(entry)));

    if (rejections.length) {
      const nameOf = (index: unknown) => entries[index as number]?.event.event_name ?? '?';
      const list = rejections.map(({index, code}) => `${nameOf(index)}=${code}`).join(', ');
      const cut = body.rejected_truncated === true ? ' (list truncated)' : '';
      const keptText = kept.length ? `; ${kept.length} kept for retry` : '';
      const droppedText = dropped.length ? `; ${dropped.length} dropped after ${MAX_REFUSALS} tries` : '';
      report({
        code: 'rejected',
        message: `${rejections.length} event(s) rejected${cut}: ${list}${keptText}${droppedText}`,
        count: rejections.length,
        requestId,
      });
    }
    report({code: 'delivered', message: `HTTP ${status}`, status, count: entries.length, requestId});
    void this.writer.schedule(this.state.applyConfig(body.config) ? 'urgent' : undefined);
    return 'continue' as const;
  }

  /** Counts a refusal for each event and drops those that have had too many. */
  private refuse(entries: QueuedEvent[]) {
    for (const entry of entries) entry.refusals++;
    const dropped = entries.filter(({refusals}) => refusals >= MAX_REFUSALS);
    const kept = entries.filter(({refusals}) => refusals < MAX_REFUSALS);
    this.state.remove(dropped);
    this.land(kept);
    return {dropped, kept};
  }

  private land(entries: QueuedEvent[]) {
    for (const entry of entries) entry.isInFlight = false;
  }

  private backOff(backoff: Backoff, cause: {serverWait?: number; isForNetwork: boolean}) {
    const wait = backoff.extend(cause);
    this.armTimer(wait);
    return wait;
  }
}

const isRefusal = (result: TransportResult): result is Answer =>
  result.kind === 'response' && result.status === 401;
