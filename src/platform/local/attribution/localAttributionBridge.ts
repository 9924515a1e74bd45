import {v4 as uuid} from 'uuid';

import {
  attributionEvents,
  type AttributionBridge,
  type AttributionEvent,
} from '../../attribution/AttributionBridge';
import {createKeyValueStore} from '../../keyValueStore/keyValueStore';
import {createSignal} from '../../signal';

type Held = {event: AttributionEvent; payload: string};
export type SentAttributionEvent = {name: string; parameters: Record<string, string>};

const store = createKeyValueStore({id: 'local-device.attribution'});
const emitted = createSignal<Held>();
const sent: SentAttributionEvent[] = [];
let isHeard = false;
let held: Held[] = [];

/** An install that came by itself, unless a test has said otherwise before the app listened. */
function organicInstall(): Held {
  const isFirst = !store.contains('afId');
  const afId = store.getString('afId') ?? `${Date.now()}-${uuid().slice(0, 8)}`;
  store.set('afId', afId);
  const data = {af_status: 'Organic', is_first_launch: String(isFirst)};
  return {event: attributionEvents.CONVERSION_DATA_SUCCESS, payload: JSON.stringify({afId, data})};
}

export const localAttributionBridge: AttributionBridge = {
  subscribe: (event, listener) =>
    emitted.subscribe(emission => {
      if (emission.event === event) listener(emission.payload);
    }),
  notifyListenersReady() {
    isHeard = true;
    const install = [attributionEvents.CONVERSION_DATA_SUCCESS, attributionEvents.CONVERSION_DATA_FAILURE];
    const isInstallTold = held.some(({event}) => install.some(name => name === event));
    const waiting = isInstallTold ? held : [organicInstall(), ...held];
    held = [];
    for (const emission of waiting) emitted.emit(emission);
  },
  logEvent: (name, parameters = {}) => void sent.push({name, parameters}),
};

export const attributionControls = {
  emit(event: AttributionEvent, payload: unknown) {
    const emission = {event, payload: typeof payload === 'string' ? payload : JSON.stringify(payload)};
    if (isHeard) emitted.emit(emission);
    else held.push(emission);
  },
  events: (): readonly SentAttributionEvent[] => sent,
  forgetInstall() {
    store.clearAll();
    isHeard = false;
  },
};
