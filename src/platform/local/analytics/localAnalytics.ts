import {type AppAnalytics} from '../../analytics/AppAnalytics';
import {type EventParameters, type UserProperties} from '../../analytics/EventParameters';
import {type Messaging} from '../../analytics/Messaging';
import {type ProductAnalytics} from '../../analytics/ProductAnalytics';
import {type SpanAttributes, SpanStatus, type Tracing} from '../../analytics/Tracing';
import {clock} from '../../clock/clock';
import {deviceProperties} from '../remoteConfig/testerValues';

type LoggedEvent = {
  name: string;
  parameters: EventParameters;
  /** In whose name it was logged. */
  userId?: string;
};
type ReportedSpan = {
  name: string;
  op: string;
  attributes: SpanAttributes;
  succeeded: boolean;
  durationMs: number;
};

const KEPT = 5_000;
const DEVICE_ID = 'local-device';

const events: Record<'product' | 'app' | 'messaging', LoggedEvent[]> = {
  product: [],
  app: [],
  messaging: [],
};
const spans: ReportedSpan[] = [];
const exceptions: {error: unknown; tags: Record<string, string>}[] = [];
let userId: string | undefined;
let profileId: string | undefined;
let tracedUser: Parameters<Tracing['setUser']>[0] = null;
let hasAdvertisingConsent = true;
let tellMessageVisible: (isVisible: boolean) => void = () => undefined;
const userProperties: UserProperties = {};
const profileAttributes: UserProperties = {};

function keep<Item>(list: Item[], item: Item) {
  list.push(item);
  if (list.length > KEPT) list.shift();
}

const keepEvent = (sink: keyof typeof events, name: string, parameters: EventParameters = {}) =>
  keep(events[sink], {name, parameters: {...parameters}, userId});

export const productAnalytics: ProductAnalytics = {
  start: () => undefined,
  logEvent: (name, parameters) => keepEvent('product', name, parameters),
  setUserId(id) {
    userId = id;
  },
  identify({set = {}, setOnce = {}}) {
    Object.assign(userProperties, {...setOnce, ...userProperties, ...set});
  },
  getDeviceId: () => DEVICE_ID,
};

export const appAnalytics: AppAnalytics = {
  logEvent: async (name, parameters) => keepEvent('app', name, parameters),
  setUserProperty: async (name, value) => deviceProperties.set(name, value),
  async setAdvertisingConsent(isGranted) {
    hasAdvertisingConsent = isGranted;
  },
};

export const messaging: Messaging = {
  async start(onMessageVisible) {
    tellMessageVisible = onMessageVisible;
  },
  dismissMessage: () => tellMessageVisible(false),
  async identify(id, attributes) {
    if (id !== profileId) messaging.clearIdentity();
    profileId = id;
    Object.assign(profileAttributes, attributes);
  },
  clearIdentity() {
    profileId = undefined;
    for (const name of Object.keys(profileAttributes)) delete profileAttributes[name];
  },
  track: (name, parameters) => keepEvent('messaging', name, parameters),
  setProfileAttributes(attributes) {
    Object.assign(profileAttributes, attributes);
  },
};

export const tracing: Tracing = {
  start: () => undefined,
  wrapRoot: Root => Root,
  startInactiveSpan({name, op, attributes}) {
    const startedAt = clock.monotonicNow();
    const span = {name, op, attributes: {...attributes}, succeeded: true, durationMs: 0};
    return {
      setAttribute(attribute, value) {
        span.attributes[attribute] = value;
      },
      setStatus({code}) {
        span.succeeded = code === SpanStatus.Success;
      },
      end: () => keep(spans, {...span, durationMs: clock.monotonicNow() - startedAt}),
    };
  },
  captureException: (error, tags) => keep(exceptions, {error, tags}),
  setUser(user) {
    tracedUser = user;
  },
};

/** What the sinks were told in this run. */
export const localAnalytics = {
  /** In the order of logging. The product analytics sink gets every event of the app. */
  events: (sink: keyof typeof events = 'product'): readonly LoggedEvent[] => events[sink],
  spans: (): readonly ReportedSpan[] => spans,
  exceptions: () => exceptions,
  tracedUser: () => tracedUser,
  userId: () => userId,
  /** Whom campaigns write to. */
  profileId: () => profileId,
  hasAdvertisingConsent: () => hasAdvertisingConsent,
  userProperties: (): Readonly<UserProperties> => userProperties,
  profileAttributes: (): Readonly<UserProperties> => profileAttributes,
  /** A campaign's message covers the app, or with `false` no longer does. */
  showMessage: (isVisible = true) => tellMessageVisible(isVisible),
  clear() {
    for (const list of Object.values(events)) list.length = 0;
    spans.length = 0;
    exceptions.length = 0;
    userId = undefined;
    for (const properties of [userProperties, profileAttributes])
      for (const name of Object.keys(properties)) delete properties[name];
  },
};
