/*
 * Checks how toSeriesCard turns a source's tags into the titles a card shows.
 */
import {type TagTitles} from '../tags/tagTitles';
import {type CardSource, toSeriesCard} from './SeriesCard';

/** Null: configuration hides the tag. */
const titles: TagTitles = new Map([
  ['tag1', 'Rache'],
  ['Revenge', 'Rache'],
  ['secret', null],
  ['After Dark', null],
]);
/**
 * The fields that a CardSource can't be without; each case adds its own facts.
 */
const series = {videoId: 'a', name: 'A', coverUrl: ''};

// The last two cases differ by isAiRecommended: 'Top' is unknown and stays as a title, while
// 'gone' is dropped as an id.
test.each<[string, Partial<CardSource>, string[]]>([
  ["a record's tag ids become titles, once each", {tags: ['tag1', 'Revenge']}, ['Rache']],
  ['a hidden tag has none', {tags: ['secret', 'After Dark']}, []],
  ['the id of a tag that has gone is no title', {tags: ['tag_8f3k2']}, []],
  ["the home document's own titles stay", {type: 'video', tags: ['Top', 'After Dark']}, ['Top']],
  [
    "the service's picks bring ids",
    {type: 'video', isAiRecommended: true, tags: ['tag1', 'gone']},
    ['Rache'],
  ],
])('%s', (_, facts, tagTitles) => {
  expect(toSeriesCard({...series, ...facts}, titles).tagTitles).toEqual(tagTitles);
});
