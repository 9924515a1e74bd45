import {findCell} from './findCell';

const grid = {columns: 3, cellWidth: 50, cellHeight: 40, columnGap: 10, rowGap: 5};

test.each([
  ['the first cell', 0, 0, 0],
  ['the last column', 170, 39, 2],
  ['the second row', 60, 45, 4],
  ['between two columns', 55, 10, undefined],
  ['between two rows', 10, 43, undefined],
  ['left of the grid', -1, 10, undefined],
  ['right of it', 181, 10, undefined],
  ['above it', 10, -1, undefined],
])('%s', (_, x, y, index) => expect(findCell({x, y}, grid)).toBe(index));
