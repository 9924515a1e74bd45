import {type UnknownAction} from '@reduxjs/toolkit';

import {type DownloadEpisode} from '#/core/records/DownloadEpisode';
import {replay} from '#/core/store/replay';

import {
  addEpisodesToQueue,
  downloadReducer,
  removeEpisodeDownload,
  saveSeriesMeta,
  setSeriesPaused,
  updateEpisodeProgress,
  updateEpisodeStatus,
} from './downloadSlice';

const reduce = (...actions: UnknownAction[]) => replay(downloadReducer, ...actions);

const episode = (id: string): DownloadEpisode => ({
  id,
  seriesId: 's',
  position: Number(id),
  videoUrl: '',
  status: 'queued',
  progress: 0,
  downloadedBytes: 0,
  totalBytes: 0,
  subtitleLang: null,
  subtitlePath: null,
});

const meta = saveSeriesMeta({seriesId: 's', name: '', description: '', coverUrl: '', totalEpisodes: 2});
const complete = (id: string) => updateEpisodeStatus({seriesId: 's', id, status: 'completed'});

test('a series counts as downloaded once all of its episodes are', () => {
  const both = [addEpisodesToQueue([episode('1'), episode('2')]), complete('1')];
  expect(reduce(meta, ...both).fullyDownloadedHistory).toEqual([]);
  expect(reduce(...both, complete('2')).fullyDownloadedHistory).toEqual([]);
  expect(reduce(meta, ...both, complete('2'), complete('2')).fullyDownloadedHistory).toEqual(['s']);

  const withTrailer = [addEpisodesToQueue([episode('0'), episode('1')]), complete('0'), complete('1')];
  expect(reduce(meta, ...withTrailer).fullyDownloadedHistory).toEqual([]);
});

test('a deleted series leaves nothing but the fact that it was complete', () => {
  const state = reduce(
    meta,
    addEpisodesToQueue([episode('1'), episode('2')]),
    complete('1'),
    complete('2'),
    setSeriesPaused({seriesId: 's', paused: true}),
    removeEpisodeDownload({seriesId: 's', id: '1'}),
    removeEpisodeDownload({seriesId: 's', id: '2'}),
  );
  expect(state).toEqual({
    ...reduce(),
    ...downloadReducer(undefined, {type: ''}),
    fullyDownloadedHistory: ['s'],
  });
});

test('a late report about a deleted episode does not bring it back', () => {
  const report = updateEpisodeProgress({
    seriesId: 's',
    id: '1',
    progress: 1,
    downloadedBytes: 1,
    totalBytes: 1,
  });
  expect(reduce(report, complete('1')).series).toEqual({});
});
