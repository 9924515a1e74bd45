import {type EventParameters, type UserProperties} from './EventParameters';

/** The product analytics SDK. Every operation returns at once; the SDK sends later. */
export interface ProductAnalytics {
  start(apiKey: string): void;
  logEvent(name: string, parameters: EventParameters): void;
  setUserId(userId: string | undefined): void;
  /** One identify call: `set` replaces values, `setOnce` keeps those that the SDK already has. */
  identify(properties: {set?: UserProperties; setOnce?: UserProperties}): void;
  /** Known some time after the start. */
  getDeviceId(): string | undefined;
}
