import {type Unsubscribe} from '../signal';

export interface RemoteConfigValue {
  asBoolean(): boolean;
  asNumber(): number;
  /** Empty for a key that has neither a fetched value nor a default. */
  asString(): string;
}

type RemoteConfigSettings = {
  /** A fetch within this time of the last one is answered from the cache. */
  minimumFetchIntervalMs: number;
  fetchTimeoutMs: number;
};

export type RemoteConfigUpdate = {updatedKeys: string[]};

/**
 * Values come from the last activated fetch, else from the defaults. What a fetch or a live update
 * brings changes nothing until it is activated.
 */
export interface RemoteConfigService {
  setDefaults(defaults: Record<string, string>): Promise<void>;
  setConfigSettings(settings: RemoteConfigSettings): Promise<void>;
  /** Tells whether the active values changed. Fails without network. */
  fetchAndActivate(): Promise<boolean>;
  activate(): Promise<boolean>;
  getValue(key: string): RemoteConfigValue;
  getAll(): Record<string, RemoteConfigValue>;
  onConfigUpdated(listener: (update: RemoteConfigUpdate, error?: Error) => void): Unsubscribe;
}
