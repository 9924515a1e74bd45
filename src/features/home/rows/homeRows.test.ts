import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionItem} from '#/core/records/SectionItem';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createAppStore} from '#/shell/store/createAppStore';

import {selectHomeRows} from './homeRows';

const sections = [
  ['banner', EListType.BANNER],
  ['continue', EListType.CONTINUE_WATCHING],
  ['new', EListType.NEW_SERIES],
  ['tonight', EListType.BANNER],
  ['wall', 'POSTER_WALL' as EListType],
  ['trending', EListType.LIST],
  ['more', EListType.LIST_VERTICAL],
] as const;

const {store} = createAppStore();
const state = store.getState();
const data = ['a', 'b', 'c'].map(videoId => ({videoId}) as SectionItem);
const home = {
  ...state,
  MainScreen: {
    ...state.MainScreen,
    sectionsData: sections.map(([sectionDataId, sectionType], order) => ({
      sectionDataId,
      sectionType,
      order,
      title: '',
      originalTitle: '',
    })),
    sectionItems: {more: {isLoading: false, totalCount: 9, data}},
  },
};
const watched = {...home, WatchHistory: {...state.WatchHistory, allIds: ['a']}};
const rows = (from: typeof home, isReordered: boolean) =>
  selectHomeRows(from, {columns: 2, isReordered}).map(({id, kind}) => `${kind.name}: ${id}`);

test('each section has its kind of row; what has nothing to show has none, and cards keep their numbers', () => {
  const grid = ['grid: more a', 'grid: more c'];
  expect(rows(home, false)).toEqual([
    'section: new',
    'banner: tonight',
    'section: wall',
    'popularNow: trending',
    ...grid,
  ]);
  expect(rows(watched, true)).toEqual([
    'popularNow: trending',
    'section: new',
    'continueWatching: continue',
    'banner: tonight',
    'section: wall',
    ...grid,
  ]);
  // A row that comes later must not rename the cards of the others.
  const prefix = (from: typeof home) =>
    selectHomeRows(from, {columns: 2, isReordered: false}).find(({id}) => id === 'new')?.testIdSectionPrefix;
  const aiSeries = {...home, AiSeries: {...state.AiSeries, series: [{videoId: 'a'} as SeriesRecord]}};
  expect(rows(aiSeries, false).slice(0, 2)).toEqual(['aiSeries: ai_series', 'section: new']);
  // Without the home document it would stand there alone, as if it were all.
  const unread = {...aiSeries, MainScreen: {...aiSeries.MainScreen, sectionsData: []}};
  expect(rows(unread, false)).toEqual([]);
  const prefixes = [home, watched, aiSeries].map(prefix);
  expect(prefixes).toEqual(['section_2_book', 'section_2_book', 'section_2_book']);
});
