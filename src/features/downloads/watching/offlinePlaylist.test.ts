import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {createAppStore} from '#/shell/store/createAppStore';
import {addEpisodesToQueue, setOfflineEpisode} from '#/state/downloads/downloadSlice';
import {episodeFacts} from '#tests/episodeFacts';

import {offlinePlaylist} from './offlinePlaylist';

const series = {videoId: 's', name: 'Series'} as SeriesRecord;
const describe = (position: number) => ({id: `e${position}`, chapterId: `e${position}`, position});
const download = (position: number): DownloadEpisode => ({
  ...describe(position),
  seriesId: 's',
  videoUrl: '',
  status: 'completed',
  progress: 1,
  downloadedBytes: 1,
  totalBytes: 1,
  subtitleLang: null,
  subtitlePath: null,
});

test('the episodes beside the one in view are its neighbours on the device, also while others arrive', () => {
  const {store} = createAppStore();
  const cells = episodeFacts(series, [1, 4, 9].map(describe));
  const findDistances = () =>
    cells.map(cell => cell.index - offlinePlaylist.selectActiveIndex(store.getState(), cell));
  store.dispatch(addEpisodesToQueue([1, 4, 9].map(download)));
  expect(findDistances()).toEqual([Infinity, Infinity, Infinity]);
  store.dispatch(setOfflineEpisode(4));
  expect(findDistances()).toEqual([-1, 0, 1]);
  store.dispatch(addEpisodesToQueue([download(3)]));
  expect(findDistances()).toEqual([-2, 0, 1]);
});
