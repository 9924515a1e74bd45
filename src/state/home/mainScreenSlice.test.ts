import {type UnknownAction} from '@reduxjs/toolkit';

import {EListType} from '#/core/constants/enumerations/EListType';
import {type SectionData} from '#/core/records/SectionData';
import {type SectionItem} from '#/core/records/SectionItem';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {replay} from '#/core/store/replay';
import {type RootState} from '#/core/store/RootState';
import {clearUserReducer} from '#/state/profile/accountActions';

import {
  getAiMainScreenRecommendedSeriesRequest,
  getExclusiveSeriesRequest,
  getMainScreenRequest,
  getSectionItemsByIdRequest,
  type LikesPage,
} from './mainScreenRequests';
import {selectorIsSectionItemsRequestDue} from './mainScreenSelectors';
import {mainScreenReducer, shuffleSectionItemsAboveLikesThreshold} from './mainScreenSlice';

const reduce = (...actions: UnknownAction[]) => replay(mainScreenReducer, ...actions);

const item = (videoId: string, likes = 0): SectionItem => ({
  videoId,
  likes,
  name: videoId,
  coverUrl: '',
  order: 0,
  type: 'video',
});

const ask = (page: number) => ({sectionDataId: 'new', page, limit: 8});
const itemsPage = (page: number, items: SectionItem[]) =>
  getSectionItemsByIdRequest.fulfilled(
    {
      sectionDataId: 'new',
      page,
      totalCount: page === 0 ? 3 : null,
      currentSize: items.length,
      data: items,
      lastDocOrder: 0,
    },
    ask(page),
  );

const documentWith = (...sectionsData: SectionData[]) =>
  getMainScreenRequest.fulfilled(
    {
      mainScreenCacheKey: '',
      mainScreenId: 'home',
      lang: 'en',
      viewerLanguage: 'en',
      sectionsTotalCount: sectionsData.length,
      sectionsData,
      newSections: [],
    },
    'home',
  );

test('a section adds its pages up, and starts anew with its first one', () => {
  const pages = [itemsPage(0, [item('a'), item('b')]), itemsPage(1, [item('b'), item('c')])];
  const section = reduce(...pages).sectionItems.new;
  expect(section?.data?.map(({videoId}) => videoId)).toEqual(['a', 'b', 'c']);
  expect(section).toMatchObject({totalCount: 3, currentSize: 4, isLoading: false});
  expect(reduce(...pages, itemsPage(0, [item('a')])).sectionItems.new?.currentSize).toBe(1);
});

test('failures count only while a section is empty, and an answer for a former document leaves no trace', () => {
  const fail = getSectionItemsByIdRequest.rejected('offline', ask(0));
  expect(reduce(fail, fail).sectionItemsFailedAttempts.new).toBe(2);
  expect(reduce(fail, itemsPage(0, [item('a')]), fail).sectionItemsFailedAttempts).toEqual({});

  const state = reduce(
    getSectionItemsByIdRequest.pending(ask(0)),
    documentWith(),
    getSectionItemsByIdRequest.dropped(ask(0)),
  );
  expect(state.sectionItems).toEqual({});
});

test('a new home document keeps the cards of the former one until its own are there', () => {
  const section = {sectionDataId: 'new', originalTitle: '', title: '', sectionType: EListType.LIST, order: 1};
  const load = documentWith(section);
  const look = (...actions: UnknownAction[]) => {
    const MainScreen = reduce(...actions);
    return {
      cards: MainScreen.sectionItems.new?.data?.map(({videoId}) => videoId),
      isDue: selectorIsSectionItemsRequestDue({MainScreen} as RootState, 'new'),
    };
  };
  const reloaded = [
    load,
    itemsPage(0, [item('a'), item('b')]),
    getSectionItemsByIdRequest.pending(ask(1)),
    load,
  ];
  expect(look(...reloaded)).toEqual({cards: ['a', 'b'], isDue: true});
  const asking = getSectionItemsByIdRequest.pending(ask(0));
  expect(look(...reloaded, asking)).toEqual({cards: ['a', 'b'], isDue: false});
  expect(look(...reloaded, asking, itemsPage(0, [item('c')]))).toEqual({cards: ['c'], isDue: false});
});

test('exclusives begin anew with each home document, and pages follow only the list that they continue', () => {
  const series = (videoId: string) => ({id: videoId, videoId}) as SeriesRecord;
  const page = (...videoIds: string[]): LikesPage => ({
    data: videoIds.map(series),
    currentCountUnfiltered: videoIds.length,
    totalCount: 4,
    lastVisibleSeriesData: videoIds.length > 0 ? {likes: 1, id: videoIds.at(-1) ?? ''} : null,
  });
  const first = getExclusiveSeriesRequest.fulfilled(page('a', 'b'), {});
  const second = getExclusiveSeriesRequest.fulfilled(page('b', 'c'), {
    lastVisibleSeriesData: {likes: 1, id: 'b'},
  });
  const held = (...actions: UnknownAction[]) =>
    reduce(...actions).exclusiveSeries?.data.map(({videoId}) => videoId);
  expect(held(first, second)).toEqual(['a', 'b', 'c']);
  expect(held(first, second, first)).toEqual(['a', 'b']);
  expect(held(first, documentWith(), second)).toBeUndefined();

  const end = getExclusiveSeriesRequest.fulfilled(page(), {lastVisibleSeriesData: {likes: 1, id: 'b'}});
  const ended = reduce(first, end).exclusiveSeries;
  expect(ended?.currentCountUnfiltered).toBe(ended?.totalCount);
});

test('the shuffle moves only what is liked enough', () => {
  const items = [item('a', 9), item('x', 5), item('b', 9), item('c', 9)];
  const shuffle = shuffleSectionItemsAboveLikesThreshold({sectionDataId: 'new', likesThreshold: 5});
  const data = reduce(itemsPage(0, items), shuffle).sectionItems.new?.data ?? [];
  expect(data[1]?.videoId).toBe('x');
  expect(data.map(({videoId}) => videoId).sort()).toEqual(['a', 'b', 'c', 'x']);
});

test('the picks for a viewer leave with the viewer', () => {
  const picks = getAiMainScreenRecommendedSeriesRequest.fulfilled(
    {carousel: [item('a')], popular: [], aiResult: 'ai', attributionToken: 'token', fetchedSession: 1},
    {language: 'en', trigger: 'new_session'},
  );
  expect(reduce(picks).aiCarouselSeries).toHaveLength(1);
  expect(reduce(picks, clearUserReducer())).toMatchObject({
    aiCarouselSeries: [],
    aiMainScreenAttributionToken: null,
  });
});
