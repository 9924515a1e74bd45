import {type Unsubscribe} from '#/platform/signal';

/** May answer at once or later, and may throw. */
export type EventsStorage = {
  getItem(key: string): string | undefined | Promise<string | undefined>;
  setItem(key: string, text: string): void | Promise<void>;
};

export type EventsDiagnosticCode =
  | 'delivered'
  | 'disabled_event'
  | 'dropped_batch'
  | 'internal_error'
  | 'invalid_event'
  | 'queue_overflow'
  | 'rejected'
  | 'retrying'
  | 'storage_error'
  | 'unauthorized';

export type EventsDiagnostic = {
  code: EventsDiagnosticCode;
  message: string;
  /** Of events. */
  count?: number;
  /** Of HTTP. */
  status?: number;
  requestId?: string;
  eventName?: string;
};

export type ReportDiagnostic = (diagnostic: EventsDiagnostic) => void;

export type EventsClientOptions = {
  endpoint: string;
  writeKey: string;
  storage: EventsStorage;
  device?: {appVersion?: string; deviceBrand?: string; deviceModel?: string; language?: string};
  /** Bounds the queue, and the events held before the stored state is read. */
  maxQueueSize?: number;
  flushIntervalMs?: number;
  flushThreshold?: number;
  timeoutMs?: number;
  /** Time in the background after which a new session begins. */
  sessionTimeoutMs?: number;
  persistIntervalMs?: number;
  storageTimeoutMs?: number;
  subscribeToReconnect?: (onReconnect: () => void) => Unsubscribe;
  onDiagnostic?: ReportDiagnostic;
};
