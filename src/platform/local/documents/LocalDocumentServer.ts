import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type Fields} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError, type DocumentErrorCode} from '#/platform/documents/DocumentDatabaseError';
import {timestampFromMillis} from '#/platform/documents/Timestamp';
import {parseKept} from '#/platform/keyValueStore/parseKept';
import {networkControls} from '#/platform/network/network';
import {createSignal} from '#/platform/signal';

import {type DocumentQuery} from './documentQuery';
import {type DocumentPart, DocumentTable} from './DocumentTable';
import {applyWrite, type DocumentWrite} from './documentWrite';
import {type SavedEntries} from './SavedEntries';

/** `since`: when this device opened them first. */
export type LoadDemo = (now: number, since: number) => Promise<Record<string, DocumentPart>>;

const PREFIX = 'document/';
const SINCE = 'since';

/** Stands in for the hosted database: the demo data and, over it, whatever was written on this device. */
export class LocalDocumentServer {
  readonly changed = createSignal();
  /** One of each form that was asked. */
  readonly queries = new Map<string, DocumentQuery>();
  readonly reads = new Map<string, number>();
  writes = 0;
  private readonly documents = new DocumentTable();
  private readonly failures = new Map<'read' | 'write', {code: DocumentErrorCode; under: string}>();
  private opened?: Promise<readonly string[]>;

  constructor(
    private readonly loadDemo: LoadDemo,
    private readonly saved: SavedEntries,
  ) {}

  /** Gives the paths that were written on this device. */
  open() {
    return (this.opened ??= this.fill(this.saved.read(PREFIX)));
  }

  get(path: string) {
    return this.documents.get(path) ?? null;
  }

  collection(path: string) {
    return this.documents.collection(path);
  }

  /** As a hosted database bills them: each document that goes out, and a question that finds none as one. */
  noteRead(path: string, documents: number) {
    this.reads.set(path, (this.reads.get(path) ?? 0) + Math.max(documents, 1));
  }

  noteQuery(query: DocumentQuery) {
    const {collection, filters, orders} = query;
    const compared = filters.map(group => group.map(({fieldPath, opStr}) => fieldPath + opStr));
    this.queries.set(JSON.stringify([collection.split('/').at(-1), compared, orders]), query);
  }

  /** Why an operation on the path fails now, if it does. */
  failureOf(operation: 'read' | 'write', path: string) {
    if (!networkControls.isOnline) return new DocumentDatabaseError('unavailable', 'The client is offline.');
    const failure = this.failures.get(operation);
    return failure && `${path}/`.startsWith(failure.under)
      ? new DocumentDatabaseError(failure.code, `The ${operation} of ${path} was made to fail.`)
      : undefined;
  }

  /** Applies all writes, or none and fails. */
  commit(writes: readonly DocumentWrite[]) {
    const now = timestampFromMillis(clock.now());
    const results = new Map<string, Fields | null>();
    for (const write of writes) {
      const existing = results.get(write.path);
      results.set(
        write.path,
        applyWrite(write, existing === undefined ? this.get(write.path) : existing, now),
      );
    }
    this.writes += results.size;
    for (const [path, fields] of results) {
      this.documents.set(path, fields);
      this.saved.put(PREFIX + path, JSON.stringify(fields));
    }
    this.changed.emit();
  }

  /** Removes a document with everything below it. */
  removeUnder(path: string) {
    const paths = this.documents.paths().filter(candidate => `${candidate}/`.startsWith(`${path}/`));
    this.commit(paths.map(candidate => ({kind: 'delete', path: candidate})));
  }

  /** Makes operations on paths that start so fail; without a code they work again. */
  fail(operation: 'read' | 'write', code: DocumentErrorCode | null, under = '') {
    if (code) this.failures.set(operation, {code, under});
    else this.failures.delete(operation);
    this.changed.emit();
  }

  /** Back to the demo data. */
  async reset() {
    this.failures.clear();
    for (const [key] of await this.saved.read(PREFIX)) this.saved.put(key, null);
    this.saved.put(SINCE, null);
    await (this.opened = this.fill(Promise.resolve([])));
    this.changed.emit();
  }

  private async fill(saved: Promise<[key: string, text: string][]>) {
    const report = (error: unknown) => crashReporter.recordError(error, 'localDocumentsLoadFailed');
    const [demo, written] = await Promise.all([
      this.findSince()
        .then(since => this.loadDemo(clock.now(), since))
        .catch(report),
      saved.then(entries => entries.flatMap(([key, text]) => toDocument(key, text))).catch(report),
    ]);
    this.documents.clear();
    this.documents.expect(demo ?? {});
    for (const [path, fields] of written ?? []) this.documents.set(path, fields);
    return (written ?? []).map(([path]) => path);
  }

  private async findSince() {
    const now = clock.now();
    // A browser may refuse to store anything: then each start is the first.
    const entries = await this.saved.read(SINCE).catch(() => undefined);
    const text = entries?.[0]?.[1];
    if (entries && !text) this.saved.put(SINCE, String(now));
    return Number(text ?? now);
  }
}

function toDocument(key: string, text: string): [path: string, fields: Fields | null][] {
  const fields = parseKept<Fields | null>(text);
  return fields === undefined ? [] : [[key.slice(PREFIX.length), fields]];
}
