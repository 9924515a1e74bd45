import {act, renderHook} from '@testing-library/react-native';

import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {deviceWindow} from '#/platform/window/deviceWindow';
import {createAppStore} from '#/shell/store/createAppStore';
import {selectorHasClosedPlayerThisSession} from '#/state/app/appSelectors';
import {onScreen} from '#tests/onScreen';
import {turnTo} from '#tests/turnTo';

import {useMovieControls} from './useMovieControls';
import {useMovieFullscreen} from './useMovieFullscreen';

test('who holds the phone sideways leaves a movie at once', async () => {
  jest.spyOn(deviceWindow, 'screen').mockReturnValue({width: 375, height: 812});
  const {store} = createAppStore();
  const movie = {id: 'm', videoId: 'm', name: 'Movie'} as SeriesRecord;
  const episode = {id: 'e', chapterId: 'e', position: 1, videoUrl: 'https://plain.example/1'};
  const {result} = renderHook(
    () => useMovieControls({movie, episode, route: {series: movie}}, useMovieFullscreen()),
    onScreen(store),
  );
  await turnTo(812, 375);
  act(() => result.current.requestPlayerExit());
  expect(selectorHasClosedPlayerThisSession(store.getState())).toBe(true);
});
