import {type SeriesCard} from '#/features/catalogue/cards/SeriesCard';

import {
  getMasonryTags,
  getReadyPrefixLength,
  getTagRows,
  measureMasonryCards,
  toMasonryRows,
} from './masonry';

test.each([
  [[], 1],
  [[200], 1],
  [[50, 45], 1],
  [[50, 46], 2],
])('chips %j take %d rows of 100', (widths, rows) => {
  expect(getTagRows(widths, 100, 4)).toBe(rows);
});

const items = [2, 1, 1, 2, 2, 1, 2].map(
  (rows, index) =>
    ({
      videoId: String(index),
      name: '',
      coverUrl: '',
      tagTitles: ['', 'a', 'b', 'c'].slice(0, rows + 1),
    }) as SeriesCard,
);
const lay = (columns: number, count = items.length, isComplete = true) => {
  const cards = measureMasonryCards(items.slice(0, count), {
    getTags: getMasonryTags,
    getTagRows: ({length}) => (length === 2 ? 2 : 1),
    getHeight: rows => (rows === 2 ? 302 : 278),
  });
  return toMasonryRows(cards, {columns, gap: 8, isComplete});
};

test('cards fill their columns without holes or overlaps, and the columns stay nearly even', () => {
  const lines = lay(2);
  const ends = [0, 0];
  let top = 0;
  for (const {cards, height} of lines) {
    for (const card of cards) {
      expect(top + card.top).toBe(ends[card.column]);
      ends[card.column] = ends[card.column]! + card.height + 8;
    }
    expect(Math.abs(ends[0]! - ends[1]!)).toBeLessThanOrEqual(cards.length === 2 ? 24 : 400);
    top += height;
  }
  expect(top).toBe(Math.max(...ends));
  expect(lines.flatMap(({cards}) => cards.map(({index}) => index)).sort()).toEqual([0, 1, 2, 3, 4, 5, 6]);
});

test('further cards leave those in place that are drawn', () => {
  const before = lay(3, 5, false);
  expect(before).toHaveLength(1);
  const after = lay(3);
  expect(after.map(({cards}) => cards.length)).toEqual([3, 3, 1]);
  expect(after[0]!.cards).toEqual(before[0]!.cards);
  expect(lay(3)[1]).toBe(after[1]);
});

test('cards wait for the texts of those before them', () => {
  expect(getReadyPrefixLength([1, 0, 1], Boolean)).toBe(1);
  expect(getReadyPrefixLength([1, 1], Boolean)).toBe(2);
});
