import {attributionEvents, type AttributionBridge} from '#/platform/attribution/AttributionBridge';
import {createSignal} from '#/platform/signal';

const conversion = createSignal<string>();

/** Nothing is installed from an advertisement here. */
export const attributionBridge: AttributionBridge = {
  subscribe: (event, listener) =>
    event === attributionEvents.CONVERSION_DATA_SUCCESS ? conversion.subscribe(listener) : () => undefined,
  notifyListenersReady: () => conversion.emit(JSON.stringify({afId: '', data: {af_status: 'Organic'}})),
  logEvent: () => undefined,
  stop: () => undefined,
};
