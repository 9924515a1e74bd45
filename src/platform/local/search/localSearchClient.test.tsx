/*
 * Checks the local search client against three series written to the local document database,
 * first by direct requests and then through InstantSearch. The documents are written once and
 * shared, while the network is switched back on before each test.
 */
import {act, renderHook} from '@testing-library/react-native';
import {type ReactNode} from 'react';
import {
  Configure,
  InstantSearch,
  useInfiniteHits,
  useInstantSearch,
  useRefinementList,
} from 'react-instantsearch-core';

import {networkControls} from '#/platform/network/network';
import {type SearchParameters} from '#/platform/search/SearchClient';

import {documentControls} from '../documents/localDocuments';
import {localSearchClient} from './localSearchClient';

beforeAll(async () => {
  // Likes run against relevance: x2 has the most but names the animal only in its description.
  const series = [
    {
      id: 'x1',
      name: 'Quokka Nights',
      description: 'A hotel.',
      likes: 5,
      tags: ['tx'],
      isRemoveContentApp: true,
    },
    {
      id: 'x2',
      name: 'The Inn',
      description: 'Owned by a quokka.',
      likes: 90,
      tags: ['tx'],
      isRemoveContentApp: false,
    },
    {id: 'x3', name: 'Quokka Café', description: 'Coffee.', likes: 7, tags: [], isRemoveContentApp: false},
  ];
  // The status keeps these apart from other series, as the searches below filter by it.
  for (const {id, ...fields} of series)
    await documentControls.set(`series/${id}`, {...fields, status: 'test'});
  await documentControls.set('series/x3/localization/de', {name: 'Das Kaffeehaus'});
  await documentControls.set('tags/tx', {
    tagId: 'tx',
    title: {en: 'Marsupials', de: 'Beuteltiere', ja: '有袋類'},
  });
});

// The offline test leaves the network off, which would fail the one after it.
beforeEach(() => networkControls.setOnline(true));

/**
 * `params` is spread last, so filters given there replace the default.
 */
async function search(params: SearchParameters, indexName = 'series_en') {
  const {results} = await localSearchClient.search([
    {indexName, params: {filters: 'status:test', ...params}},
  ]);
  return results[0]!;
}

// Expected ids are in order of rank. For "quok", x3 and x1 match by name and are ordered by 7 and
// 5 likes; x2 follows despite its 90. "CAFE quokka" needs both words, which leaves x3. The
// preferred filter lifts x1 without dropping the others. Pages count from 0, so page 1 with two
// hits each holds the third, x1.
test.each<[string, SearchParameters, string, string]>([
  ['all by likes', {}, 'series_en', 'x2 x3 x1'],
  ['the name counts more than the description', {query: 'quok'}, 'series_en', 'x3 x1 x2'],
  ['case and accents do not matter', {query: 'CAFE quokka'}, 'series_en', 'x3'],
  ['a letter missing', {query: 'quoka'}, 'series_en', 'x3 x1 x2'],
  ['letters exchanged, another wrong', {query: 'marsupails'}, 'series_en', 'x2 x1'],
  ['short words are taken as they are', {query: 'imn'}, 'series_en', ''],
  ['tags', {query: 'beuteltiere'}, 'series_de', 'x2 x1'],
  ['a word within a line without spaces', {query: '袋類'}, 'series_ja', 'x2 x1'],
  ['texts of the language', {query: 'kaffee'}, 'series_de', 'x3'],
  ['preferred first', {query: 'quok', optionalFilters: ['isRemoveContentApp:true']}, 'series_en', 'x1 x3 x2'],
  ['refined', {facetFilters: [['tags:Marsupials', 'tags:None']]}, 'series_en', 'x2 x1'],
  ['the second page', {hitsPerPage: 2, page: 1}, 'series_en', 'x1'],
])('%s', async (_name, params, index, found) => {
  const {hits} = await search(params, index);
  expect(hits.map(({objectID}) => objectID).join(' ')).toBe(found);
});

test('counts hits and the values of facets', async () => {
  // No hits are asked for, yet all three are counted; x1 and x2 share the tag, listed by its
  // title.
  expect(await search({hitsPerPage: 0, facets: ['tags']})).toMatchObject({
    hits: [],
    nbHits: 3,
    facets: {tags: {Marsupials: 2}},
  });
  expect(await search({hitsPerPage: 2})).toMatchObject({nbPages: 2});
});

test('fails offline and for an index that does not exist', async () => {
  // This comes before going offline, since the client checks the connection first.
  await expect(search({}, 'films')).rejects.toThrow("doesn't exist");
  networkControls.setOnline(false);
  await expect(search({})).rejects.toThrow('unreachable');
});

test('serves a search state: pages are added, a refinement starts over', async () => {
  const wrapper = ({children}: {children: ReactNode}) => (
    <InstantSearch searchClient={localSearchClient} indexName="series_en">
      <Configure filters="status:test" hitsPerPage={2} />
      {children}
    </InstantSearch>
  );
  const {result} = renderHook(
    () => ({
      list: useInfiniteHits(),
      tags: useRefinementList({attribute: 'tags'}),
      status: useInstantSearch().status,
    }),
    {wrapper},
  );
  // Waits inside `act`, so that answers and the renders they cause are done before anything is
  // read.
  const settle = () => act(() => new Promise<void>(resolve => setTimeout(resolve, 20)));
  const ids = () => result.current.list.items.map(({objectID}) => objectID).join(' ');
  await settle();
  expect(ids()).toBe('x2 x3');
  expect(result.current.status).toBe('idle');
  expect(result.current.list.isLastPage).toBe(false);
  act(() => result.current.list.showMore());
  await settle();
  expect(ids()).toBe('x2 x3 x1');
  expect(result.current.list.isLastPage).toBe(true);
  // Had the refinement kept the loaded pages, x3 would still be listed.
  act(() => result.current.tags.refine('Marsupials'));
  await settle();
  expect(ids()).toBe('x2 x1');
});
