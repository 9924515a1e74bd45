import {getRowWindow, letRowsIn} from './rowWindow';

const toRows = (ids: string) => ids.split(' ').map(id => ({id}));
const rows = Array.from({length: 60}, (_, index) => ({id: `row ${index}`}));
const heightsOf = (list: readonly {id: string}[]) => new Map(list.map(({id}) => [id, 200]));
const view = {top: 0, height: 800};

test('what is in view comes at once, then a row at a time as far as the viewer soon looks', () => {
  const start = {top: 0, height: 700};
  expect(getRowWindow(rows, new Map(), start)).toMatchObject({from: 0, to: 4});
  const counts = [4, 5, 9, 10, 11].map(known => getRowWindow(rows, heightsOf(rows.slice(0, known)), view).to);
  expect(counts).toEqual([5, 6, 10, 10, 11]);
});

test('at rest the list draws farther ahead, and no more of what was passed by too fast to be drawn', () => {
  const getWindows = (known: typeof rows, top: number) =>
    [false, true].map(isResting => getRowWindow(rows, heightsOf(known), {top, height: 800}, isResting));
  expect(getWindows(rows.slice(0, 10), 0).map(({to}) => to)).toEqual([10, 11]);
  expect(getWindows(rows.slice(40), 8000).map(({from}) => from)).toEqual([34, 34]);
});

test('rows far behind the viewer leave their room to what is drawn', () => {
  const {from, to, before, after} = getRowWindow(rows, heightsOf(rows), {top: 6000, height: 800});
  expect({from, before}).toEqual({from: 14, before: 2800});
  expect(before + (to - from) * 200 + after).toBe(60 * 200);
  expect(getRowWindow([], new Map(), view)).toMatchObject({from: 0, to: 0, before: 0, after: 0});
});

test.each([
  ['in view, a late row comes below the screen', 'a b c d e f', 'a late b c d e f', 'a b c d late e f'],
  ['below the screen, it comes where it belongs', 'a b c d e f', 'a b c d e late f', 'a b c d e late f'],
  ['a row that has gone leaves its place', 'a b c d e f', 'a c d e f', 'a c d e f'],
  ['another order holds for all rows', 'a b c d e f', 'b a c d e f', 'b a c d e f'],
  ['other rows come as they are', 'a b c', 'x y', 'x y'],
])('%s', (_, shown, next, expected) => {
  const ordered = letRowsIn(toRows(shown), toRows(next), heightsOf(toRows(shown)), view);
  expect(ordered.map(({id}) => id).join(' ')).toBe(expected);
});
