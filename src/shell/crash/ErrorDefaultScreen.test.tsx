/*
 * Checks the two stages of recovery from a crash, with a real store, the real boundary and a child
 * that fails on one stored setting. The test presses restart twice and looks at what each press
 * has dropped.
 */
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {useAppSelector} from '#/core/store/hooks';
import {type SeriesRecord} from '#/core/records/SeriesRecord';
import {getSeriesByIdRequest} from '#/state/catalogue/seriesRequests';
import {actionSavedSeriesRequest} from '#/state/library/savedRequests';
import {setPlaybackQuality} from '#/state/playback/playerSlice';
import {setUser} from '#/state/profile/userSlice';
import {onScreen} from '#tests/onScreen';

import {createAppStore} from '../store/createAppStore';
import {ErrorBoundary} from './ErrorBoundary';
import {ErrorDefaultScreen} from './ErrorDefaultScreen';

/**
 * Throws for as long as the stored quality has this value, so it can be drawn again only after the
 * setting is gone.
 */
function Fragile() {
  const isBroken = useAppSelector(({Player}) => Player.playbackQuality === 'of another version');
  if (isBroken) throw new Error('Nobody can draw this');
  return <Text>drawn</Text>;
}

test('whatever of the settings keeps the app from being drawn is gone after two restarts, the viewer and their lists are not', async () => {
  // React reports caught render errors to the console; silencing it keeps the expected ones out of
  // the output.
  for (const method of ['error', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
  const {store} = createAppStore();
  const userId = 'viewer';
  const series = {id: 'one', videoId: 'one'} as SeriesRecord;
  store.dispatch(setUser({userId}));
  store.dispatch(
    actionSavedSeriesRequest.fulfilled(
      {id: 'one', addedAt: '2027', isDelete: false},
      {userId, id: 'one', isDelete: false},
    ),
  );
  // Fulfilled actions are dispatched by hand, so the store fills without requests.
  store.dispatch(getSeriesByIdRequest.fulfilled(series, {seriesId: 'one'}));
  store.dispatch(setPlaybackQuality('of another version'));

  await render(
    <ErrorBoundary fallback={ErrorDefaultScreen}>
      <Fragile />
    </ErrorBoundary>,
    onScreen(store),
  );
  const restart = () => fireEvent.press(screen.getByTestId('error_screen_restart_btn'));
  // The first restart drops caches: the series go, but the quality stays and the child fails
  // again.
  await restart();
  expect(store.getState().Series.seriesById).toEqual({});
  // The second follows within a minute and drops the settings too. Both presses must share one
  // module instance, which remembers the time of the last restart.
  await restart();
  expect(screen.getByText('drawn')).toBeTruthy();
  expect(store.getState().User.user).toEqual({userId});
  expect(store.getState().Saved.savedSeriesIds).toHaveLength(1);
});
