import {renderHook} from '@testing-library/react-native';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorWatchedEpisodesCount} from '#/state/library/savedSelectors';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';

import {useEpisodeEnd} from './useEpisodeEnd';

const {analytics} = localServices;
const series = {id: 's', videoId: 's', name: 'Series', coverUrl: '', status: 'prod'} as const;
const episodes = [1, 2, 3, 4, 5].map((position): EpisodeRecord => ({
  id: `e${position}`,
  chapterId: `e${position}`,
  position,
}));
const logged = (name: string) => analytics.events().filter(event => event.name === name);

test('each episode leads to the next; the series finishes once, however often its last episode ends', () => {
  const {store} = createAppStore();
  const {result} = renderHook(() => useEpisodeEnd(series, episodes, 'Home'));
  for (const {chapterId} of episodes.slice(0, 4)) result.current({isLast: false, episodeId: chapterId});
  expect(selectorActiveIndex(store.getState())).toBe(4);
  expect(selectorWatchedEpisodesCount(store.getState(), 's')).toBe(3);

  result.current({isLast: true, episodeId: 'e5'});
  result.current({isLast: true, episodeId: 'e5'});
  expect(logged('series_finished').map(({parameters}) => parameters)).toEqual([
    expect.objectContaining({place: 'Home', episode_id: 'e5', episode_number: '5'}),
  ]);
  // Nothing else applies here: both times the viewer is led Home.
  expect(logged('section_shown')).toHaveLength(2);
});
