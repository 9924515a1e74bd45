/*
 * Takes in tracked events and identity changes, puts them into one shared `ClientState`, and
 * leaves storing to `StateWriter` and sending to `Delivery`, which both work on that same state.
 * `track` checks and copies its input at once, then `enqueue` adds sequence number, user and
 * device ids, pushes the event and tells the writer and the delivery. Until the stored state has
 * been read, changes wait in `waiting`; `start` restores first, runs them in call order and only
 * then starts the delivery. `shutdown` waits for that start before the last write.
 */
import {Platform} from 'react-native';

import {isPlainObject} from '#/core/isPlainObject';
import {appState} from '#/platform/appState/appState';
import {clock} from '#/platform/clock/clock';
import {type Unsubscribe} from '#/platform/signal';

import {ClientState, queued} from './ClientState';
import {type CollectorEvent, type DeviceIds, type Properties} from './CollectorEvent';
import {copyProperties, messageOf} from './copyProperties';
import {Delivery} from './Delivery';
import {type EventsClientOptions, type ReportDiagnostic} from './EventsClientOptions';
import {newEventId} from './ids';
import {readStoredState, restoreState, userIdOrNull} from './restoreState';
import {StateWriter} from './StateWriter';

export {STORAGE_KEY} from './restoreState';
const MAX_BATCH_EVENTS = 50;

/**
 * The largest distance from the epoch, in milliseconds, that a JavaScript `Date` can hold;
 * `toISOString` throws beyond it.
 */
const LATEST_TIME = 8.64e15;
const LONGEST_NAME = 200;

type TrackOptions = {critical?: boolean; time?: Date | number};

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** The product's own copy of the analytics stream: queued, stored, then sent. */
export class EventsClient {
  private readonly state = new ClientState();
  private readonly writer: StateWriter;
  private readonly delivery: Delivery;
  private readonly maxQueueSize: number;
  private readonly sessionTimeoutMs: number;
  private readonly report: ReportDiagnostic;
  private readonly ready: Promise<void>;
  private readonly unsubscribers: Unsubscribe[] = [];
  private isReady = false;
  private isClosed = false;
  /** What was asked for before the stored state was there. */
  private waiting: (() => void)[] = [];
  /**
   * Counts tracked events only, so identity changes held in `waiting` don't use up the limit.
   */
  private waitingEvents = 0;
  private sessionId = clock.now();
  /**
   * Unset while the app is active, otherwise the moment from which time in the background is
   * counted.
   */
  private backgroundAt?: number;

  constructor(private readonly options: EventsClientOptions) {
    if (!options.writeKey) throw new Error('events: writeKey is required');
    if (!options.storage) throw new Error('events: storage is required');
    const {flushThreshold = MAX_BATCH_EVENTS, flushIntervalMs = 15_000} = options;
    const {persistIntervalMs = 1_000, storageTimeoutMs = 3_000, timeoutMs = 15_000} = options;
    this.maxQueueSize = options.maxQueueSize ?? 1_000;
    this.sessionTimeoutMs = options.sessionTimeoutMs ?? 5 * 60_000;
    const report = options.onDiagnostic ?? (() => undefined);
    this.report = report;

    this.writer = new StateWriter(this.state, {
      storage: options.storage,
      persistIntervalMs,
      storageTimeoutMs,
      report,
    });
    // Runs up to its first `await` right here, so the writer must already exist. The delivery is
    // touched only after that `await`, when the constructor has set it.
    this.ready = this.start(storageTimeoutMs);
    // Out-of-range settings are pulled in, not refused: a `flushIntervalMs` of 5_000 becomes
    // 10_000, 60_000 becomes 30_000, and a `flushThreshold` of 0 becomes 1.
    this.delivery = new Delivery(this.state, this.writer, {
      endpoint: options.endpoint.replace(/\/+$/, ''),
      writeKey: options.writeKey,
      timeoutMs,
      flushIntervalMs: clamp(flushIntervalMs, 10_000, 30_000),
      flushThreshold: clamp(flushThreshold, 1, MAX_BATCH_EVENTS),
      report,
      ready: this.ready,
    });
    // A client created while the app isn't active counts its background time from now, so a late
    // first activation begins a new session.
    if (appState.current() !== 'active') this.backgroundAt = clock.now();
    // Comes after the delivery is set, because a subscription that calls back at once already uses
    // it.
    this.watchConnection();
    this.unsubscribers.push(appState.subscribe(state => this.onAppState(state)));
  }

