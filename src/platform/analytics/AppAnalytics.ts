import {type EventParameters} from './EventParameters';

/** The app analytics service, which measures launches and campaigns. */
export interface AppAnalytics {
  logEvent(name: string, parameters: EventParameters): Promise<void>;
  setUserProperty(name: string, value: string): Promise<void>;
  /** Whether advertising may use what is measured. Without consent measuring goes on. */
  setAdvertisingConsent(isGranted: boolean): Promise<void>;
}
