/*
 * Reads the client's stored text and rebuilds a `ClientState` from it, keeping each part that is
 * still usable. `readStoredState` turns the text into a plain object and tells whether the storage
 * could be read at all; `restoreState` then checks that object field by field and fills the state.
 * A missing install id or sequence number begins a new install, but queue, user, config and device
 * ids are still taken over.
 */
import {isPlainObject} from '#/core/isPlainObject';
import {clock} from '#/platform/clock/clock';
import {within} from '#/platform/clock/within';

import {queued, type ClientState} from './ClientState';
import {type CollectorEvent, DEVICE_ID_FIELDS} from './CollectorEvent';
import {type EventsStorage, type ReportDiagnostic} from './EventsClientOptions';
import {newInstallId} from './ids';

export const STORAGE_KEY = 'events_client_state';

/**
 * A storage that never answers holds up the start: with a timeout of 3_000 ms, three reads and two
 * pauses take about 9_600 ms.
 */
const READ_ATTEMPTS = 3;
const PAUSE_BETWEEN_READS_MS = 300;
const SHORTEST_INSTALL_ID = 8;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
export const userIdOrNull = (value: unknown) => (isText(value) && value.trim() ? value : null);

/** The stored text, nothing on a fresh start, or "failed" when the storage can't be read. */
async function readText(storage: EventsStorage, timeoutMs: number) {
  for (let attempt = 0; attempt < READ_ATTEMPTS; attempt++) {
    if (attempt > 0) await clock.sleep(PAUSE_BETWEEN_READS_MS);
    // Starting inside `then` turns a `getItem` that throws at once into a rejection, which becomes
    // `undefined` and leads to another attempt. The `{text}` wrapper keeps an empty storage, a
    // valid answer, apart from a failed read.
    const reading = Promise.resolve()
      .then(() => storage.getItem(STORAGE_KEY))
      .then(
        text => ({text}),
        () => undefined,
      );
    const read = await within(timeoutMs, reading);
    if (read) return read;
  }
  return 'failed';
}

/** Never throws. A state that can't be read, or only in part, costs what is broken in it. */
export async function readStoredState(storage: EventsStorage, timeoutMs: number, report: ReportDiagnostic) {
  const read = await readText(storage, timeoutMs);
  if (read === 'failed') {
    report({code: 'storage_error', message: 'read failed; state kept in memory only this session'});
    return {isReadable: false, stored: {}};
  }
  try {
    // Missing or empty text counts as a fresh start and isn't reported.
    const stored: unknown = JSON.parse(read.text || '{}');
    return {isReadable: true, stored: isPlainObject(stored) ? stored : {}};
  } catch {
    report({code: 'storage_error', message: 'stored state is not JSON; starting fresh'});
    return {isReadable: true, stored: {}};
  }
}

function repairEvent(value: unknown): CollectorEvent | undefined {
  if (!isPlainObject(value)) return undefined;
  const {event_id, event_name, event_seq} = value;
  // Nothing can stand in for these three, so the event is dropped without them; the other fields
  // checked below are replaced or removed.
  if (typeof event_id !== 'string' || typeof event_name !== 'string' || !Number.isFinite(event_seq))
    return undefined;
  const event = {
    ...value,
    event_properties: isPlainObject(value.event_properties) ? value.event_properties : {},
    user_properties: isPlainObject(value.user_properties) ? value.user_properties : {},
    client_event_time:
      typeof value.client_event_time === 'string'
        ? value.client_event_time
        : new Date(clock.now()).toISOString(),
    user_id: userIdOrNull(value.user_id),
  } as CollectorEvent;
  if (event.critical !== true) delete event.critical;
  for (const field of DEVICE_ID_FIELDS) if (!isText(event[field])) delete event[field];
  return event;
}

/** Tells whether the stored identity went on; otherwise the install begins anew. */
export function restoreState(state: ClientState, stored: Record<string, unknown>, report: ReportDiagnostic) {
  const entries = Array.isArray(stored.queue) ? stored.queue : [];
  const events = entries.map(repairEvent).filter(event => event !== undefined);
  const malformed = entries.length - events.length;
  if (malformed)
    report({code: 'storage_error', message: 'dropped malformed queued events', count: malformed});

  const retries = isPlainObject(stored.retries) ? stored.retries : {};
  state.queue = events.map(event => {
    // An event without an entry gives NaN and starts at 0, as do negative and fractional counts.
    const spent = Number(retries[event.event_id]);
    return queued(event, Number.isInteger(spent) && spent > 0 ? spent : 0);
  });

  const {install_id: installId, seq} = stored;
  const isKnown = isText(installId) && installId.length >= SHORTEST_INSTALL_ID && Number.isFinite(seq);
  state.installId = isKnown ? installId : newInstallId();
  // Never below a queued event's number: a stored `seq` of 40 with a queued event 43 gives 43, so
  // the next event gets 44. This holds for a new install too.
  state.seq = Math.max(isKnown ? Math.floor(seq as number) : 0, 0, ...events.map(event => event.event_seq));

  if (isPlainObject(stored.user)) {
    const {user_id, user_properties} = stored.user;
    state.user = {
      user_id: userIdOrNull(user_id),
      user_properties: isPlainObject(user_properties) ? user_properties : {},
    };
  }
  state.applyConfig(stored.config);
  for (const field of DEVICE_ID_FIELDS) {
    const id = stored[field];
    if (isText(id)) state.deviceIds[field] = id;
  }
  return isKnown;
}
