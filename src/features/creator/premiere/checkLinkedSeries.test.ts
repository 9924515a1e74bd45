import {initRemoteConfigWithDefaults} from '#/analytics/remoteConfig/initRemoteConfigWithDefaults';
import {anchorServerClock, dropServerClock} from '#/core/clock/serverClock';
import {ONE_SECOND_IN_MS} from '#/core/constants/time';
import {createAppStore} from '#/shell/store/createAppStore';
import {setAvailableHomeTopTabs} from '#/state/app/appSlice';
import {getKelvoranChannelSeriesRequest} from '#/state/creator/kelvoranRequests';

import {checkLinkedSeries} from './checkLinkedSeries';

const {clock, documents, remoteConfig} = localServices;

async function start({isAvailable = true} = {}) {
  clock.set('2027-03-05T12:00:00Z');
  remoteConfig.update({kelvoran_channel: JSON.stringify({enabled: true, seriesIds: ['linked']})});
  await initRemoteConfigWithDefaults();
  const {store} = createAppStore();
  store.dispatch(setAvailableHomeTopTabs({moviesTabAvailable: false, kelvoranTabAvailable: isAvailable}));
  return store;
}
const publish = (status: string, releaseDate: string) =>
  documents.set('series/linked', {videoId: 'linked', name: 'Linked', status, releaseDate});

afterEach(() => localServices.reset());

test.each([
  ['today', 'prod', '2027-03-05', 'play'],
  ['tomorrow', 'prod', '2027-03-06', 'unreleased'],
  ['late', 'stage', '2027-03-01', 'unreleased'],
])('a link waits for the list to tell that its series comes %s', async (_, status, day, state) => {
  await start();
  await publish(status, day);
  expect(await checkLinkedSeries('linked')).toMatchObject({state});
});

test("the server's day decides, whatever the device's date says", async () => {
  await start();
  anchorServerClock(Date.parse('2027-03-06T12:00:00Z'));
  await publish('prod', '2027-03-06');
  expect(await checkLinkedSeries('linked')).toEqual({state: 'play'});
  dropServerClock();
});

test('a link opens what the channel says nothing about', async () => {
  await publish('prod', '2027-03-06');
  await start({isAvailable: false});
  expect(await checkLinkedSeries('linked')).toEqual({state: 'play'});

  await start();
  expect(await checkLinkedSeries('another')).toEqual({state: 'play'});
  documents.failReads('permission-denied', 'series');
  expect(await checkLinkedSeries('linked')).toEqual({state: 'play'});
  documents.failReads(null);
});

test('a link waits five seconds at most', async () => {
  const store = await start();
  store.dispatch(getKelvoranChannelSeriesRequest.pending());
  const answered = jest.fn();
  void checkLinkedSeries('linked').then(answered);
  await clock.advance(4.9 * ONE_SECOND_IN_MS);
  expect(answered).not.toHaveBeenCalled();
  await clock.advance(ONE_SECOND_IN_MS);
  expect(answered).toHaveBeenCalledWith({state: 'play'});
});
