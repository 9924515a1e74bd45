/*
 * Joins the events client to the device's store, the signed-in user and the attribution of the
 * install. At loading it opens the store, reads what the last run left, creates the client, and
 * only then seeds attribution and clears excluded properties from that older state. After that,
 * user changes run through the identity sync, which resets the client between users and gets the
 * remembered attribution put back. If the store or the client can't be had, an inert client takes
 * the calls, so callers need no checks.
 */
import {AppConstants} from '#/core/constants/AppConstants';
import {ErrorIds} from '#/core/constants/ErrorIds';
import {getDeviceLocaleIdentifier} from '#/core/device/getDeviceLocaleIdentifier';
import {type EventParameters} from '#/platform/analytics/EventParameters';
import {clock} from '#/platform/clock/clock';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {deviceFacts} from '#/platform/device/deviceFacts';
import {createKeyValueStore, type KeyValueStore} from '#/platform/keyValueStore/keyValueStore';
import {network} from '#/platform/network/network';
import {productAnalytics} from '#/platform/services';

import {type Properties} from '../eventsClient/CollectorEvent';
import {createEventsClient, type EventsClient, STORAGE_KEY} from '../eventsClient/EventsClient';
import {type EventsStorage} from '../eventsClient/EventsClientOptions';
import {AttributionMemory} from './AttributionMemory';
import {createOstravineIdentitySync} from './createOstravineIdentitySync';
import {getCrmAbGroup} from './getCrmAbGroup';
import {isOstravineCriticalEvent} from './isOstravineCriticalEvent';
import {
  ostravineDeviceAttributionFromSdkState,
  ostravineExcludedKeysInSdkState,
  pickOstravineProperties,
  toOstravineUserProperties,
  withoutAccountKeys,
} from './ostravineProperties';
import {LEGACY_DEVICE_ID_RETRY_DELAYS_MS, pollLegacyDeviceId} from './pollLegacyDeviceId';
import {quietly} from './quietly';
import {reportDiagnostic} from './reportDiagnostic';
import {toLanguageTag} from './toLanguageTag';
import {isOstravineAttributionKey} from './userPropertyKeys';

type Client = Pick<
  EventsClient,
  'reset' | 'setAppsflyerId' | 'setLegacyDeviceId' | 'setUserId' | 'setUserProperties' | 'shutdown' | 'track'
>;

/**
 * These entries share one store with the client's own state, so their names must differ from its
 * key.
 */
const PROBE = 'storage_probe';
const COLLECTOR_USER = 'collector_user_id';
const ATTRIBUTION_SEEDED = 'device_attribution_seeded';
const PROPERTIES_PRUNED = 'user_properties_pruned';
const LEGACY_DEVICE_ID = 'legacy_device_id';

/** Stands in where there is no storage, no service or no way to create the client. */
const inertClient: Client = {
  reset: () => undefined,
  setAppsflyerId: () => undefined,
  setLegacyDeviceId: () => undefined,
  setUserId: () => undefined,
  setUserProperties: () => undefined,
  shutdown: async () => undefined,
  track: () => undefined,
};

function openStore() {
  try {
    return createKeyValueStore({id: 'ostravine_events'});
  } catch (error) {
    // Without a store the app goes on: the client is inert and attribution lives in memory only.
    crashReporter.recordError(error, ErrorIds.ostravineEventsBackupExclusionFailed);
    return undefined;
  }
}

function isReadable(store: KeyValueStore) {
  store.set(PROBE, PROBE);
  return store.getString(PROBE) === PROBE;
}

/** An unreadable store looks like an empty one: the probe tells them apart. */
const createStorage = (store: KeyValueStore, onStored: () => void): EventsStorage => ({
  getItem(key) {
    const text = store.getString(key);
    // A missing entry is normal on a first start. Throwing when the probe fails keeps the client
    // from taking an unreadable state for no state. A probe that throws counts as unreadable too.
    if (text === undefined && !quietly(() => isReadable(store)))
      throw new Error('OstravineEvents storage is not readable');
    return text;
  },
  setItem(key, text) {
    store.set(key, text);
    // Runs only after the write went through, so the stored user does not run ahead of the stored
    // state.
    onStored();
  },
});

function subscribeToReconnect(onReconnect: () => void) {
  // Starts as true, so that the first report of a connection is no reconnect. An unknown
  // connection counts as none: true, null, true calls back once.
  let wasConnected = true;
  return network.subscribe(({isConnected}) => {
    if (isConnected && !wasConnected) onReconnect();
    wasConnected = isConnected === true;
  });
}

function createClient(storage: EventsStorage): Client {
  const {OSTRAVINE_EVENTS_ENDPOINT: endpoint, OSTRAVINE_EVENTS_WRITE_KEY: writeKey} = AppConstants;
  // Callers compare with this very object to learn whether there is a real client.
  if (!endpoint || !writeKey) return inertClient;
  try {
    return createEventsClient({
      endpoint,
      writeKey,
      storage,
      device: {
        appVersion: deviceFacts.appVersion,
        deviceBrand: deviceFacts.brand,
        deviceModel: deviceFacts.model,
        language: toLanguageTag(getDeviceLocaleIdentifier()),
      },
      maxQueueSize: 300,
      subscribeToReconnect,
      onDiagnostic: reportDiagnostic,
    });
  } catch (error) {
    crashReporter.recordError(error, ErrorIds.ostravineEventsDiagnosticFailed);
    return inertClient;
  }
}

