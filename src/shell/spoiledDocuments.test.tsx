import 'react-native-gesture-handler/jestSetup';

import {render, screen} from '@testing-library/react-native';

import {authService} from '#/platform/services';
import {setOnboardingFinished} from '#/state/profile/userSlice';

import {App} from './App';
import {startServices} from './startServices';
import {store} from './store/store';

// Its native half tells the insets, and nothing is drawn before.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

const {documents} = localServices;
const HOME = 'mainScreen/en/sectionsData';

/** Collections, each with the fields by which its documents are found. */
const collections: [path: string, asked: string[]][] = [
  ['tags', []],
  ['series', ['status', 'isRemoveContentApp']],
  ['series/clause_nine/episodes', ['status', 'position']],
  ['series/clause_nine/localization', []],
  [HOME, ['order', 'sectionType']],
  [`${HOME}/banner/data`, ['order', 'isRemoveContentApp', 'videoId']],
  [`${HOME}/laughs/data`, ['order', 'isRemoveContentApp', 'videoId']],
  ['topCharts/weekly/data', ['order', 'videoId']],
];

const damages: ((value: unknown) => unknown)[] = [
  () => null,
  () => undefined,
  value => (typeof value === 'string' ? 7 : 'something else'),
];

const spoil = (fields: object, index: number, asked: string[] = []) =>
  Object.fromEntries(
    Object.entries(fields)
      .map(([name, value]) => [name, asked.includes(name) ? value : damages[index % 3]!(value)])
      .filter(([, value]) => value !== undefined),
  );

async function until<Found>(find: () => Found) {
  for (let turn = 0; turn < 1000; turn++) {
    const found = find();
    if (found) return found;
    await localServices.clock.advance(50);
    await new Promise(resolve => setTimeout(resolve, 2));
  }
  throw new Error(`Never came: ${find}`);
}

test('Home and the player are drawn although no document is whole', async () => {
  for (const [collection, asked] of collections)
    for (const [index, [id, fields]] of [...(await documents.list(collection))].entries())
      if (fields) await documents.set(`${collection}/${id}`, spoil(fields, index, asked));

  localServices.appState.set('active');
  startServices();
  store.dispatch(setOnboardingFinished(true));
  render(<App />);
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
  await until(() => screen.queryByTestId('top_banner_1'));

  const viewer = `users/${authService.currentUser()!.uid}`;
  await documents.set(viewer, {...spoil((await documents.get(viewer))!, 2), accountCreationTime: 'long ago'});
  localServices.links.open('lumvexa://open?series_id=clause_nine');
  await until(() => screen.queryByTestId('player_screen'));
  await until(() => store.getState().Series.episodesList.length);
  await localServices.clock.advance(2000);
  expect(screen.queryByTestId('error_screen_restart_btn')).toBeNull();
}, 120_000);
