import {type ValueCursor} from '#/core/records/ValueCursor';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {documentId, type FieldFilter, type Fields} from '#/platform/documents/DocumentDatabase';
import {documentControls} from '#/platform/local/documents/localDocuments';
import {networkControls} from '#/platform/network/network';
import {documentDatabase} from '#/platform/services';

import {FirestoreService} from './FirestoreService';
import {getLocalizationDocIds} from './getLocalizationDocIds';

const books: Record<string, Fields> = {
  a: {likes: 3, status: 'prod'},
  b: {likes: 1, status: 'stage'},
  c: {likes: 3, status: 'prod', id: 'own'},
  d: {likes: 2, status: 'prod'},
};
const byLikes = {fieldPath: 'likes', directionStr: 'desc'} as const;
const released: FieldFilter = {fieldPath: 'status', opStr: '==', value: 'prod'};
const ids = (records: readonly {id: string}[]) => records.map(({id}) => id).join(' ');

beforeAll(async () => {
  for (const [id, fields] of Object.entries(books)) {
    await documentControls.set(`books/${id}`, fields);
    await documentControls.set(`shelves/s/books/${id}`, fields);
    await documentControls.set(`shelves/s/rows/r/books/${id}`, fields);
  }
  await documentControls.set('books/a/localization/en', {name: 'A'});
  await documentControls.set('books/a/localization/de', {name: 'Ä'});
  await documentControls.set('books/a/localization/fr', {name: 'À'});
});

beforeEach(() => {
  networkControls.setOnline(true);
  appStateControls.set('active');
  crashReports.clear();
});

afterEach(async () => {
  documentControls.failReads(null);
  await clockControls.advance(0);
});

test('lists keep the released documents when they are ordered and not filtered', async () => {
  const inner = (...rest: [order?: typeof byLikes | null, filters?: FieldFilter[]]) =>
    FirestoreService.getInnerDocuments('shelves', 's', 'books', ...rest);
  const nested = (skipsStatus: boolean) =>
    FirestoreService.getNestedDocuments('shelves', 's', 'rows', 'r', 'books', byLikes, null, 3, skipsStatus);
  expect(ids(await inner())).toBe('a b own d');
  expect(ids(await inner(byLikes))).toBe('own a d');
  expect(ids(await inner(byLikes, [{...released, opStr: 'in', value: ['prod', 'stage']}]))).toBe('own a d b');
  expect(ids(await nested(false))).toBe('own a d');
  expect(ids(await nested(true))).toBe('own a d');
  expect(ids(await FirestoreService.getDocuments('books', [], byLikes, 4))).toBe('own a d b');
});

test('without a network, what was never read is unknown, not empty', async () => {
  const read = () => FirestoreService.getDocuments('unread', [], byLikes);
  networkControls.setOnline(false);
  await expect(read()).rejects.toMatchObject({code: 'unavailable'});
  networkControls.setOnline(true);
  expect(await read()).toEqual([]);
});

test('records carry the inner documents that were asked for', async () => {
  const localization = {en: {name: 'A'}, de: {name: 'Ä'}};
  const languages = getLocalizationDocIds('de');
  const filters: FieldFilter[] = [{fieldPath: documentId, opStr: 'in', value: ['a', 'x']}];
  const record = {id: 'a', ...books.a, localization};
  expect(await FirestoreService.getDocumentsByIds('books', filters, 'localization', languages)).toEqual([
    record,
  ]);
  expect(await FirestoreService.getDocumentById('books', 'a', 'localization', languages)).toEqual(record);
  const all = await FirestoreService.getDocumentById('books', 'a', 'localization');
  expect(all?.localization).toEqual({...localization, fr: {name: 'À'}});
  expect(await FirestoreService.getInnerDocumentById('books', 'a', 'localization', 'en')).toEqual({
    name: 'A',
  });
  const unfiltered = await FirestoreService.getDocuments('books', [], byLikes, 4, 'localization', languages);
  expect(unfiltered[1]).toEqual({id: 'a', ...books.a});
  expect(await FirestoreService.getDocumentById('books', 'x')).toBeNull();
  expect([getLocalizationDocIds('en'), getLocalizationDocIds('')]).toEqual([['en'], ['en']]);
});

