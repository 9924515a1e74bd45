import {documentId, type Query} from '#/platform/documents/DocumentDatabase';

import {createDocumentDatabase} from './createDocumentDatabase';
import {createSavedEntries} from './createSavedEntries';
import {LocalDocumentClient} from './LocalDocumentClient';
import {LocalDocumentServer} from './LocalDocumentServer';

const films = {
  a: {likes: 5, status: 'prod', tags: ['love', 'secret'], date: '2026-01-03', info: {year: 2020}},
  ab: {likes: 9, status: 'stage', tags: ['crime'], date: ''},
  b: {likes: 5, status: 'prod', tags: [], date: '2026-01-01', info: {year: 2024}},
  c: {likes: 7, status: 'prod', date: null},
  d: {status: 'prod', tags: ['love'], date: '2026-01-02'},
  e: {likes: '6', status: 'Prod', tags: ['LOVE']},
};

const saved = createSavedEntries('queries');
const server = new LocalDocumentServer(
  async () => ({
    films: () => Object.fromEntries(Object.entries(films).map(([id, fields]) => [`films/${id}`, fields])),
  }),
  saved,
);
const database = createDocumentDatabase(new LocalDocumentClient(server, saved));
const all = database.collection('films');
const last = () => database.doc('films/a').get();

const cases: [name: string, query: () => Query | Promise<Query>, found: string][] = [
  ['everything, by id', () => all, 'a ab b c d e'],
  ['equality tells types and cases apart', () => all.where('status', '==', 'prod'), 'a b c d'],
  ['ranges sort by their field and keep to its type', () => all.where('likes', '>', 4), 'a b c ab'],
  [
    'ranges follow the given direction',
    () => all.where('likes', '>=', 5).orderBy('likes', 'desc'),
    'ab c b a',
  ],
  ['!= needs the field and a value', () => all.where('date', '!=', ''), 'b d a'],
  ['in', () => all.where('status', 'in', ['stage', 'Prod']), 'ab e'],
  ['array-contains-any', () => all.where('tags', 'array-contains-any', ['love', 'crime']), 'a ab d'],
  ['ids', () => all.where(documentId, 'in', ['d', 'a', 'x']), 'a d'],
  ['ids with a prefix', () => all.where(documentId, '>=', 'a').where(documentId, '<', 'b'), 'a ab'],
  ['a field inside a map', () => all.where('info.year', '>', 2020), 'b'],
  [
    'any of several filters',
    () =>
      all.where('status', '==', 'prod').whereAny([
        {fieldPath: 'likes', opStr: '==', value: 7},
        {fieldPath: 'date', opStr: '==', value: '2026-01-02'},
      ]),
    'c d',
  ],
  ['mixed types and missing fields in an order', () => all.orderBy('likes'), 'a b c ab e'],
  ['texts by code units', () => all.orderBy('status').limit(2), 'e a'],
  ['equal values by id, in the last direction', () => all.orderBy('likes', 'desc').limit(4), 'e ab c b'],
  ['two orders', () => all.orderBy('status', 'desc').orderBy('likes', 'asc'), 'ab a b c e'],
  ['after a document', async () => all.orderBy('likes').startAfter(await last()), 'b c ab e'],
  ['after a value, equal ones skipped', () => all.orderBy('likes').startAfter(5).limit(2), 'c ab'],
  [
    'after a value and an id',
    () => all.orderBy('likes', 'desc').orderBy(documentId, 'desc').startAfter(5, 'b'),
    'a',
  ],
];

test.each(cases)('%s', async (_name, query, found) => {
  const target = await query();
  const snapshot = await target.get({source: 'server'});
  expect(snapshot.docs.map(({id}) => id).join(' ')).toBe(found);
  expect(await target.count()).toBe(snapshot.docs.length);
});

test('a query that the server would refuse fails with a clear error', () => {
  const ids = Array.from({length: 31}, (_, index) => String(index));
  const refused: [() => unknown, RegExp][] = [
    [() => all.where('likes', '~' as '==', 1), /Unknown query operator: "~"/],
    [() => all.where('likes', 'in', ids), /1 to 30/],
    [() => all.where('likes', '==', undefined), /likes is undefined/],
    [() => all.orderBy('likes').startAfter(1, 'a'), /more values/],
    [() => database.collection('films//parts'), /Invalid path/],
    [() => database.doc('films'), /Invalid path/],
  ];
  for (const [run, message] of refused) expect(run).toThrow(message);
});
