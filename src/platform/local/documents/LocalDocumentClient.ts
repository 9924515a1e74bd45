import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {type Fields, type ReadSource} from '#/platform/documents/DocumentDatabase';
import {DocumentDatabaseError} from '#/platform/documents/DocumentDatabaseError';
import {parseKept} from '#/platform/keyValueStore/parseKept';
import {network} from '#/platform/network/network';
import {createSignal, type Unsubscribe} from '#/platform/signal';

import {runQuery, toTest, type DocumentQuery, type FoundDocument} from './documentQuery';
import {DocumentTable, splitPath, type DocumentMap} from './DocumentTable';
import {applyWrite, type DocumentWrite} from './documentWrite';
import {compareValues} from './fieldData';
import {type LocalDocumentServer} from './LocalDocumentServer';
import {type SavedEntries} from './SavedEntries';

/** One document or a query. */
type Target = {collection: string; id: string} | DocumentQuery;

export type Answer = {
  documents: readonly FoundDocument[];
  fromCache: boolean;
  /** Those with writes that the server hasn't answered. */
  pendingIds: ReadonlySet<string>;
};

type WaitingWrite = {
  key: string;
  writes: readonly DocumentWrite[];
  resolve?: () => void;
  reject?: (error: unknown) => void;
};

const PREFIX = 'write/';

/**
 * The device's side of the database: what was read before, the writes that the server hasn't answered,
 * and over both the view that reads and listeners get.
 */
export class LocalDocumentClient {
  private readonly known = new DocumentTable();
  private waiting: WaitingWrite[] = [];
  private writeCount = 0;
  private readonly watchers = new Set<() => void>();
  private readonly sent = createSignal();
  private turns?: Promise<unknown>;

  constructor(
    private readonly server: LocalDocumentServer,
    private readonly saved: SavedEntries,
  ) {}

  async read(target: Target, source: ReadSource): Promise<Answer> {
    await this.ready();
    if (source !== 'cache') {
      const failure = this.server.failureOf('read', pathOf(target));
      if (!failure) {
        const answer = this.ask(target);
        this.server.noteRead(pathOf(target), answer.documents.length);
        return answer;
      }
      if (source === 'server' || failure.code !== 'unavailable') throw failure;
    }
    const answer = this.recall(target);
    // A cached absence counts only for who asks the cache: the document may exist by now.
    if ('id' in target && !answer.documents.length && (source === 'default' || !this.isKnown(target))) {
      throw new DocumentDatabaseError('unavailable', `${pathOf(target)} isn't in the cache.`);
    }
    return answer;
  }

  async count(query: DocumentQuery) {
    await this.ready();
    const failure = this.server.failureOf('read', query.collection);
    if (failure) throw failure;
    this.server.noteQuery(query);
    return runQuery(this.server.collection(query.collection), query).length;
  }

  /** Settles when the server has answered. */
  write(writes: readonly DocumentWrite[]) {
    return new Promise<void>((resolve, reject) => {
      const entry: WaitingWrite = {key: '', writes, resolve, reject};
      this.waiting.push(entry);
      this.next(() => {
        this.save(entry);
        this.tellWatchers();
      });
      this.next(() => this.send());
    });
  }

  watch(
    target: Target,
    includeMetadataChanges: boolean,
    onAnswer: (answer: Answer) => void,
    onError: (error: Error) => void,
  ): Unsubscribe {
    let last: Answer | undefined;
    let isOver = false;
    const stop = () => {
      isOver = true;
      this.watchers.delete(update);
    };
    const tell = (answer: Answer) => {
      if (isOver || (last && !isNews(last, answer, includeMetadataChanges))) return;
      last = answer;
      onAnswer(answer);
    };
    const update = () => {
      const failure = this.server.failureOf('read', pathOf(target));
      if (failure && failure.code !== 'unavailable') {
        stop();
        onError(failure);
        return;
      }
      if (failure) return tell(this.recall(target));
      const answer = this.ask(target);
      // From then on the server sends what changes.
      if (!last || last.fromCache) this.server.noteRead(pathOf(target), answer.documents.length);
      tell(answer);
    };
    this.next(() => {
      if (isOver) return;
      this.watchers.add(update);
      const cached = this.recall(target);
      if (cached.documents.length) tell(cached);
    });
    this.next(() => {
      if (!isOver) update();
    });
    return stop;
  }

  /** Runs with what the server holds; fails when that has changed before the writes arrive. */
  async transact<Result>(
    update: (read: (path: string) => Fields | null, write: (write: DocumentWrite) => void) => Promise<Result>,
  ) {
    await this.ready();
    const seen = new Map<string, Fields | null>();
    const writes: DocumentWrite[] = [];
    const check = (operation: 'read' | 'write', path: string) => {
      const failure = this.server.failureOf(operation, path);
      if (failure) throw failure;
    };
    const result = await update(
      path => {
        check('read', path);
        const fields = this.server.get(path);
        seen.set(path, fields);
        return fields;
      },
      write => writes.push(write),
    );
    for (const {path} of writes) check('write', path);
    for (const [path, fields] of seen) {
      if (this.server.get(path) !== fields)
        throw new DocumentDatabaseError('aborted', `${path} has changed.`);
    }
    this.commit(writes);
    return result;
  }

  async untilSent() {
    await this.ready();
    if (this.waiting.length) await this.sent.next();
  }