test('lists that load at the same time share their inner documents, a later one reads them anew', async () => {
  const read = async () =>
    (await FirestoreService.getDocumentById('books', 'a', 'localization', ['fr']))?.localization;
  const [one, other] = await Promise.all([read(), read()]);
  expect(one).toEqual({fr: {name: 'À'}});
  expect(other).toBe(one);
  await documentControls.set('books/a/localization/fr', {name: 'Le A'});
  expect(await read()).toEqual({fr: {name: 'Le A'}});

  documentControls.failReads('permission-denied', 'books/a/localization');
  await expect(Promise.all([read(), read()])).rejects.toMatchObject({code: 'permission-denied'});
  documentControls.failReads(null);
  expect(await read()).toEqual({fr: {name: 'Le A'}});
});

test('pages follow each other without a gap, the first one counted', async () => {
  const shelf = {collectionName: 'shelves', docId: 's', subcollectionName: 'books'};
  const first = await FirestoreService.getDocumentsWithPagination(shelf, 2, null, byLikes, [released]);
  expect(first).toMatchObject({lastVisible: {value: 3, id: 'a'}, totalCount: 3, totalPages: 2});
  const second = await FirestoreService.getDocumentsWithPagination(shelf, 2, first.lastVisible, byLikes, [
    released,
  ]);
  expect(ids([...first.data, ...second.data])).toBe('own a d');
  expect(second).not.toHaveProperty('totalCount');
  const nothing = {collectionName: 'nothing'};
  expect(await FirestoreService.getDocumentsWithPagination(nothing, 2, null, byLikes)).toEqual({
    data: [],
    lastVisible: null,
    totalCount: 0,
    totalPages: 0,
  });

  const seen: {id: string}[] = [];
  let cursor: ValueCursor | null = null;
  do {
    const {data, nextCursor}: {data: {id: string}[]; nextCursor: ValueCursor | null} =
      await FirestoreService.getDocumentsWithValueCursor(shelf, 1, 'likes', 'asc', cursor);
    seen.push(...data);
    cursor = nextCursor;
  } while (cursor);
  expect(ids(seen)).toBe('b d a own');
});

test('writes: one batch over levels, updates of what exists, created once', async () => {
  const merge = {isMerge: true};
  await FirestoreService.actionBatchDocuments(
    {collection: 'history', docId: 'u', data: {visits: 1}, ...merge},
    {collection: 'series', docId: 'a', data: {last: 2}},
    {collection: 'episodes', docId: 'e', isUpdate: true},
  );
  expect(await documentControls.get('history/u/series/a')).toEqual({last: 2});
  expect(await documentControls.get('history/u/series/a/episodes/e')).toBeNull();
  await FirestoreService.actionBatchInnerDocuments('history', 'u', 'series', [
    {id: 'a', data: {first: 1}, ...merge},
    {id: 'b', data: {first: 1}},
  ]);
  expect(await documentControls.get('history/u/series/a')).toEqual({first: 1, last: 2});
  await FirestoreService.actionInnerDocument('history', 'u', 'series', {}, true, false, 'b');
  expect(await documentControls.get('history/u/series/b')).toBeNull();
  await expect(FirestoreService.actionDocument('history', 'nobody', {a: 1})).rejects.toMatchObject({
    code: 'not-found',
  });
  const create = (value: number) =>
    FirestoreService.getOrCreateInnerDocument('history', 'u', 'once', 'o', {value});
  expect([await create(1), await create(2)]).toEqual([{value: 1}, {value: 1}]);
});

