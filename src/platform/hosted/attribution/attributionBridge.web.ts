import {
  attributionEvents,
  type AttributionBridge,
  type AttributionEvent,
} from '#/platform/attribution/AttributionBridge';
import {readOwnLink} from '#/platform/attribution/readOwnLink';
import {links} from '#/platform/links/links';
import {createSignal} from '#/platform/signal';

const emitted = createSignal<{event: AttributionEvent; payload: string}>();

const tell = (event: AttributionEvent, content: object) =>
  emitted.emit({event, payload: JSON.stringify(content)});

async function tellLink() {
  const link = readOwnLink(await links.unfollowedUrl());
  if (link) tell(attributionEvents.DEEP_LINK, link);
}

/** Nothing is installed from an advertisement here. */
export const attributionBridge: AttributionBridge = {
  subscribe: (event, listener) =>
    emitted.subscribe(emission => {
      if (emission.event === event) listener(emission.payload);
    }),
  notifyListenersReady() {
    tell(attributionEvents.CONVERSION_DATA_SUCCESS, {afId: '', data: {af_status: 'Organic'}});
    void tellLink();
  },
  logEvent: () => undefined,
  stop: () => undefined,
};
