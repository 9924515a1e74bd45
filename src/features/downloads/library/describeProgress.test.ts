/*
 * Checks which action and which status line a paused series gets from the state of its episodes.
 * Each case fills a fresh store through the slice's actions and reads both selectors from it.
 */
import {type DownloadEpisode, type DownloadStatus} from '#/core/records/DownloadEpisode';
import {createAppStore} from '#/shell/store/createAppStore';
import {addEpisodesToQueue, setSeriesPaused} from '#/state/downloads/downloadSlice';

import {selectDownloadAction, selectStandstill} from './describeProgress';

// A failure outranks the pause, and an active episode removes the paused line but not 'resume'.
// The undefined also needs the fresh store to count as online.
test.each<[DownloadStatus[], string, string | undefined]>([
  [['paused', 'completed'], 'resume', 'downloadPausedLine'],
  [['paused', 'failed'], 'retry', 'downloadFailedLine'],
  // It was tried again.
  [['paused', 'downloading'], 'resume', undefined],
])('a paused series with episodes that are %j', (statuses, action, standstill) => {
  const {dispatch, getState} = createAppStore().store;
  const episodes = statuses.map((status, index) => ({id: `${index}`, seriesId: 's', status}));
  dispatch(addEpisodesToQueue(episodes as DownloadEpisode[]));
  dispatch(setSeriesPaused({seriesId: 's', paused: true}));
  expect([selectDownloadAction(getState(), 's'), selectStandstill(getState(), 's')]).toEqual([
    action,
    standstill,
  ]);
});
