import {waitFor} from '@testing-library/react-native';

import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorFinishedEpisodesBySeriesId} from '#/state/library/watchHistorySelectors';
import {setUser} from '#/state/profile/userSlice';

import {offlineJournal} from './offlineJournal';

const {documents, network} = localServices;

test('the history learns of episodes finished without a network, and keeps what only the server knew', async () => {
  const path = 'continueWatching/viewer/series/a';
  await documents.set(path, {updatedAt: '2020', currentEpisode: 9, finished: true, isAlternative: true});
  const {dispatch, getState} = createAppStore().store;
  dispatch(setUser({userId: 'viewer'}));
  network.setOnline(false);

  const series = {videoId: 'a', name: 'A', coverUrl: '', totalEpisodes: 9} as SeriesRecord;
  for (const position of [0, 1, 2]) {
    const video = {chapterId: `a${position}`, position} as EpisodeRecord;
    offlineJournal.onFinish?.({series, video, route: {series}}, {position: 60, duration: 60}, false);
  }
  await waitFor(() => expect(selectorFinishedEpisodesBySeriesId(getState(), 'a')).toEqual([1, 2]));

  network.setOnline(true);
  await waitFor(async () =>
    expect(await documents.get(`${path}/episodes/a2`)).toMatchObject({finished: true, totalEpisodes: 9}),
  );
  const known = {finished: true, isAlternative: true, finishedEpisodes: [1, 2]};
  expect(await documents.get(path)).toMatchObject(known);
});
