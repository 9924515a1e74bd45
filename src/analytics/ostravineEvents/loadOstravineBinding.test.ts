/*
 * Checks the rules around the events client: when it changes its user, what survives from an older
 * stored state, how long the device id is asked for, and how groups and language tags are derived.
 * The identity and polling tests use fakes that record calls. The test of the older state runs the
 * real binding twice on one store, because clearing takes two starts to finish.
 */
import {createKeyValueStore} from '#/platform/keyValueStore/keyValueStore';

import {STORAGE_KEY} from '../eventsClient/EventsClient';
import {createOstravineIdentitySync} from './createOstravineIdentitySync';
import {getCrmAbGroup} from './getCrmAbGroup';
import {loadOstravineBinding} from './loadOstravineBinding';
import {ostravineDeviceAttributionFromSdkState} from './ostravineProperties';
import {LEGACY_DEVICE_ID_RETRY_DELAYS_MS, pollLegacyDeviceId} from './pollLegacyDeviceId';
import {toLanguageTag} from './toLanguageTag';

test('the client is reset for another user, never for one whom the app does not know yet', () => {
  const calls: string[] = [];
  const sync = createOstravineIdentitySync(
    {reset: () => void calls.push('reset'), setUserId: id => void calls.push(id)},
    'A',
    {
      onReset: () => calls.push('attribution again'),
      onCurrentUserChange: () => undefined,
      onUserApplied: () => undefined,
    },
  );
  // Nobody has been followed yet, so the stored user A stays. The second "A" below is ignored as
  // no change, while B and the final sign-out each cause one reset.
  sync.follow(undefined);
  sync.follow('A');
  sync.follow('A');
  sync.follow('B');
  sync.follow(undefined);
  expect(calls).toEqual(['A', 'reset', 'attribution again', 'B', 'reset', 'attribution again']);
});

test('an older state gives its attribution and is cleared of what the client must not hold', async () => {
  const entries = createKeyValueStore({id: 'ostravine_events'});
  const olderState = JSON.stringify({
    install_id: 'install-1',
    seq: 3,
    user: {
      user_id: 'A',
      user_properties: {
        utm_source: 'spring',
        gclid: '1',
        current_email: 'a@b.c',
        genre: 'x',
        current_genre: 'y',
        ph_keys: 'z',
        likes: 1,
      },
    },
  });
  // "genre" is kept only because "current_genre" stands beside it. "likes" has no such twin, and
  // "current_email" is an account key once its prefix is cut off.
  expect(ostravineDeviceAttributionFromSdkState(olderState)).toEqual({
    utm_source: 'spring',
    gclid: '1',
    genre: 'x',
    current_genre: 'y',
  });
  entries.set(STORAGE_KEY, olderState);

  await loadOstravineBinding().client.shutdown();
  // The first start still finds "ph_keys", overwrites it with null and therefore sets no mark.
  expect(JSON.parse(entries.getString(STORAGE_KEY) ?? '').user.user_properties.ph_keys).toBeNull();
  expect(entries.contains('user_properties_pruned')).toBe(false);
  expect(JSON.parse(entries.getString('device_attribution') ?? '')).toMatchObject({utm_source: 'spring'});

  // The second start reads a state where the key is null, which counts as gone, and sets the mark.
  await loadOstravineBinding().client.shutdown();
  expect(entries.getString('user_properties_pruned')).toBe('1');
});

test('asks for the device id until there is one', async () => {
  let asked = 0;
  const slept: number[] = [];
  const found: string[] = [];
  // The first question comes without a delay, so an answer to the sixth means five sleeps.
  const isFound = await pollLegacyDeviceId(
    () => (++asked === 6 ? 'id' : undefined),
    id => found.push(id),
    LEGACY_DEVICE_ID_RETRY_DELAYS_MS,
    async delay => void slept.push(delay),
  );
  expect([isFound, found, slept]).toEqual([true, ['id'], [250, 500, 1000, 2000, 4000]]);
});

test('the campaign group of a user and the tags of locales', () => {
  // The MD5 of "abc" ends in 28e17f72, which is 685866866, and the remainder by 10 is 6.
  expect(getCrmAbGroup('abc')).toBe(6);
  // "zh_CN_#Hans" is cut at the "#", and the separator left at its end goes too. "x" fails because
  // a language needs two letters.
  const tags = ['en_US', 'zh_CN_#Hans', 'sr_RS@latin', 'de', '', 'x', undefined].map(toLanguageTag);
  expect(tags).toEqual(['en-US', 'zh-CN', 'sr-RS', 'de', undefined, undefined, undefined]);
});
