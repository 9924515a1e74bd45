import type {Unsubscribe} from '../signal';

export const attributionEvents = {
  CONVERSION_DATA_SUCCESS: 'conversionDataSuccess',
  CONVERSION_DATA_FAILURE: 'conversionDataFailure',
  APP_OPEN_ATTRIBUTION: 'appOpenAttribution',
  APP_OPEN_ATTRIBUTION_FAILURE: 'appOpenAttributionFailure',
  DEEP_LINK: 'deepLink',
  BRIDGE_DROPPED: 'bridgeDropped',
} as const;
export type AttributionEvent = (typeof attributionEvents)[keyof typeof attributionEvents];

/** Tells how this install and its opened links came about. Payloads are JSON texts. */
export interface AttributionBridge {
  subscribe(event: AttributionEvent, listener: (payload: string) => void): Unsubscribe;
  /** Events are held back until the app says that it listens. */
  notifyListenersReady(): void;
  logEvent(name: string, parameters?: Record<string, string>): void;
  /** While stopped it sends nothing about the viewer. Links are told all the same. */
  stop(isStopped: boolean): void;
}
