import {clock} from '../../clock/clock';
import {createKeyValueStore} from '../../keyValueStore/keyValueStore';
import {network, networkControls} from '../../network/network';
import {
  type RemoteConfigService,
  type RemoteConfigUpdate,
  type RemoteConfigValue,
} from '../../remoteConfig/RemoteConfigService';
import {createSignal} from '../../signal';
import {demoValues} from './demoValues';

type Values = Record<string, string>;
type Store = {getString(key: string): string | undefined; set(key: string, text: string): void};

const ACTIVE_KEY = 'active';
const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

const valueOf = (text: string): RemoteConfigValue => ({
  asBoolean: () => TRUE_TEXTS.test(text),
  asNumber: () => Number(text) || 0,
  asString: () => text,
});

/** A configuration server and its client in one: what `update` publishes reaches a client that is online. */
export function createLocalRemoteConfig(published: Values, store: Store) {
  let server = {...published};
  const updated = createSignal<RemoteConfigUpdate>();
  const unannounced = new Set<string>();
  let defaults: Values = {};
  let minimumFetchIntervalMs = 12 * 60 * 60 * 1000;
  let fetchedAt = -Infinity;
  let fetched: Values | undefined;
  let active = readActive(store);

  function fetchNow() {
    if (clock.monotonicNow() - fetchedAt < minimumFetchIntervalMs) return;
    if (!networkControls.isOnline) throw new Error('remote configuration: the server cannot be reached');
    fetched = {...server};
    fetchedAt = clock.monotonicNow();
  }

  const service: RemoteConfigService = {
    async setDefaults(values) {
      defaults = {...values};
    },
    async setConfigSettings(settings) {
      ({minimumFetchIntervalMs} = settings);
    },
    async fetchAndActivate() {
      fetchNow();
      return service.activate();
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
      // Who was offline hears of an update once the connection is back.
      const stopWatching = network.subscribe(announce);
      return () => {
        stopListening();
        stopWatching();
      };
    },
  };

  function announce() {
    if (!networkControls.isOnline || !unannounced.size) return;
    const updatedKeys = [...unannounced];
    unannounced.clear();
    fetched = {...server};
    updated.emit({updatedKeys});
  }

  /** Publishes new values; texts as they are, anything else as JSON. */
  function update(changes: Record<string, unknown>) {
    for (const [key, value] of Object.entries(changes)) {
      const text = typeof value === 'string' ? value : JSON.stringify(value);
      if (server[key] === text) continue;
      server[key] = text;
      unannounced.add(key);
    }
    announce();
  }

  /** The next start is that of a new installation. */
  function forgetInstall() {
    active = {};
    fetched = undefined;
    fetchedAt = -Infinity;
    store.set(ACTIVE_KEY, '{}');
  }

  /** The server publishes what it did at first. */
  function reset() {
    server = {...published};
    unannounced.clear();
    forgetInstall();
  }

  return {service, update, forgetInstall, reset, values: (): Readonly<Values> => server};
}

function readActive(store: Store): Values {
  try {
    return JSON.parse(store.getString(ACTIVE_KEY) ?? '{}');
  } catch {
    return {};
  }
}

export const {service: remoteConfigService, ...remoteConfigControls} = createLocalRemoteConfig(
  demoValues,
  createKeyValueStore({id: 'local-device.remoteConfig'}),
);
