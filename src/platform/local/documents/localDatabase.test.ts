import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {type Fields} from '#/platform/documents/DocumentDatabase';
import {arrayUnion, deleteField, increment} from '#/platform/documents/fieldValues';
import {networkControls} from '#/platform/network/network';

import {createDocumentDatabase} from './createDocumentDatabase';
import {createSavedEntries} from './createSavedEntries';
import {LocalDocumentClient} from './LocalDocumentClient';
import {type LoadDemo, LocalDocumentServer} from './LocalDocumentServer';

const demo: Record<string, Fields> = {
  'series/a': {likes: 1},
  'series/b': {likes: 2},
  'series/a/localization/de': {name: 'A'},
};
let installations = 0;

/** Starts the app's database; with the entries of an earlier start it is a restart. */
function start(
  saved = createSavedEntries(`test${++installations}`),
  load: LoadDemo = async () => ({'': () => demo}),
) {
  const server = new LocalDocumentServer(load, saved);
  const client = new LocalDocumentClient(server, saved);
  return {saved, server, client, database: createDocumentDatabase(client)};
}

const settled = () => new Promise(resolve => setTimeout(resolve));
const isUnavailable = {code: 'unavailable'};

beforeEach(() => networkControls.setOnline(true));

test('offline, only what was read before is there, and only for who accepts it', async () => {
  const {database, server} = start();
  await database.doc('series/a').get();
  server.commit([{kind: 'update', path: 'series/a', fields: {likes: 10}}]);
  const cached = await database.doc('series/a').get({source: 'cache'});
  expect(cached.data()).toEqual({likes: 1});

  networkControls.setOnline(false);
  const series = database.collection('series');
  const snapshot = await series.get();
  expect(snapshot.docs.map(({id}) => id)).toEqual(['a']);
  expect(snapshot.metadata.fromCache).toBe(true);
  await expect(database.doc('series/b').get()).rejects.toMatchObject(isUnavailable);
  await expect(database.doc('series/a').get({source: 'server'})).rejects.toMatchObject(isUnavailable);
  await expect(series.get({source: 'server'})).rejects.toMatchObject(isUnavailable);
  await expect(series.count()).rejects.toMatchObject(isUnavailable);
  const reading = database.runTransaction(transaction => transaction.get(database.doc('series/a')));
  await expect(reading).rejects.toMatchObject(isUnavailable);

  networkControls.setOnline(true);
  expect((await database.doc('series/a').get()).data()).toEqual({likes: 10});
  await database.doc('series/a').delete();
  expect((await series.get()).docs.map(({id}) => id)).toEqual(['b']);
  expect((await database.collection('series/a/localization').get()).empty).toBe(false);
});

test('what viewers did keeps its dates from start to start', async () => {
  const load: LoadDemo = async (now, since) => ({'': () => ({'users/u': {now, since}})});
  const {saved, database} = start(undefined, load);
  const first = (await database.doc('users/u').get()).data()!;
  await clockControls.advance(60_000);
  const second = (await start(saved, load).database.doc('users/u').get()).data()!;
  expect(second.since).toBe(first.since);
  expect(second.now).toBeGreaterThanOrEqual(Number(first.now) + 60_000);
});

test('writes made offline show at once, survive a restart and reach the server in their order', async () => {
  const {database, saved, server} = start();
  networkControls.setOnline(false);
  const user = database.doc('users/u');
  const answered = jest.fn();
  void user.set({visits: 1, old: true}).then(answered);
  void user.update({visits: increment(2), 'shown.intro': true, old: deleteField()});
  const batch = database.batch();
  batch.set(database.doc('users/u/savedSeries/a'), {id: 'a'});
  batch.set(user, {seen: arrayUnion('a', 'b'), shown: {end: true}}, {merge: true});
  void batch.commit();
  const written = {visits: 3, seen: ['a', 'b'], shown: {intro: true, end: true}};
  const snapshot = await user.get();
  expect(snapshot.data()).toEqual(written);
  expect(snapshot.metadata).toEqual({fromCache: true, hasPendingWrites: true});
  await settled();
  expect(answered).not.toHaveBeenCalled();
  expect(server.get('users/u')).toBeNull();

  const restarted = start(saved);
  expect((await restarted.database.doc('users/u').get()).data()).toEqual(written);
  void restarted.database.doc('users/u').update({seen: arrayUnion('b', 'c')});
  await settled();
  networkControls.setOnline(true);
  await settled();
  expect(restarted.server.get('users/u')).toEqual({...written, seen: ['a', 'b', 'c']});
  expect(restarted.server.get('users/u/savedSeries/a')).toEqual({id: 'a'});

  networkControls.setOnline(false);
  const third = start(saved);
  expect((await third.database.doc('users/u').get()).metadata.hasPendingWrites).toBe(false);
});

test('a refused write changes nothing and fails for its caller', async () => {
  const {database, server} = start();
  const batch = database.batch();
  batch.update(database.doc('series/a'), {likes: 100});
  batch.update(database.doc('series/missing'), {likes: 100});
  await expect(batch.commit()).rejects.toMatchObject({code: 'not-found'});
  expect((await database.doc('series/a').get()).data()).toEqual({likes: 1});

  server.fail('write', 'permission-denied', 'users/');
  await expect(database.doc('users/u').set({})).rejects.toMatchObject({code: 'permission-denied'});
  await database.doc('series/a').set({likes: 5});
  await expect(database.doc('series/a').set({likes: undefined})).rejects.toMatchObject({
    code: 'invalid-argument',
  });
  await expect(database.doc('series/a').update({'__proto__.polluted': 1})).rejects.toThrow('reserved');
});

test('what was written comes back without the one text that is damaged, and a refused store costs nothing else', async () => {
  const {saved, database} = start();
  await database.doc('users/u').set({visits: 1});
  saved.put('document/users/v', '{"visits":');
  const later = start(saved).database;
  expect((await later.collection('users').get()).docs.map(({id}) => id)).toEqual(['u']);

  const refused = {read: () => Promise.reject(new Error('refused')), put: () => undefined};
  expect((await start(refused).database.collection('series').get()).docs).toHaveLength(2);
});

test('without its demo data the database reports that and starts empty', async () => {
  crashReports.clear();
  const {database} = start(undefined, () => Promise.reject(new Error('broken file')));
  expect((await database.collection('series').get()).empty).toBe(true);
  expect(crashReports.errors()).toMatchObject([{error: {message: 'broken file'}}]);
});
