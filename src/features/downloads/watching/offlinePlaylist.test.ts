import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {EpisodePlayer} from '#/features/playback/engine/EpisodePlayer';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {crashReports} from '#/platform/crashReporter/crashReporter';
import {videos} from '#/platform/video/expoVideoStandIn';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized, setIsInAppMessageVisible} from '#/state/app/appSlice';
import {selectorModalsStack} from '#/state/app/modalsSelectors';
import {closeTopModal} from '#/state/app/modalsSlice';
import {addEpisodesToQueue, setOfflineEpisode} from '#/state/downloads/downloadSlice';
import {addAgeConfirmedSeriesId} from '#/state/profile/userSlice';
import {downloadedEpisode} from '#tests/downloadedEpisode';
import {episodeFacts} from '#tests/episodeFacts';

import {offlinePlaylist} from './offlinePlaylist';

const series = {videoId: 's', name: 'Series'} as SeriesRecord;
const describe = (position: number) => ({id: `e${position}`, chapterId: `e${position}`, position});
const download = (position: number) => downloadedEpisode(`e${position}`, position);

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

test('a download for adults asks for the viewer’s age before it plays, and rests beneath a message', async () => {
  appStateControls.set('active');
  const {store} = createAppStore();
  store.dispatch(setIsBytePlusInitialized(true));
  store.dispatch(addEpisodesToQueue([download(1)]));
  store.dispatch(setOfflineEpisode(1));
  const video = {...describe(1), videoUrl: 'file:///films/1.mp4'};
  const adult = {...series, ageRestricted: true};
  const stop = new EpisodePlayer(episodeFacts(adult, [video], {playlist: offlinePlaylist})[0]!).start();
  await clockControls.advance(100);
  expect(selectorModalsStack(store.getState()).map(({name}) => name)).toEqual(['AgeConfirmationModal']);
  expect(videos.find('/1.mp4').isPlayWanted).toBe(false);
  store.dispatch(addAgeConfirmedSeriesId('s'));
  await clockControls.advance(0);
  expect(videos.find('/1.mp4').isPlayWanted).toBe(false);
  store.dispatch(closeTopModal());
  await clockControls.advance(0);
  expect(videos.find('/1.mp4').isPlayWanted).toBe(true);
  store.dispatch(setIsInAppMessageVisible(true));
  await clockControls.advance(0);
  expect(videos.find('/1.mp4').isPlayWanted).toBe(false);

  videos.find('/1.mp4').fail('Malformed');
  await clockControls.advance(0);
  expect(crashReports.errors().map(({id}) => id)).toEqual(['offlineBytePlayerOnError']);
  stop();
});
