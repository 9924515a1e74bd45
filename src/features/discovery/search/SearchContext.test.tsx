import {act, render, waitFor} from '@testing-library/react-native';
import {useEffect} from 'react';

import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {searchClient} from '#/platform/services';
import {createAppStore} from '#/shell/store/createAppStore';
import {inStore} from '#tests/inStore';

import {SearchContext, useFoundSeries} from './SearchContext';

type Found = ReturnType<typeof useFoundSeries>;

function Probe({onFound}: {onFound: (found: Found) => void}) {
  const found = useFoundSeries();
  useEffect(() => onFound(found));
  return null;
}

function start() {
  const {store} = createAppStore();
  let found: Found;
  const lists = new Set<Found['series']>();
  const keep = (next: Found) => {
    found = next;
    lists.add(next.series);
  };
  const draw = (tag: string) => (
    <SearchContext filters="status:prod" facetFilters={[`tags:${tag}`]} hitsPerPage={2}>
      <Probe onFound={keep} />
    </SearchContext>
  );
  const {rerender} = render(draw('Mafia'), inStore(store));
  return {
    choose: (tag: string) => rerender(draw(tag)),
    found: () => found,
    ids: () => found.series.map(({videoId}) => videoId),
    countLists: () => lists.size,
  };
}

const {search} = searchClient;
// As over a network, React draws before an answer comes.
jest.spyOn(searchClient, 'search').mockImplementation(async requests => {
  await new Promise(resolve => setTimeout(resolve, 20));
  return search(requests);
});

afterEach(() => localServices.network.reset());

test('another choice starts over at its first page', async () => {
  const {choose, found, ids, countLists} = start();
  await waitFor(() => expect(ids()).toHaveLength(2), {timeout: 20 * ONE_SECOND_IN_MS});
  const first = ids();
  found().showMore();
  await waitFor(() => expect(ids()).toHaveLength(4));
  choose('Thriller');
  await waitFor(() => expect(ids()).toHaveLength(2));
  choose('Mafia');
  await waitFor(() => expect(ids()).toEqual(first));
  // None, and one an answer: a search that begins or ends changes nothing in what was found.
  expect(countLists()).toBe(5);
});

test('what failed is asked for again, not what was found before', async () => {
  const {choose, found, ids} = start();
  await waitFor(() => expect(ids()).toHaveLength(2));
  const mafia = ids();
  localServices.network.setOnline(false);
  choose('Thriller');
  await waitFor(() => expect(found()).toMatchObject({hasFailed: true, isIdle: false, isPaging: false}));
  expect(ids()).toEqual(mafia);
  localServices.network.reset();
  act(() => found().tryAgain());
  await waitFor(() => expect(found()).toMatchObject({hasFailed: false, isIdle: true}));
  const thrillers = ids();
  expect(thrillers).not.toEqual(mafia);

  localServices.network.setOnline(false);
  found().showMore();
  await waitFor(() => expect(found()).toMatchObject({hasFailed: true, isPaging: true}));
  localServices.network.reset();
  act(() => found().tryAgain());
  await waitFor(() => expect(ids()).toHaveLength(4));
  expect(ids().slice(0, 2)).toEqual(thrillers);
});
