import {v4 as uuid} from 'uuid';

import {
  attributionEvents,
  type AttributionBridge,
  type AttributionEvent,
} from '../../attribution/AttributionBridge';
import {readOwnLink} from '../../attribution/readOwnLink';
import {createMemoryBackedStore} from '../../keyValueStore/createMemoryBackedStore';
import {parseKept} from '../../keyValueStore/parseKept';
import {links} from '../../links/links';
import {createSignal} from '../../signal';

type Held = {event: AttributionEvent; payload: string};
type SentAttributionEvent = {name: string; parameters: Record<string, string>};

const store = createMemoryBackedStore('local-device.attribution');
const emitted = createSignal<Held>();
const sent: SentAttributionEvent[] = [];
let isHeard = false;
let isFollowingLinks = false;
let isSilent = false;
let isStopped = false;
let isClientStarted = false;
let held: Held[] = [];

/** The SDK tells of the install at every start: it came by itself, unless a test once said otherwise. */
function repeatInstall(): Held {
  const known = parseKept<{afId?: string; data?: object}>(store.getString('install'));
  const {afId, data} = known ?? {
    afId: `${Date.now()}-${uuid().slice(0, 8)}`,
    data: {af_status: 'Organic'},
  };
  const payload = JSON.stringify({afId, data: {...data, is_first_launch: String(!known)}});
  store.set('install', payload);
  return {event: attributionEvents.CONVERSION_DATA_SUCCESS, payload};
}

/** The SDK resolves the app's own links, wherever the viewer follows them. */
function tellLink(url: string | null) {
  const link = readOwnLink(url);
  if (link) attributionControls.emit(attributionEvents.DEEP_LINK, link);
}

function followLinks() {
  links.unfollowedUrl().then(tellLink, () => undefined);
  if (!isFollowingLinks) links.subscribe(tellLink);
  isFollowingLinks = true;
}

function startClient() {
  isClientStarted = true;
  const install = [attributionEvents.CONVERSION_DATA_SUCCESS, attributionEvents.CONVERSION_DATA_FAILURE];
  const told = held.find(({event}) => install.some(name => name === event));
  if (told?.event === attributionEvents.CONVERSION_DATA_SUCCESS) store.set('install', told.payload);
  const waiting = told ? held : [repeatInstall(), ...held];
  held = [];
  for (const emission of waiting) emitted.emit(emission);
}

export const localAttributionBridge: AttributionBridge = {
  subscribe: (event, listener) =>
    emitted.subscribe(emission => {
      if (emission.event === event) listener(emission.payload);
    }),
  notifyListenersReady() {
    if (isSilent) return;
    isHeard = true;
    followLinks();
    if (isClientStarted || !isStopped) startClient();
  },
  logEvent(name, parameters = {}) {
    if (!isStopped) sent.push({name, parameters});
  },
  stop(isStoppedNow) {
    isStopped = isStoppedNow;
    if (isHeard && !isClientStarted && !isStopped) startClient();
  },
};

export const attributionControls = {
  emit(event: AttributionEvent, payload: unknown) {
    const emission = {event, payload: typeof payload === 'string' ? payload : JSON.stringify(payload)};
    if (isHeard) emitted.emit(emission);
    else held.push(emission);
  },
  /** From now on it never answers, as when its servers can't be reached. */
  silence() {
    isSilent = true;
  },
  events: (): readonly SentAttributionEvent[] => sent,
  forgetInstall() {
    store.clearAll();
    isHeard = false;
    isClientStarted = false;
  },
};
