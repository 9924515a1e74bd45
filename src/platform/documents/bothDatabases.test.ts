/** @jest-environment node */
import {closeDatabases, documentDatabases, type TestDatabase} from '#tests/documentDatabases';

import {
  documentId,
  type DocumentSnapshot,
  type Fields,
  type Query,
  type QuerySnapshot,
} from './DocumentDatabase';
import {arrayUnion, deleteField, increment, serverTimestamp} from './fieldValues';
import {timestampFromMillis} from './Timestamp';

// The browser's client: that of the phone needs one.
jest.mock('../hosted/documents/firestoreSdk', () =>
  jest.requireActual('../hosted/documents/firestoreSdk.web'),
);

// An emulator takes its time to start on a busy machine.
jest.setTimeout(120_000);
afterAll(closeDatabases);

const films: Record<string, Fields> = {
  a: {likes: 5, status: 'prod', tags: ['love', 'secret'], date: '2026-01-03', info: {year: 2020}},
  ab: {likes: 9, status: 'stage', tags: ['crime'], date: ''},
  b: {likes: 5, status: 'prod', tags: [], date: '2026-01-01', info: {year: 2024}},
  c: {likes: 7, status: 'prod', date: null},
  d: {status: 'prod', tags: ['love'], date: '2026-01-02'},
  e: {likes: '6', status: 'Prod', tags: ['LOVE']},
};

/** By id in the order in which the database sorts them. */
const values: Record<string, unknown> = {
  v01: null,
  v02: false,
  v03: true,
  v04: NaN,
  v05: -1.5,
  v06: 3,
  v07: timestampFromMillis(0),
  v08: timestampFromMillis(5),
  v09: '',
  v10: 'B',
  v11: 'a',
  v12: 'ä',
  v13: '\uffee',
  v14: '😀',
  v15: [],
  v16: [1],
  v17: [1, 0],
  v18: [2],
  v19: {},
  v20: {a: 1},
  v21: {a: 1, b: 0},
  v22: {a: 2},
  v23: {b: 0},
};

const queries: [name: string, query: (all: Query) => Query, found: string][] = [
  ['everything, by id', all => all, 'a ab b c d e'],
  ['equality tells types and cases apart', all => all.where('status', '==', 'prod'), 'a b c d'],
  ['equality with nothing', all => all.where('date', '==', null), 'c'],
  ['ranges sort by their field and keep to its type', all => all.where('likes', '>', 4), 'a b c ab'],
  [
    'ranges follow the given direction',
    all => all.where('likes', '>=', 5).orderBy('likes', 'desc'),
    'ab c b a',
  ],
  ['!= needs the field and a value', all => all.where('date', '!=', ''), 'b d a'],
  ['in', all => all.where('status', 'in', ['stage', 'Prod']), 'ab e'],
  ['array-contains', all => all.where('tags', 'array-contains', 'love'), 'a d'],
  ['array-contains-any', all => all.where('tags', 'array-contains-any', ['love', 'crime']), 'a ab d'],
  ['ids', all => all.where(documentId, 'in', ['d', 'a', 'x']), 'a d'],
  ['ids with a prefix', all => all.where(documentId, '>=', 'a').where(documentId, '<', 'b'), 'a ab'],
  ['a field inside a map', all => all.where('info.year', '>', 2020), 'b'],
  ['two ranges', all => all.where('likes', '>', 5).where('date', '>=', ''), 'ab'],
  [
    'any of several filters',
    all =>
      all.where('status', '==', 'prod').whereAny([
        {fieldPath: 'likes', opStr: '==', value: 7},
        {fieldPath: 'date', opStr: '==', value: '2026-01-02'},
      ]),
    'c d',
  ],
  ['mixed types and missing fields in an order', all => all.orderBy('likes'), 'a b c ab e'],
  ['equal values by id, in the last direction', all => all.orderBy('likes', 'desc').limit(4), 'e ab c b'],
  ['two orders', all => all.orderBy('status', 'desc').orderBy('likes', 'asc'), 'ab a b c e'],
  ['after a value, equal ones skipped', all => all.orderBy('likes').startAfter(5).limit(2), 'c ab'],
  [
    'after a value and an id',
    all => all.orderBy('likes', 'desc').orderBy(documentId, 'desc').startAfter(5, 'b'),
    'a',
  ],
];

const idsOf = ({docs}: QuerySnapshot) => docs.map(({id}) => id).join(' ');

/** Waits until the condition holds; the test's own time-out ends it. */
async function until(holds: () => boolean) {
  while (!holds()) await new Promise(resolve => setTimeout(resolve, 5));
}