/** The events client with the app's rules about whom it speaks of and what it may know. */
export function loadOstravineBinding() {
  const store = openStore();
  // Read before the client is created, so that seeding and clearing work on the state as the last
  // run left it.
  const olderState = quietly(() => store?.getString(STORAGE_KEY));
  let storedUserId = quietly(() => store?.getString(COLLECTOR_USER));
  let currentUserId = storedUserId;

  /** Stored together with the state that belongs to this user. */
  function storeCurrentUser() {
    // Every write of the client comes through here, and most of the time the user is the same.
    if (currentUserId === storedUserId) return;
    quietly(() => {
      if (currentUserId) store?.set(COLLECTOR_USER, currentUserId);
      else store?.remove(COLLECTOR_USER);
      // Read back instead of assumed: if the change did not take, the two ids still differ and the
      // next write tries again.
      storedUserId = store?.getString(COLLECTOR_USER);
    });
  }

  const client = store ? createClient(createStorage(store, storeCurrentUser)) : inertClient;
  const attribution = new AttributionMemory(store);
  if (store && olderState) {
    // Seeding and clearing are guarded apart, so a failure in one stops neither the other nor the
    // loading.
    quietly(() => seedAttribution(store, attribution, olderState));
    if (client !== inertClient) quietly(() => clearExcludedProperties(store, client, olderState));
  }

  function setOstravineUserProperties(properties: Properties) {
    const wanted = toOstravineUserProperties(properties);
    if (!Object.keys(wanted).length) return;
    client.setUserProperties(wanted);
    // The caller may mix all kinds of properties, so only names known as attribution are
    // remembered for the device.
    attribution.remember(pickOstravineProperties(wanted, isOstravineAttributionKey));
  }

  function setOstravineAttributionProperties(properties: Properties) {
    const wanted = toOstravineUserProperties(properties);
    if (!Object.keys(wanted).length) return;
    client.setUserProperties(wanted);
    // Here the caller says that all of it is attribution, so unknown names are remembered as well,
    // and only account keys are left out.
    attribution.remember(withoutAccountKeys(wanted));
  }

  const identity = createOstravineIdentitySync(client, storedUserId, {
    onReset() {
      // The reset took the attribution from the client too. It is given back before the next user
      // id is set.
      if (Object.keys(attribution.properties).length) client.setUserProperties(attribution.properties);
    },
    onCurrentUserChange(userId) {
      // Only noted here: it reaches the store with the client's next write.
      currentUserId = userId;
    },
    // The group is an account key, so it goes to the client but is not remembered for the device's
    // next user.
    onUserApplied: userId => setOstravineUserProperties({crm_ab_group: getCrmAbGroup(userId)}),
  });
  if (store && client !== inertClient) watchLegacyDeviceId(store, client);

  return {
    client,
    setOstravineUserProperties,
    setOstravineAttributionProperties,
    setOstravineEventsUser: identity.apply,
    followOstravineEventsUser: identity.follow,
    trackOstravineEvent: (name: string, parameters: EventParameters, time?: number) =>
      void client.track(name, parameters, {critical: isOstravineCriticalEvent(name, parameters), time}),
  };
}

function seedAttribution(store: KeyValueStore, attribution: AttributionMemory, olderState: string) {
  if (store.contains(ATTRIBUTION_SEEDED)) return;
  attribution.seed(ostravineDeviceAttributionFromSdkState(olderState));
  // Marked after the seeding, so a start on which seeding threw is followed by another try.
  store.set(ATTRIBUTION_SEEDED, 'true');
}

/** The mark is set by the start that finds nothing left to clear. */
function clearExcludedProperties(store: KeyValueStore, client: Client, olderState: string) {
  if (store.getString(PROPERTIES_PRUNED) === '1') return;
  const names = ostravineExcludedKeysInSdkState(olderState);
  // Goes to the client directly, because the usual way would filter out exactly these names. Null
  // stands for cleared when the state is read again. For an unreadable state there are no names at
  // all, and then neither the clearing nor the mark happens.
  if (names?.length) client.setUserProperties(Object.fromEntries(names.map(name => [name, null])));
  else if (names) store.set(PROPERTIES_PRUNED, '1');
}

function watchLegacyDeviceId(store: KeyValueStore, client: Client) {
  const known = quietly(() => store.getString(LEGACY_DEVICE_ID));
  // The id of an earlier run serves at once, until the poll finds the present one.
  if (known) client.setLegacyDeviceId(known);
  const apply = (id: string) => {
    client.setLegacyDeviceId(id);
    if (id !== known) quietly(() => store.set(LEGACY_DEVICE_ID, id));
  };
  // Not awaited, as the delays add up to 60.75 seconds. If no id turns up by then, the known one
  // stays in use.
  void pollLegacyDeviceId(productAnalytics.getDeviceId, apply, LEGACY_DEVICE_ID_RETRY_DELAYS_MS, clock.sleep);
}