  /** Gives the event's id, or nothing when the event is refused. */
  track(name: string, properties?: Properties, options?: TrackOptions): string | undefined {
    if (this.isClosed) return undefined;
    const refuse = (code: 'disabled_event' | 'invalid_event', message: string) =>
      void this.report({code, message, eventName: name});
    if (typeof name !== 'string' || !name.trim() || name.length > LONGEST_NAME)
      return refuse('invalid_event', `event name must be a text of 1 to ${LONGEST_NAME} characters`);
    // Asked again when the event is queued, since restoring the stored state may apply a config
    // that disables the name.
    if (this.state.isDisabled(name)) return refuse('disabled_event', 'disabled by remote config');

    let copied: Properties;
    let chosen: {isCritical: boolean; time: unknown};
    // Copied before anything waits, so the caller may change its object afterwards. Both calls can
    // throw, for example on a circular value or a getter that fails, and the event is then refused
    // instead of the error reaching the caller.
    try {
      copied = copyProperties(properties, 'event_properties');
      chosen = readTrackOptions(options);
    } catch (error) {
      return refuse('invalid_event', messageOf(error));
    }
    // Before the start the newest event is turned away; once ready, `enqueue` accepts it and trims
    // the queue instead.
    if (!this.isReady && this.waitingEvents >= this.maxQueueSize)
      return void this.report({
        code: 'queue_overflow',
        message: 'storage not ready; event dropped',
        count: 1,
        eventName: name,
      });

    // Id, time and session belong to the moment of the call, even if the event waits for storage.
    // User, device ids and sequence number are added in `enqueue`, because the restored state
    // decides them.
    const pending = {
      event_id: newEventId(),
      event_name: name,
      client_event_time: new Date(this.validTime(chosen.time, name)).toISOString(),
      event_properties: copied,
      session_id: this.sessionId,
    };
    if (!this.isReady) this.waitingEvents++;
    this.whenReady(() => {
      if (!this.state.isDisabled(name)) this.enqueue(pending, chosen.isCritical);
    });
    return pending.event_id;
  }

  setUserId(userId: unknown) {
    // Finite numbers and bigints become text, so 42 is stored as "42". `undefined`, NaN and
    // objects are reported and change nothing; null or a blank text clears the id.
    const text = typeof userId === 'bigint' || Number.isFinite(userId) ? String(userId) : userId;
    if (typeof text !== 'string' && text !== null) {
      this.report({code: 'invalid_event', message: 'user_id must be a string or null'});
      return;
    }
    this.whenReady(() => {
      this.state.user = {...this.state.user, user_id: userIdOrNull(text)};
      void this.writer.schedule('urgent');
    });
  }

  /** Merged into what is known. A null clears a property at the collector. */
  setUserProperties(properties: Properties) {
    let copy: Properties;
    try {
      copy = copyProperties(properties, 'user_properties');
    } catch (error) {
      this.report({code: 'invalid_event', message: messageOf(error)});
      return;
    }
    // The merge is shallow: `{a: {x: 1}}` followed by `{a: {y: 2}}` leaves `a` as `{y: 2}`. A
    // property set to `undefined` is lost in the JSON copy and so leaves the known value alone.
    this.whenReady(() => {
      const {user} = this.state;
      // A new object each time: queued events keep theirs.
      this.state.user = {...user, user_properties: {...user.user_properties, ...copy}};
      void this.writer.schedule('urgent');
    });
  }

  setAppsflyerId = (id: string | null) => this.setDeviceId('appsflyer_id', id);
  setLegacyDeviceId = (id: string | null) => this.setDeviceId('legacy_device_id', id);

  /** Forgets the user. Events that are queued keep theirs; the session and the device's ids go on. */
  reset() {
    // Must wait for the start like the setters do, or restoring would bring the stored user back
    // over the reset.
    this.whenReady(() => {
      this.state.user = {user_id: null, user_properties: {}};
      void this.writer.schedule('urgent');
    });
  }

  flush = () => this.delivery.requestFlush('all');

  /** Stores the state a last time; what is queued leaves with the next start. */
  async shutdown() {
    if (this.isClosed) return;
    this.isClosed = true;
    // Closing stops the timer and turns later `schedule` calls into no-ops, so only `finish` below
    // writes once a running write is through.
    this.writer.close();
    const delivered = this.delivery.close();
    // Each call has its own `try`, so one that throws stops neither the others nor the last write.
    for (const unsubscribe of this.unsubscribers) {
      try {
        unsubscribe();
      } catch (error) {
        this.report({code: 'internal_error', message: `unsubscribe threw: ${messageOf(error)}`});
      }
    }
    // The writer stores nothing before it is started, and events still in `waiting` join the queue
    // only during the start. Waiting for the delivery as well lets its last changes to the state
    // into the final write.
    await this.ready;
    await delivered;
    await this.writer.finish();
  }

  private async start(storageTimeoutMs: number) {
    const {storage} = this.options;
    const {isReadable, stored} = await readStoredState(storage, storageTimeoutMs, this.report);
    const isKnown = restoreState(this.state, stored, this.report);
    // Storage that couldn't be read isn't written either, so whatever it holds stays untouched.
    this.writer.isMemoryOnly = !isReadable;
    // Going to the background may have asked for a write before this point; the writer skips it,
    // so an empty state can't replace the stored one.
    this.writer.start();
    // Restored events count as stored. With a restored `seq` of 120, event 118 can leave without a
    // write, while the next new one, 121, needs one first.
    if (isKnown) this.writer.writtenSeq = this.state.seq;
    else {
      // A readable storage without a usable identity may be new or may keep nothing. The urgent
      // write puts the new install id there and tests it: if it fails, the writer goes on in
      // memory only.
      this.writer.isUnproven = isReadable;
      void this.writer.schedule('urgent');
    }
    this.isReady = true;
    // Call order matters: a `setUserId` made before a `track` is applied first, so that event
    // carries the new user.
    for (const action of this.waiting) action();
    this.waiting = [];
    this.delivery.start();
  }

