import {type CollectorEvent, type DeviceIds, type Properties} from './CollectorEvent';

type CollectorConfig = {version: string; disabled_events: string[]};

export type QueuedEvent = {
  event: CollectorEvent;
  /** The event's JSON text, made once for all writes and requests. */
  text?: string;
  /** On its way: not picked again, not dropped. */
  isInFlight: boolean;
  /** How often something refused it that may refuse it for ever. */
  refusals: number;
  /** How often a critical event had to be sent again. */
  resends: number;
  /** Not before this time of the monotonic clock. */
  dueAt: number;
};

export const queued = (event: CollectorEvent, refusals = 0): QueuedEvent => ({
  event,
  isInFlight: false,
  refusals,
  resends: 0,
  dueAt: 0,
});

export const textOf = (entry: QueuedEvent) => (entry.text ??= JSON.stringify(entry.event));

/** What the client knows and what of it is stored. */
export class ClientState {
  installId = '';
  /** The last sequence number given out. */
  seq = 0;
  queue: QueuedEvent[] = [];
  user: {user_id: string | null; user_properties: Properties} = {user_id: null, user_properties: {}};
  deviceIds: DeviceIds = {};
  config?: CollectorConfig;
  private disabled = new Set<string>();

  isDisabled = (eventName: string) => this.disabled.has(eventName);

  /** Tells whether anything changed. What is no configuration changes nothing. */
  applyConfig(answer: unknown) {
    const {version, disabled_events: names} = (answer ?? {}) as Partial<CollectorConfig>;
    if (!Array.isArray(names)) return false;
    const config: CollectorConfig = {
      version: String(version ?? ''),
      disabled_events: names.filter(name => typeof name === 'string'),
    };
    const isChanged = JSON.stringify(config) !== JSON.stringify(this.config);
    this.config = config;
    this.disabled = new Set(config.disabled_events);
    return isChanged;
  }

  remove(entries: readonly QueuedEvent[]) {
    const removed = new Set(entries);
    this.queue = this.queue.filter(entry => !removed.has(entry));
  }

  /** Makes room for one event more: the oldest ordinary events go first. Gives the number dropped. */
  trim(maxSize: number) {
    let dropped = 0;
    while (this.queue.length > maxSize) {
      let index = this.queue.findIndex(({event, isInFlight}) => !event.critical && !isInFlight);
      if (index < 0) index = this.queue.findIndex(({isInFlight}) => !isInFlight);
      if (index < 0) break;
      this.queue.splice(index, 1);
      dropped++;
    }
    return dropped;
  }

  toText() {
    const spent = this.queue.filter(({refusals}) => refusals > 0);
    const head = JSON.stringify({
      install_id: this.installId,
      seq: this.seq,
      user: this.user,
      config: this.config,
      ...this.deviceIds,
      retries: spent.length
        ? Object.fromEntries(spent.map(({event, refusals}) => [event.event_id, refusals]))
        : undefined,
    });
    return `${head.slice(0, -1)},"queue":[${this.queue.map(textOf).join()}]}`;
  }
}