  /** What a new installation starts with: nothing read, nothing waiting. */
  async forget() {
    await this.ready();
    for (const {key} of this.waiting) this.saved.put(key, null);
    this.waiting = [];
    this.known.clear();
    this.tellWatchers();
  }

  /** Steps run one after another, the first when the server and the saved writes are there. */
  private next(step: () => void) {
    this.turns = this.ready()
      .then(step)
      .catch(error => crashReporter.recordError(error, 'localDocumentsStepFailed'));
  }

  /** Gets there before the first question, when it is called early. */
  ready() {
    return (this.turns ??= this.open());
  }

  private async open() {
    const waiting = this.saved.read(PREFIX);
    waiting.catch(() => undefined);
    for (const path of await this.server.open()) this.known.set(path, this.server.get(path));
    try {
      const entries = await waiting;
      this.waiting.unshift(
        ...entries.map(([key, text]) => ({key, writes: parseKept<DocumentWrite[]>(text) ?? []})),
      );
      this.writeCount = Number(entries.at(-1)?.[0].slice(PREFIX.length) ?? 0);
    } catch (error) {
      crashReporter.recordError(error, 'localDocumentsLoadFailed');
    }
    const wake = () => {
      this.next(() => this.tellWatchers());
      this.next(() => this.send());
    };
    this.server.changed.subscribe(wake);
    network.subscribe(wake);
    this.send();
  }

  private save(entry: WaitingWrite) {
    entry.key = PREFIX + String(++this.writeCount).padStart(12, '0');
    this.saved.put(entry.key, JSON.stringify(entry.writes));
  }

  /** Sends the waiting writes in their order, as far as the server can be reached. */
  private send() {
    for (let entry = this.waiting[0]; entry; entry = this.waiting[0]) {
      const failure = entry.writes.map(({path}) => this.server.failureOf('write', path)).find(Boolean);
      if (failure?.code === 'unavailable') return;
      this.waiting.shift();
      this.saved.put(entry.key, null);
      let refusal: unknown = failure;
      try {
        if (!failure) this.commit(entry.writes);
      } catch (error) {
        refusal = error;
      }
      this.tellWatchers();
      if (!refusal) entry.resolve?.();
      else if (entry.reject) entry.reject(refusal);
      else crashReporter.recordError(refusal, 'localDocumentsWriteRefused');
    }
    this.sent.emit();
  }

  private commit(writes: readonly DocumentWrite[]) {
    this.server.commit(writes);
    for (const {path} of writes) this.known.set(path, this.server.get(path));
  }

  private tellWatchers() {
    for (const update of [...this.watchers]) {
      try {
        update();
      } catch (error) {
        crashReporter.recordError(error, 'localDocumentsListenerFailed');
      }
    }
  }

  /** What the server answers. The cache takes it over, and what has changed of its own answer. */
  private ask(target: Target): Answer {
    const known = this.known.collection(target.collection);
    const served = this.server.collection(target.collection);
    const answer = this.answer(target, served, false);
    if ('id' in target) known.set(target.id, served.get(target.id) ?? null);
    else {
      this.server.noteQuery(target);
      for (const {id} of answer.documents) known.set(id, served.get(id) ?? null);
      const passes = toTest(target);
      for (const [id, fields] of known) {
        const current = served.get(id) ?? null;
        if (fields && fields !== current && passes(fields, id)) known.set(id, current);
      }
    }
    return answer;
  }

  /** What can be said without the server. */
  private recall = (target: Target) => this.answer(target, this.known.collection(target.collection), true);

  private answer(target: Target, base: DocumentMap, fromCache: boolean): Answer {
    const {documents, writtenIds} = this.withWaitingWrites(target.collection, base);
    const fields = 'id' in target && documents.get(target.id);
    const found = 'id' in target ? (fields ? [{id: target.id, fields}] : []) : runQuery(documents, target);
    const ids = 'id' in target ? [target.id] : found.map(({id}) => id);
    return {documents: found, fromCache, pendingIds: new Set(ids.filter(id => writtenIds.has(id)))};
  }

  private isKnown({collection, id}: {collection: string; id: string}) {
    const {documents} = this.withWaitingWrites(collection, this.known.collection(collection));
    return documents.has(id);
  }

  private withWaitingWrites(collection: string, base: DocumentMap) {
    const writtenIds = new Set<string>();
    let documents = base;
    for (const write of this.waiting.flatMap(({writes}) => writes)) {
      const {collection: written, id} = splitPath(write.path);
      if (written !== collection) continue;
      if (documents === base) documents = new Map(base);
      writtenIds.add(id);
      const existing = documents.get(id) ?? null;
      // An update of a document that isn't there shows nothing: only the server can tell what comes of it.
      if (existing || write.kind !== 'update') documents.set(id, applyWrite(write, existing, null));
    }
    return {documents, writtenIds};
  }
}

const pathOf = (target: Target) => ('id' in target ? `${target.collection}/${target.id}` : target.collection);

function isNews(last: Answer, answer: Answer, includeMetadataChanges: boolean) {
  const hasChanged =
    last.documents.length !== answer.documents.length ||
    last.documents.some(({id, fields}, index) => {
      const now = answer.documents[index]!;
      return id !== now.id || compareValues(fields, now.fields) !== 0;
    });
  const metadataOf = ({fromCache, pendingIds}: Answer) => [fromCache, ...pendingIds].join();
  return hasChanged || (includeMetadataChanges && metadataOf(last) !== metadataOf(answer));
}
