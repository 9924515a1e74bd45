import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {drawPictures} from '#/features/playback/engine/drawPictures';
import {EpisodePlayer} from '#/features/playback/engine/EpisodePlayer';
import {appStateControls} from '#/platform/appState/appState';
import {clockControls} from '#/platform/clock/clock';
import {documentControls} from '#/platform/local/documents/localDocuments';
import {videos} from '#/platform/video/expoVideoStandIn';
import {createAppStore} from '#/shell/store/createAppStore';
import {setIsBytePlusInitialized} from '#/state/app/appSlice';
import {setAsideForLink} from '#/state/app/layers';
import {openStartupModal} from '#/state/app/startupModalManagerSlice';
import {setUser} from '#/state/profile/userSlice';
import {episodeFacts} from '#tests/episodeFacts';

import {moviePlaylist} from './moviePlaylist';

test('a movie saves its place as it plays, also after a jump back, and rests under a prompt until a link leads past it', async () => {
  appStateControls.set('active');
  const {store} = createAppStore();
  await clockControls.advance(0);
  store.dispatch(setUser({userId: 'u'}));
  store.dispatch(setIsBytePlusInitialized(true));
  const series = {id: 'm', videoId: 'm', name: 'Movie', coverUrl: '', seriesType: 'Movie'} as SeriesRecord;
  const episode = {id: 'm1', chapterId: 'm1', position: 1, videoUrl: 'https://plain.example/film'};
  const [facts] = episodeFacts(series, [episode], {playlist: moviePlaylist});
  const player = new EpisodePlayer(facts!);
  const stop = player.start();
  drawPictures([player.slot]);
  await clockControls.advance(60);
  const film = videos.find('/film');
  film.showFrame(5_400);
  async function getSavedTime(position: number) {
    film.moveTo(position);
    await clockControls.advance(1_000);
    // The database answers in a turn of its own.
    for (let turn = 0; turn < 20; turn++) await new Promise(resolve => setImmediate(resolve));
    return (await documentControls.get('continueWatching/u/series/m/episodes/m1'))?.time;
  }
  expect(await getSavedTime(600)).toBeUndefined();
  expect(await getSavedTime(625)).toBeUndefined();
  expect(await getSavedTime(631)).toBe(631);
  expect(await getSavedTime(40)).toBe(40);
  expect(await getSavedTime(60)).toBe(40);

  store.dispatch(openStartupModal({name: 'Engagement'}));
  await clockControls.advance(0);
  expect(film.playing).toBe(false);
  store.dispatch(setAsideForLink());
  await clockControls.advance(0);
  expect(film.playing).toBe(true);
  stop();
});
