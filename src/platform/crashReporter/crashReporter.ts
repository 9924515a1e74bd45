import {isServiceOff} from '../http/httpClient';

type RecordedError = {id: string; error: Error};

/** Non-fatal errors with the id of the place that met them, and a trail of log lines. Never fails. */
interface CrashReporter {
  recordError(error: unknown, id: string): void;
  log(line: string): void;
  setUserId(userId: string): void;
  setAttribute(name: string, value: string): void;
}

/** Takes the reports out of the app. */
export interface CrashReportService extends CrashReporter {
  recordError(error: Error, id: string): void;
}

const KEPT = 200;
const errors: RecordedError[] = [];
const lines: string[] = [];
const attributes: Record<string, string> = {};
let service: CrashReportService | undefined;

const keep = <Item>(list: Item[], item: Item) => {
  list.push(item);
  if (list.length > KEPT) list.shift();
};

export const crashReporter: CrashReporter = {
  recordError(reported, id) {
    if (isServiceOff(reported)) return;
    const error = reported instanceof Error ? reported : new Error(String(reported));
    keep(errors, {id, error});
    service?.recordError(error, id);
    if (__DEV__ && process.env.NODE_ENV !== 'test') console.warn(id, reported);
  },
  log(line) {
    keep(lines, line);
    service?.log(line);
  },
  setUserId(userId) {
    attributes.userId = userId;
    service?.setUserId(userId);
  },
  setAttribute(name, value) {
    attributes[name] = value;
    service?.setAttribute(name, value);
  },
};

/** What was reported in this run, newest last. */
export const crashReports = {
  errors: (): readonly RecordedError[] => errors,
  lines: (): readonly string[] => lines,
  attributes: (): Readonly<Record<string, string>> => attributes,
  /** From now on. */
  sendTo(receiver: CrashReportService) {
    service = receiver;
  },
  clear() {
    errors.length = 0;
    lines.length = 0;
  },
};
