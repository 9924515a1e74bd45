import 'react-native-gesture-handler/jestSetup';

import {fireEvent, render, screen} from '@testing-library/react-native';

import {screenshotsControls} from '#/platform/device/screenshots';
import {videos} from '#/platform/video/expoVideoStandIn';
import {selectorActiveIndex} from '#/state/playback/playerSelectors';
import {setOnboardingFinished} from '#/state/profile/userSlice';

import {App} from './App';
import {startServices} from './startServices';
import {store} from './store/store';

// Its native half tells the insets, and nothing is drawn before.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

/** The app's clock moves fast; films load at once, and the app's code in its own time. */
async function until<Found>(find: () => Found) {
  for (let turn = 0; turn < 1000; turn++) {
    const found = find();
    if (found) return found;
    for (const video of videos.live()) if (video.status === 'loading') video.showFrame();
    await localServices.clock.advance(50);
    await new Promise(resolve => setTimeout(resolve, 2));
  }
  throw new Error(`Never came: ${find}`);
}
const press = async (testID: string) =>
  fireEvent.press(await until(() => screen.queryAllByTestId(testID)[0]));
const findPlaying = () => videos.live().find(({playing}) => playing);
const findSaved = () => Object.values(store.getState().WatchHistory.byId)[0];
const getEpisode = () => selectorActiveIndex(store.getState());

test('from the start over Home into a series, on to its next episode and back', async () => {
  localServices.appState.set('active');
  startServices();
  store.dispatch(setOnboardingFinished(true));
  render(<App />);
  // From here on the app draws by itself, as on a phone.
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;

  await until(() => screen.queryByTestId('section_2_book_1'));
  screenshotsControls.take();
  const screenshot = localServices.analytics.events().find(({name}) => name === 'screenshot_made');
  expect(screenshot?.parameters).toEqual({place: 'Home'});

  await press('section_2_book_1');
  await press('player_swipe_tutorial_ok_btn');
  const first = await until(findPlaying);
  const episode = getEpisode();

  first.moveTo(59);
  first.end();
  await until(() => getEpisode() === episode + 1);
  const next = await until(findPlaying);
  expect(next).not.toBe(first);
  next.moveTo(7);

  await press('player_back_btn');
  await until(() => !screen.queryByTestId('player_screen'));
  await until(() => !findPlaying());
  await until(() => findSaved()?.currentEpisode === episode + 1);
  expect(Math.round(findSaved()!.episodes!.at(-1)!.time)).toBe(7);
}, 120_000);