describe.each(documentDatabases)('%s', (_name, open) => {
  let catalogue: TestDatabase;
  beforeAll(async () => {
    catalogue = await open();
    const batch = catalogue.database.batch();
    for (const [id, fields] of Object.entries(films))
      batch.set(catalogue.database.doc(`films/${id}`), fields);
    for (const [id, value] of Object.entries(values))
      batch.set(catalogue.database.doc(`values/${id}`), {value});
    await batch.commit();
  });

  test.each(queries)('finds %s', async (_query, refine, found) => {
    const query = refine(catalogue.database.collection('films'));
    const snapshot = await query.get({source: 'server'});
    expect(idsOf(snapshot)).toBe(found);
    expect(await query.count()).toBe(snapshot.docs.length);
    // The cache knows all of it by now, and its answers are the device's own.
    expect(idsOf(await query.get({source: 'cache'}))).toBe(found);
  });

  test('refuses what is no query', async () => {
    const {database} = catalogue;
    const all = database.collection('films');
    const refused: (() => {get(): unknown})[] = [
      () => all.where('likes', 'in', Array.from({length: 31}, String)),
      () => all.where('likes', 'in', []),
      () => all.where('likes', '==', undefined),
      () => all.orderBy('likes').startAfter(1, 'a'),
      () => all.limit(0),
      () => database.collection('films//parts'),
      () => database.doc('films'),
    ];
    for (const ask of refused) await expect((async () => ask().get())()).rejects.toThrow();
  });

  test('sorts values of all types and gives them back as they were', async () => {
    const all = catalogue.database.collection('values').orderBy('value');
    const {docs} = await all.get({source: 'server'});
    expect(docs.map(({id}) => id)).toEqual(Object.keys(values));
    expect(docs.map(document => document.data().value)).toEqual(Object.values(values));
    const following = await all.startAfter(docs[7]!).limit(2).get();
    expect(idsOf(following)).toBe('v09 v10');
    expect(idsOf(await all.where('value', '>', 'a').get())).toBe('v12 v13 v14');
  });

  test('sets, merges and updates', async () => {
    const {database} = catalogue;
    const user = database.doc('users/u');
    const missing = await user.get();
    expect([missing.exists, missing.data()]).toEqual([false, undefined]);
    await expect(user.update({name: 'Rosa'})).rejects.toMatchObject({code: 'not-found'});

    const steps: [write: () => Promise<void>, expected: Fields][] = [
      [() => user.set({a: {x: 1, y: 2}, n: 1, old: 1}), {a: {x: 1, y: 2}, n: 1, old: 1}],
      [() => user.set({a: {y: 3, z: {}}, old: deleteField()}, {merge: true}), {a: {x: 1, y: 3, z: {}}, n: 1}],
      [() => user.update({'a.x': 5, n: increment(2)}), {a: {x: 5, y: 3, z: {}}, n: 3}],
      [() => user.update({a: {w: 1}, list: arrayUnion('p', 'q', 'p')}), {a: {w: 1}, n: 3, list: ['p', 'q']}],
      [
        () => user.update({'a.w': deleteField(), list: arrayUnion('q', 'r')}),
        {a: {}, n: 3, list: ['p', 'q', 'r']},
      ],
      [() => user.set({list: increment(1), text: 'x'}, {merge: true}), {a: {}, n: 3, list: 1, text: 'x'}],
      [() => user.set({only: new Date(1500)}), {only: {seconds: 1, nanoseconds: 500_000_000}}],
    ];
    for (const [write, expected] of steps) {
      await write();
      expect((await user.get({source: 'server'})).data()).toEqual(expected);
    }
    await user.delete();
    expect((await user.get()).exists).toBe(false);
  });

  test('refuses what it cannot store, and a batch as a whole', async () => {
    const {database} = catalogue;
    const user = database.doc('users/v');
    const refused: (() => Promise<void>)[] = [
      () => user.set({a: undefined}),
      () => user.set({a: [[1]]}),
      () => user.set({a: deleteField()}),
      () => user.set({__a__: 1}),
      () => user.update({a: {b: deleteField()}}),
      () => user.set({a: [serverTimestamp()]}),
    ];
    for (const write of refused) await expect(write()).rejects.toMatchObject({code: 'invalid-argument'});
    const batch = database.batch();
    batch.set(user, {a: 1});
    batch.update(database.doc('users/nobody'), {a: 1});
    await expect(batch.commit()).rejects.toMatchObject({code: 'not-found'});
    expect((await user.get()).exists).toBe(false);
  });

  test('runs a transaction again when another device was faster', async () => {
    const {database, writeElsewhere} = await open();
    const series = database.doc('series/a');
    await series.set({likes: 1});
    let runs = 0;
    const before = await database.runTransaction(async transaction => {
      const {likes} = (await transaction.get(series)).data() as {likes: number};
      if (++runs === 1) await writeElsewhere('series/a', {likes: 50});
      transaction.update(series, {likes: likes + 1});
      return likes;
    });
    const {likes} = (await series.get({source: 'server'})).data() as {likes: number};
    expect([before, likes]).toEqual([50, 51]);
  });

  test('offline it knows what was read, shows writes at once and sends them in their order', async () => {
    const {database, setOnline, writeElsewhere} = await open();
    await writeElsewhere('series/a', {likes: 1});
    await writeElsewhere('series/b', {likes: 2});
    await database.doc('series/a').get();
    await setOnline(false);

    const series = database.collection('series');
    const isUnavailable = {code: 'unavailable'};
    const known = await series.get();
    expect([idsOf(known), known.metadata.fromCache]).toEqual(['a', true]);
    await expect(database.doc('series/b').get()).rejects.toMatchObject(isUnavailable);
    await expect(database.doc('series/b').get({source: 'cache'})).rejects.toMatchObject(isUnavailable);
    await expect(database.doc('series/a').get({source: 'server'})).rejects.toMatchObject(isUnavailable);
    await expect(series.get({source: 'server'})).rejects.toMatchObject(isUnavailable);

    const answered: string[] = [];
    const user = database.doc('users/u');
    const writes = [
      user.set({visits: 1, old: true}),
      user.update({visits: increment(2), 'shown.intro': true, old: deleteField()}),
      database.doc('users/nobody').update({visits: 1}),
      user.set({at: serverTimestamp(), seen: arrayUnion('a')}, {merge: true}),
    ].map((write, index) =>
      write.then(
        () => answered.push(`${index} written`),
        ({code}) => answered.push(`${index} ${code}`),
      ),
    );
    const snapshot = await user.get();
    expect(snapshot.data()).toEqual({visits: 3, shown: {intro: true}, seen: ['a'], at: null});
    expect(snapshot.metadata).toEqual({fromCache: true, hasPendingWrites: true});
    expect(answered).toEqual([]);

    const sent = database.waitForPendingWrites();
    await setOnline(true);
    await Promise.all([sent, ...writes]);
    expect(answered).toEqual(['0 written', '1 written', '2 not-found', '3 written']);
    const written = await user.get({source: 'server'});
    expect(written.data()).toEqual({
      visits: 3,
      shown: {intro: true},
      seen: ['a'],
      at: {seconds: expect.any(Number), nanoseconds: expect.any(Number)},
    });
    expect(written.metadata).toEqual({fromCache: false, hasPendingWrites: false});
  });

  test('tells listeners the known state, own writes and what others change', async () => {
    const {database, setOnline, writeElsewhere} = await open();
    await writeElsewhere('series/a', {likes: 1});
    await writeElsewhere('series/b', {likes: 2});
    await database.doc('series/a').get();
    const told: Record<'all' | 'data' | 'query', string[]> = {all: [], data: [], query: []};
    const note = (name: keyof typeof told) => (snapshot: DocumentSnapshot | QuerySnapshot) => {
      const data = 'docs' in snapshot ? idsOf(snapshot) : String(snapshot.data()?.likes);
      const {fromCache, hasPendingWrites} = snapshot.metadata;
      told[name].push(`${data}${fromCache ? ' cached' : ''}${hasPendingWrites ? ' pending' : ''}`);
    };
    const fail = (error: Error) => told.all.push(error.message);
    /** Waits for the last word of each; what comes before it depends on when the server answers. */
    const reach = async (all: string, data: string, query: string) => {
      await until(
        () =>
          [all, data, query].join() ===
          Object.values(told)
            .map(list => list.at(-1))
            .join(),
      );
    };
    const withMetadata = {includeMetadataChanges: true};
    const stop = database.doc('series/a').onSnapshot(withMetadata, note('all'), fail);
    database.doc('series/a').onSnapshot({includeMetadataChanges: false}, note('data'), fail);
    database.collection('series').where('likes', '>', 1).onSnapshot(withMetadata, note('query'), fail);
    await reach('1', '1 cached', 'b');
    expect(told).toMatchObject({all: ['1 cached', '1'], data: ['1 cached']});

    await database.doc('series/a').set({likes: 3});
    await reach('3', '3 pending', 'b a');
    expect(told.all).toContain('3 pending');
    expect(told.query).toContain('b a pending');

    await setOnline(false);
    await reach('3 cached', '3 pending', 'b a cached');
    await writeElsewhere('series/a', null);
    await setOnline(true);
    await reach('undefined', 'undefined', 'b');
    stop();
    await writeElsewhere('series/a', {likes: 9});
    await reach('undefined', '9', 'b a');
  });
});
