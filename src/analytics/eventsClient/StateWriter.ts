import {type CancelTimer, clock} from '#/platform/clock/clock';

import {type ClientState} from './ClientState';
import {messageOf} from './copyProperties';
import {type EventsStorage, type ReportDiagnostic} from './EventsClientOptions';
import {STORAGE_KEY} from './restoreState';

type Options = {
  storage: EventsStorage;
  persistIntervalMs: number;
  storageTimeoutMs: number;
  report: ReportDiagnostic;
};

/**
 * Stores the client's state: one write at a time, everything that changes meanwhile in the next one, and
 * ordinary changes at most once an interval.
 */
export class StateWriter {
  /** Storage is broken: the state lives in memory until the process ends. */
  isMemoryOnly = false;
  /** Nothing proves yet that this storage keeps anything. */
  isUnproven = false;
  /** Events up to this number are stored. */
  writtenSeq = 0;

  private isReady = false;
  private isClosed = false;
  private isDirty = false;
  private isStalled = false;
  private lastWriteAt = -Infinity;
  private running?: Promise<void>;
  private cancelTimer?: CancelTimer;
  private waiter?: {seq: number; wake: () => void};

  constructor(
    private readonly state: ClientState,
    private readonly options: Options,
  ) {}

  /** From here on there is a state worth storing. */
  start() {
    this.isReady = true;
  }

  isWritten = (seq: number) => this.isMemoryOnly || seq <= this.writtenSeq;

  /** Resolves at once, unless the write is urgent: then when everything is stored. */
  schedule(urgency?: 'urgent'): Promise<void> {
    if (this.isClosed) return Promise.resolve();
    this.isDirty = true;
    if (this.running) return this.running;
    const wait = this.lastWriteAt + this.options.persistIntervalMs - clock.monotonicNow();
    if (urgency || wait <= 0) return this.write();
    this.cancelTimer ??= clock.after(wait, () => void this.write());
    return Promise.resolve();
  }

  /** Makes sure that an event is stored before it is sent, as far as the storage lets it. */
  async writeAhead(seq: number) {
    if (this.isClosed || this.isWritten(seq)) return;
    if (!this.isStalled) {
      if (!this.running) void this.schedule('urgent');
      if (await this.waitUntilWritten(seq)) return;
      this.isStalled = true;
      const {storageTimeoutMs} = this.options;
      this.options.report({
        code: 'storage_error',
        message: `write still pending after ${storageTimeoutMs} ms; sending without it`,
      });
    }
    this.writtenSeq = Math.max(this.writtenSeq, seq);
  }

  close() {
    this.isClosed = true;
    this.stopTimer();
  }

  /** The last write, after `close`. */
  async finish() {
    this.isDirty = true;
    await (this.running ?? this.write());
  }

  private stopTimer() {
    this.cancelTimer?.();
    this.cancelTimer = undefined;
  }

  private write() {
    this.stopTimer();
    this.running ??= this.drain();
    return this.running;
  }

  private async drain() {
    // Changes of the same step go into one write.
    await Promise.resolve();
    while (this.isDirty) {
      this.isDirty = false;
      if (this.isReady && !this.isMemoryOnly) await this.store();
    }
    this.running = undefined;
  }

  private async store() {
    const {storage, report} = this.options;
    const {seq} = this.state;
    const isFirst = this.isUnproven;
    this.isUnproven = false;
    try {
      await storage.setItem(STORAGE_KEY, this.state.toText());
    } catch (error) {
      report({code: 'storage_error', message: `write: ${messageOf(error)}`});
      if (isFirst) {
        this.isMemoryOnly = true;
        report({
          code: 'storage_error',
          message: 'read empty and first write failed; state kept in memory only this session',
        });
      }
    }
    this.writtenSeq = Math.max(this.writtenSeq, seq);
    this.isStalled = false;
    this.lastWriteAt = clock.monotonicNow();
    if (this.waiter && this.isWritten(this.waiter.seq)) this.waiter.wake();
  }

  private waitUntilWritten(seq: number) {
    return new Promise<boolean>(resolve => {
      const settle = (isWritten: boolean) => {
        cancel();
        this.waiter = undefined;
        resolve(isWritten);
      };
      const cancel = clock.after(this.options.storageTimeoutMs, () => settle(false));
      this.waiter = {seq, wake: () => settle(true)};
    });
  }
}
