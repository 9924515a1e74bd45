import {type ExploreFeedItem} from '#/core/records/ExploreFeedItem';

import {toExploreEntries} from './exploreItems';

const toItem = (firstEpisode: object) =>
  ({
    series: {videoId: 's', coverUrl: 'cover', localization: {de: {coverUrl: 'Titelbild'}}, firstEpisode},
  }) as unknown as ExploreFeedItem;

test('a clip that comes again has a page of its own, and one without a still shows the cover', () => {
  const items = [{id: 'e', posterUrl: 'still'}, {id: 'e'}, {position: 1}].map(toItem);
  const entries = toExploreEntries(items, 'de');
  expect(entries.map(({key}) => key)).toEqual(['s_e', 's_e_1', 's_1']);
  expect(entries.map(({episode}) => episode.posterUrl)).toEqual(['still', 'Titelbild', 'Titelbild']);
});
