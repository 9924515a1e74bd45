export type Properties = Record<string, unknown>;

/** Ids that the device has with other services. */
export type DeviceIds = {appsflyer_id?: string; legacy_device_id?: string};
export const DEVICE_ID_FIELDS = ['appsflyer_id', 'legacy_device_id'] as const;

/** An event as it is stored and sent. */
export type CollectorEvent = {
  event_id: string;
  event_name: string;
  /** ISO 8601, UTC. */
  client_event_time: string;
  event_properties: Properties;
  user_properties: Properties;
  /** Rises by one with every event of an install; the collector sees losses by its gaps. */
  event_seq: number;
  /** When the session began, in ms since 1970. */
  session_id: number;
  user_id: string | null;
  library: string;
  os_name: string;
  os_version: string;
  app_version?: string;
  device_brand?: string;
  device_model?: string;
  language?: string;
  critical?: true;
} & DeviceIds;