  private whenReady(action: () => void) {
    if (this.isReady) action();
    else this.waiting.push(action);
  }

  private enqueue(
    pending: Pick<
      CollectorEvent,
      'event_id' | 'event_name' | 'client_event_time' | 'event_properties' | 'session_id'
    >,
    isCritical: boolean,
  ) {
    const {state, options} = this;
    const {appVersion, deviceBrand, deviceModel, language} = options.device ?? {};
    // `user_properties` is shared with the state, which is why setters replace that object instead
    // of changing it. Device ids are spread into the entry, so changing them later in place leaves
    // queued events as they were. Empty device details are left out.
    const entry = queued({
      event_id: pending.event_id,
      event_name: pending.event_name,
      client_event_time: pending.client_event_time,
      event_properties: pending.event_properties,
      user_properties: state.user.user_properties,
      event_seq: ++state.seq,
      session_id: pending.session_id,
      user_id: state.user.user_id,
      library: 'lumvexa-events-android',
      os_name: 'android',
      os_version: String(Platform.Version ?? ''),
      ...(appVersion && {app_version: appVersion}),
      ...(deviceBrand && {device_brand: deviceBrand}),
      ...(deviceModel && {device_model: deviceModel}),
      ...(language && {language}),
      ...state.deviceIds,
      ...(isCritical && {critical: true}),
    });
    state.queue.push(entry);
    const dropped = state.trim(this.maxQueueSize);
    if (dropped) this.report({code: 'queue_overflow', message: 'dropped oldest events', count: dropped});
    // With the default interval of 1_000 ms, an ordinary event queued 400 ms after the last write
    // is stored about 600 ms later; a critical one doesn't wait for the interval.
    void this.writer.schedule(isCritical ? 'urgent' : undefined);
    this.delivery.onQueued(entry);
  }

  private setDeviceId(field: keyof DeviceIds, id: string | null | undefined) {
    // `undefined` means no change, whereas null or an empty text removes the id.
    if (id === undefined) return;
    if (id !== null && typeof id !== 'string') {
      this.report({code: 'invalid_event', message: `${field} must be a string`});
      return;
    }
    this.whenReady(() => {
      if (id) this.state.deviceIds[field] = id;
      else delete this.state.deviceIds[field];
      // A removal is written without waiting for the interval, so the old id is less likely to
      // return after a sudden stop.
      void this.writer.schedule(id ? undefined : 'urgent');
    });
  }

  private validTime(given: unknown, eventName: string) {
    const time = given instanceof Date ? given.getTime() : given;
    // NaN, from an invalid `Date` too, fails this comparison and falls back to now, so the event
    // is kept.
    if (typeof time === 'number' && Math.abs(time) <= LATEST_TIME) return time;
    this.report({code: 'invalid_event', message: 'invalid time; using now', eventName});
    return clock.now();
  }

  private watchConnection() {
    const {subscribeToReconnect} = this.options;
    if (!subscribeToReconnect) return;
    const report = (message: string) => this.report({code: 'internal_error', message});
    try {
      // Typed as unknown because the function comes from the caller and may return anything at run
      // time. A failure here costs only the flush on reconnect.
      const unsubscribe: unknown = subscribeToReconnect(() => this.delivery.onReconnect());
      if (typeof unsubscribe === 'function') this.unsubscribers.push(unsubscribe as Unsubscribe);
      else report('subscribeToReconnect returned no unsubscribe function');
    } catch (error) {
      report(`subscribeToReconnect threw: ${messageOf(error)}; no flush on reconnect`);
    }
  }

  private onAppState(state: string) {
    if (state === 'background') {
      this.backgroundAt ??= clock.now();
      void this.writer.schedule('urgent');
      // The write above saves the queue in case the process ends during the flush; this one
      // records what the flush changed.
      void this.flush().then(() => this.writer.schedule('urgent'));
    } else if (state === 'active') {
      const now = clock.now();
      // With the default 300_000 ms, leaving at 1_000_000 and returning at 1_299_999 keeps the
      // session; returning at 1_300_000 starts one with that time as its id.
      if (this.backgroundAt !== undefined && now - this.backgroundAt >= this.sessionTimeoutMs)
        this.sessionId = now;
      this.backgroundAt = undefined;
    }
  }
}

function readTrackOptions(options: TrackOptions | undefined) {
  try {
    // Anything but a plain object counts as no options. The default covers only a missing time;
    // null goes on to `validTime` and is reported.
    const {critical, time = clock.now()} = isPlainObject(options) ? (options as TrackOptions) : {};
    return {isCritical: critical === true, time};
  } catch (error) {
    throw new Error(`options could not be read: ${messageOf(error)}`);
  }
}

export const createEventsClient = (options: EventsClientOptions) => new EventsClient(options);
