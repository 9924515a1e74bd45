import {type KeyValueStore} from '#/platform/keyValueStore/keyValueStore';

import {type Properties} from '../eventsClient/CollectorEvent';
import {parseOstravineProperties, withoutAccountKeys} from './ostravineProperties';
import {quietly} from './quietly';

const KEY = 'device_attribution';

/** How this device came to the app: given again to every user who signs in on it. */
export class AttributionMemory {
  properties: Properties = {};
  private isLoaded = false;
  private isWriteScheduled = false;

  constructor(private readonly store?: KeyValueStore) {
    this.load();
  }

  remember(properties: Properties) {
    this.load();
    const known = this.properties;
    if (Object.entries(properties).every(([name, value]) => known[name] === value)) return;
    this.properties = {...known, ...properties};
    this.scheduleWrite();
  }

  /** What was found in an older state; what is remembered since then wins. */
  seed(properties: Properties) {
    const isNew = Object.keys(properties).some(name => !(name in this.properties));
    if (!isNew) return;
    this.properties = {...properties, ...this.properties};
    this.store?.set(KEY, JSON.stringify(this.properties));
  }

  /** A read that failed is tried again with the next change. */
  private load() {
    if (this.isLoaded) return;
    const text = quietly(() => this.store?.getString(KEY));
    if (text === undefined) return;
    this.isLoaded = true;
    this.properties = {...withoutAccountKeys(parseOstravineProperties(text)), ...this.properties};
  }

  /** All changes of one step make one write. */
  private scheduleWrite() {
    if (this.isWriteScheduled) return;
    this.isWriteScheduled = true;
    void Promise.resolve().then(() => {
      this.isWriteScheduled = false;
      quietly(() => this.store?.set(KEY, JSON.stringify(this.properties)));
    });
  }
}
