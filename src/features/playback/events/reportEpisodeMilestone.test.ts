import {type EpisodeRecord} from '#/core/records/EpisodeRecord';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {type UserRecord} from '#/core/records/UserDocument';
import {localAnalytics} from '#/platform/local/analytics/localAnalytics';
import {documentControls} from '#/platform/local/documents/localDocuments';
import {networkControls} from '#/platform/network/network';
import {createAppStore} from '#/shell/store/createAppStore';
import {setUser} from '#/state/profile/userSlice';

import {reportEpisodeMilestone} from './reportEpisodeMilestone';

test('a viewer reaches each milestone once, on whatever device', async () => {
  networkControls.setOnline(true);
  localAnalytics.clear();
  const {store} = createAppStore();
  store.dispatch(setUser({userId: 'u'} as UserRecord));
  await documentControls.set('users/u/finishedEpisodesEvents/u', {finished_5_episodes: true});
  const finish = (seriesId: string, position: number) =>
    reportEpisodeMilestone({videoId: seriesId, name: 'A'} as SeriesRecord, {position} as EpisodeRecord);

  await finish('a', 5);
  await finish('a', 6);
  await finish('a', 20);
  await finish('b', 20);
  expect(localAnalytics.events().map(({name, parameters}) => [name, parameters.series_id])).toEqual([
    ['finished_20_episodes', 'a'],
  ]);
});
