/*
 * Checks where the app's own rows land among the server's sections, which sections move to the
 * front, and how cards are cut into grid rows. Sections are written as words in a string and
 * compared as such, so that each case shows the order at a glance.
 */
import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';

import {
  convertArrayToChunks,
  reorderSectionsForAbcTest,
  withAiSeries,
  withKelvoranSection,
  withShortsBanner,
} from './sectionOrder';

const types: Record<string, EListType> = {
  new: EListType.LIST,
  newer: EListType.NEW_SERIES,
  more: EListType.LIST_VERTICAL,
  chart: EListType.TOP_CHART_LIST,
  chart2: EListType.TOP_CHART_LIST_2ROWS,
  continue: EListType.CONTINUE_WATCHING,
  gold: EListType.GOLD_EXCLUSIVE_SECTION,
};
/**
 * Splitting an empty string gives one empty word, which the filter drops to make an empty list.
 * Ids without an entry in the table become plain lists.
 */
const sections = (ids: string) =>
  ids
    .split(' ')
    .filter(Boolean)
    .map(id => ({sectionDataId: id, sectionType: types[id] ?? EListType.LIST}) as SectionData);
const ids = (list: readonly SectionData[]) => list.map(({sectionDataId}) => sectionDataId).join(' ');

// Without new releases the shorts banner goes to the end, while the other two rows go above the
// vertical section.
test.each([
  ['', 'shorts_banner', 'kelvoran', 'ai_series'],
  [
    'a new newer more',
    'a shorts_banner new newer more',
    'a new kelvoran newer more',
    'a ai_series new newer more',
  ],
  ['a more b', 'a more b shorts_banner', 'a kelvoran more b', 'a ai_series more b'],
  ['a b', 'a b shorts_banner', 'a b kelvoran', 'a b ai_series'],
])('the rows that the app adds to "%s"', (server, shorts, creator, ai) => {
  expect(ids(withShortsBanner(sections(server)))).toBe(shorts);
  expect(ids(withKelvoranSection(sections(server)))).toBe(creator);
  expect(ids(withAiSeries(sections(server)))).toBe(ai);
});

test('what most viewers come for moves to the front', () => {
  const reorder = (server: string) => ids(reorderSectionsForAbcTest(sections(server)));
  // Only the first chart moves up; the second one stays with the rest, between a and b.
  expect(reorder('a gold chart2 chart b new continue trending')).toBe(
    'trending chart2 new continue gold a chart b',
  );
  expect(reorder('a b more')).toBe('a b more');
});

test('cards fill the rows of the grid', () => {
  // The fifth card has an empty id. It opens the third row, which is therefore named by its
  // position, 2 * 2 = 4.
  const items = Array.from('abcd fg', id => ({videoId: id.trim(), originalName: id}) as SectionItem);
  const rows = convertArrayToChunks(items, 2);
  expect(rows.map(({data}) => data.length)).toEqual([2, 2, 2, 1]);
  expect(rows.map(({sectionDataId}) => sectionDataId)).toEqual(['a', 'c', 'vertical-row-4', 'g']);
  expect(rows.map(({isFirst, rowIndex}) => [isFirst, rowIndex])[3]).toEqual([false, 3]);
});
