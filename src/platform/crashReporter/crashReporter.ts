type RecordedError = {id: string; error: Error};

/** Non-fatal errors with the id of the place that met them, and a trail of log lines. Never fails. */
interface CrashReporter {
  recordError(error: unknown, id: string): void;
  log(line: string): void;
  setUserId(userId: string): void;
  setAttribute(name: string, value: string): void;
}

const KEPT = 200;
const errors: RecordedError[] = [];
const lines: string[] = [];
const attributes: Record<string, string> = {};

const keep = <Item>(list: Item[], item: Item) => {
  list.push(item);
  if (list.length > KEPT) list.shift();
};

export const crashReporter: CrashReporter = {
  recordError(error, id) {
    keep(errors, {id, error: error instanceof Error ? error : new Error(String(error))});
    if (__DEV__ && process.env.NODE_ENV !== 'test') console.warn(id, error);
  },
  log: line => keep(lines, line),
  setUserId(userId) {
    attributes.userId = userId;
  },
  setAttribute(name, value) {
    attributes[name] = value;
  },
};

/** What was reported in this run, newest last. */
export const crashReports = {
  errors: (): readonly RecordedError[] => errors,
  lines: (): readonly string[] => lines,
  attributes: (): Readonly<Record<string, string>> => attributes,
  clear() {
    errors.length = 0;
    lines.length = 0;
  },
};
