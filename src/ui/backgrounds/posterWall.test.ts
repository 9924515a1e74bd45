/*
 * Pins down the wall's arithmetic: how many columns and posters a window gets, and the order in
 * which covers are dealt.
 */
import {updateDimensions} from '#/core/scaling/scaling';

import {buildPosterColumns, getColumnsCount, getPostersPerColumn} from './posterWall';

test('the wall fills wide windows with more columns', () => {
  // Poster pitches depend on the scaling, so the dimensions must be set before the counts are
  // taken.
  updateDimensions(1280, 1000);
  expect([375, 768, 1024, 1280, 1600].map(getColumnsCount)).toEqual([4, 7, 9, 11, 12]);
  expect(
    [4, 7, 7, 7].map((columns, index) => getPostersPerColumn(columns, [400, 400, 10, 4000][index]!)),
  ).toEqual([8, 4, 3, 8]);
});

test('each series comes once before any comes again', () => {
  const cover = (id: number, type = 'video') => ({type, videoId: `${id}`, coverUrl: `cover${id}`});
  const columns = buildPosterColumns({
    sectionItems: {
      a: {data: [cover(0), cover(1), cover(9, 'banner')]},
      b: {data: [cover(1), {type: 'video'}]},
    },
    newSeries: [cover(0), cover(2)],
    columnsCount: 2,
    postersPerColumn: 2,
  });
  // The banner and the item without an id drop out, and repeats of 0 and 1 merge. Three covers
  // remain for four places, so the last wraps to `cover0`.
  expect(columns).toEqual([
    ['cover0', 'cover1'],
    ['cover2', 'cover0'],
  ]);
});
