import {clock} from '../../clock/clock';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {parseKept} from '../../keyValueStore/parseKept';
import {network, networkControls} from '../../network/network';
import {
  type RemoteConfigService,
  type RemoteConfigUpdate,
  type RemoteConfigValue,
} from '../../remoteConfig/RemoteConfigService';
import {createSignal} from '../../signal';
import {createGates} from '../createGates';
import {demoValues} from './demoValues';
import {deviceProperties, getTesterValues} from './testerValues';

type Values = Record<string, string>;

const ACTIVE_KEY = 'active';
const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

// The server's side: its values, and the keys of those that no client has heard of.
let published: Values = {...demoValues};
const unannounced = new Set<string>();

// The device's side.
const store = createMemoryBackedStore('local-device.remoteConfig');
const updated = createSignal<RemoteConfigUpdate>();
let defaults: Values = {};
let minimumFetchIntervalMs = 12 * 60 * 60 * 1000;
let fetchedAt = -Infinity;
let fetched: Values | undefined;
let active = parseKept<Values>(store.getString(ACTIVE_KEY)) ?? {};
const held = createGates();
const FETCH = 'fetch';

const valueOf = (text: string): RemoteConfigValue => ({
  asBoolean: () => TRUE_TEXTS.test(text),
  asNumber: () => Number(text) || 0,
  asString: () => text,
});

/** A live update reaches a client that is online; who was offline hears of it once the connection is back. */
function announce() {
  if (!networkControls.isOnline || !unannounced.size) return;
  const updatedKeys = [...unannounced];
  unannounced.clear();
  fetched = {...published, ...getTesterValues()};
  updated.emit({updatedKeys});
}

export const remoteConfigService: RemoteConfigService = {
  async setDefaults(values) {
    defaults = {...values};
  },
  async setConfigSettings(settings) {
    ({minimumFetchIntervalMs} = settings);
  },
  async fetchAndActivate() {
    if (clock.monotonicNow() - fetchedAt >= minimumFetchIntervalMs) {
      await held.pass(FETCH);
      if (!networkControls.isOnline) throw new Error('remote configuration: the server cannot be reached');
      fetched = {...published, ...getTesterValues()};
      fetchedAt = clock.monotonicNow();
    }
    return remoteConfigService.activate();
  },
  async activate() {
    if (!fetched) return false;
    active = fetched;
    fetched = undefined;
    store.set(ACTIVE_KEY, JSON.stringify(active));
    return true;
  },
  getValue: key => valueOf(active[key] ?? defaults[key] ?? ''),
  getAll: () =>
    Object.fromEntries(Object.entries({...defaults, ...active}).map(([key, text]) => [key, valueOf(text)])),
  onConfigUpdated(listener) {
    const stopListening = updated.subscribe(listener);
    const stopWatching = network.subscribe(announce);
    return () => {
      stopListening();
      stopWatching();
    };
  },
};

export const remoteConfigControls = {
  /** Keeps the answer to a fetch back until it is released. */
  hold: () => held.close(FETCH),
  release: () => held.open(FETCH),
  /** Publishes new values; texts as they are, anything else as JSON. */
  update(changes: Record<string, unknown>) {
    for (const [key, value] of Object.entries(changes)) {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      if (published[key] === text) continue;
      published[key] = text;
      unannounced.add(key);
    }
    announce();
  },
  /** The next start is that of a new installation. */
  forgetInstall() {
    active = {};
    fetched = undefined;
    fetchedAt = -Infinity;
    store.set(ACTIVE_KEY, '{}');
    deviceProperties.clearAll();
  },
  /** The server publishes what it did at first. */
  reset() {
    published = {...demoValues};
    unannounced.clear();
    remoteConfigControls.forgetInstall();
  },
};
