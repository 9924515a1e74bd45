import {act, renderHook, waitFor} from '@testing-library/react-native';

import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {ELanguage} from '#/core/constants/enumerations/ELanguage';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {setAvailableHomeTopTabs} from '#/state/app/appSlice';
import {setLanguage} from '#/state/language/languageSlice';
import {onScreen} from '#tests/onScreen';

import {useKelvoranChannel} from './useKelvoranChannel';

const {appState, clock, documents, remoteConfig} = localServices;

/** Names of what is out, and of what is to come. */
async function openChannel(seriesIds: string[]) {
  remoteConfig.update({kelvoran_channel: JSON.stringify({enabled: true, seriesIds})});
  await initRemoteConfigWithDefaults();
  const {store} = createAppStore();
  store.dispatch(setLanguage(ELanguage.English));
  store.dispatch(setAvailableHomeTopTabs({moviesTabAvailable: false, kelvoranTabAvailable: true}));
  const {result} = renderHook(useKelvoranChannel, onScreen(store));
  const lists = () =>
    [result.current.released, result.current.upcoming].map(list => list.map(({name}) => name).join());
  const shows = (...expected: string[]) =>
    waitFor(() => expect(lists()).toEqual(expected), {timeout: 20 * ONE_SECOND_IN_MS});
  return {store, shows};
}

afterEach(() => localServices.reset());

test('a series comes out while the app is away, and one is published', async () => {
  clock.set('2027-03-05T12:00:00Z');
  const series = {isRemoveContentApp: false, releaseDate: '2027-03-06'};
  await documents.set('series/planned', {...series, videoId: 'planned', name: 'Planned', status: 'prod'});
  await documents.set('series/draft', {...series, videoId: 'draft', name: 'Draft', status: 'stage'});
  const {shows} = await openChannel(['planned', 'draft', 'unknown']);
  await shows('', 'Planned,Draft');

  await documents.set('series/draft', {...series, videoId: 'draft', name: 'Draft', status: 'prod'});
  act(() => appState.set('background'));
  clock.set('2027-03-06T00:05:00Z');
  act(() => appState.set('active'));
  await shows('Planned,Draft', '');
});

test('the series follow the language, and a failed reading is made up for', async () => {
  documents.failReads('permission-denied', 'series');
  const {store, shows} = await openChannel(['kel_marigold_motel', 'kel_dust_and_diamonds']);
  await waitFor(() => expect(store.getState().Kelvoran.failedAttempts).toBe(1));
  documents.failReads(null);
  await act(() => clock.advance(10 * ONE_SECOND_IN_MS));
  await shows('Marigold Motel,Dust and Diamonds', '');
  act(() => void store.dispatch(setLanguage(ELanguage.German)));
  await shows('Marigold Motel,Staub und Diamanten', '');
});