describe('a server read without a connection', () => {
  const read = (waitMs?: number) => {
    const settled = jest.fn();
    const query = documentDatabase.collection('books');
    FirestoreService.getFromServer(query, waitMs).then(({docs}) => settled(docs.length), settled);
    return settled;
  };

  test('fails at once when the device is offline', async () => {
    networkControls.setOnline(false);
    const settled = read();
    await clockControls.advance(0);
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({code: 'unavailable'}));
    expect(crashReports.lines()).toEqual([]);
  });

  test('waits for the first answer that is not from the cache', async () => {
    await documentDatabase.collection('books').get();
    documentControls.failReads('unavailable');
    const settled = read();
    await clockControls.advance(0);
    await clockControls.advance(3_000);
    expect(settled).not.toHaveBeenCalled();
    documentControls.failReads(null);
    await clockControls.advance(0);
    expect(settled).toHaveBeenCalledWith(4);
    expect(crashReports.lines()).toEqual([expect.stringMatching(/^firestore_server_read waited_ms=30\d\d$/)]);
  });

  test('gives up after its wait in the foreground', async () => {
    documentControls.failReads('unavailable');
    const settled = read(1_000);
    await clockControls.advance(0);
    await clockControls.advance(900);
    appStateControls.set('background');
    await clockControls.advance(60_000);
    appStateControls.set('active');
    await clockControls.advance(900);
    expect(settled).not.toHaveBeenCalled();
    await clockControls.advance(200);
    expect(settled).toHaveBeenCalledWith(expect.objectContaining({code: 'unavailable'}));
    expect(crashReports.lines()).toEqual([expect.stringMatching(/gave_up_ms=6\d{4}$/)]);
  });
});

describe('listeners', () => {
  test('a document: what the server has, own writes once they are there, absence when it is certain', async () => {
    const onData = jest.fn();
    const onMissing = jest.fn();
    networkControls.setOnline(false);
    const stop = FirestoreService.listenForDocumentChanges('viewers', 'v', onData, onMissing);
    await clockControls.advance(0);
    expect(onMissing).not.toHaveBeenCalled();
    networkControls.setOnline(true);
    await clockControls.advance(0);
    expect(onMissing).toHaveBeenCalledTimes(1);

    networkControls.setOnline(false);
    const written = documentDatabase.doc('viewers/v').set({name: 'V'});
    await clockControls.advance(0);
    expect(onData).not.toHaveBeenCalled();
    networkControls.setOnline(true);
    await written;
    await clockControls.advance(0);
    expect(onData.mock.calls).toEqual([[{name: 'V'}]]);
    stop();
  });

  test('after errors the waits grow, and a snapshot brings them back; the first of a row is reported', async () => {
    const document = documentDatabase.doc('books/a');
    const subscribe = jest.spyOn(document, 'onSnapshot');
    jest.spyOn(documentDatabase, 'doc').mockReturnValueOnce(document);
    const tries = () => subscribe.mock.calls.length;
    documentControls.failReads('permission-denied');
    const onData = jest.fn();
    const stop = FirestoreService.listenForDocumentChanges('books', 'a', onData);
    const errors = () => crashReports.errors().length;
    await clockControls.advance(0);
    for (const [index, seconds] of [2, 4, 8, 16, 30, 30].entries()) {
      await clockControls.advance(seconds * 1_000 - 500);
      expect(tries()).toBe(index + 1);
      await clockControls.advance(500);
      expect(tries()).toBe(index + 2);
    }
    expect(errors()).toBe(1);
    documentControls.failReads(null);
    await clockControls.advance(30_000);
    expect(onData).toHaveBeenCalledTimes(1);
    documentControls.failReads('permission-denied');
    await clockControls.advance(0);
    await clockControls.advance(2_000);
    expect([errors(), tries()]).toEqual([2, 9]);
    stop();
    await clockControls.advance(60_000);
    expect(tries()).toBe(9);
  });

  test('an inner collection: the ids with the prefix, until the permission is gone', async () => {
    for (const id of ['ab', 'ab1', 'abz', 'ac']) await documentControls.set(`lists/l/items/${id}`, {id: 'x'});
    const onDocuments = jest.fn();
    FirestoreService.listenForInnerCollectionChanges('lists', 'l', 'items', onDocuments, 'ab');
    await clockControls.advance(0);
    expect(ids(onDocuments.mock.lastCall[0])).toBe('ab ab1 abz');
    documentControls.failReads('permission-denied');
    await clockControls.advance(60_000);
    expect(crashReports.errors()).toHaveLength(1);
  });
});
