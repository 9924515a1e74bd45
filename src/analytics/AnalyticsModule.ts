import {getState} from '#/core/store/appStore';
import {type RootState} from '#/core/store/RootState';
import {type EventParameters, type UserProperties} from '#/platform/analytics/EventParameters';
import {appAnalytics, messaging, productAnalytics} from '#/platform/services';
import {selectorRemoveUserInProgress} from '#/state/identity/authSelectors';
import {selectorUser} from '#/state/profile/userSelectors';

import {type AnalyticsEventName} from './AnalyticsEventNames';
import {logAppsflyerFirstTimeEvent} from './logAppsflyerOnceEvent';
import {
  followOstravineEventsUser,
  ostravineEvents,
  setOstravineAttributionProperties,
  setOstravineEventsUser,
  setOstravineUserProperties,
  trackOstravineEvent,
} from './ostravineEvents/ostravineEvents';
import {withoutCredentials} from './withoutCredentials';
import {writeTesterLog} from './writeTesterLog';

/**
 * The one way in which features report events and what they know about the viewer. Nothing here throws
 * or waits. Sign-in tokens that a link carries are dropped before any sink sees them.
 */
export class AnalyticsModule {
  private static instance?: AnalyticsModule;

  static getInstance = () => (AnalyticsModule.instance ??= new AnalyticsModule());

  /** The attribution SDK's device id, once known. */
  appsFlyerUID: string | null = null;

  /**
   * Bulky and frequent events skip app analytics and messaging, which charge for them or cut them off.
   * What testers check by hand also goes to their log.
   */
  logEvent(
    name: AnalyticsEventName,
    parameters: EventParameters = {},
    skipsAppAnalytics = false,
    skipsMessaging = false,
    isForTesters = false,
  ) {
    const clean = withoutCredentials(parameters);
    productAnalytics.logEvent(name, clean);
    if (!skipsAppAnalytics) {
      // Its terms forbid e-mail addresses.
      const {user_email: _email, ...anonymous} = clean;
      appAnalytics.logEvent(name, anonymous).catch(() => undefined);
    }
    if (!skipsMessaging) messaging.track(name, clean);
    trackOstravineEvent(name, clean);
    logAppsflyerFirstTimeEvent(name);
    if (isForTesters) writeTesterLog(() => formatEvent(name, clean));
  }

  setUserId(userId: string | undefined) {
    productAnalytics.setUserId(userId);
    // At once: the store may learn of the viewer only after their first events.
    if (userId) setOstravineEventsUser(userId);
  }

  setUserProperty(name: string, value: unknown) {
    this.setUserProperties({[name]: value});
  }

  setUserProperties(properties: UserProperties) {
    const clean = withoutCredentials(properties);
    this.identify({set: clean});
    setOstravineUserProperties(clean);
  }

  /** Describes the install or the latest link, not the account: the events client keeps it for the next user. */
  setAttributionUserProperty(name: string, value: unknown) {
    const clean = withoutCredentials({[name]: value});
    this.identify({set: clean});
    setOstravineAttributionProperties(clean);
  }

  /** Product analytics keeps the first value; the events client has no such mode and takes the latest. */
  setAttributionUserPropertiesOnce(properties: UserProperties) {
    const clean = withoutCredentials(properties);
    this.identify({setOnce: clean});
    setOstravineAttributionProperties(clean);
  }

  setAppsflyerUID(id: string) {
    this.appsFlyerUID = id;
    this.setUserProperty('appsflyer_id', id);
    if (id) ostravineEvents.setAppsflyerId(id);
  }

  /** While an account is being removed, events stay with it. */
  syncOstravineEventsUser(state: RootState) {
    const userId = selectorUser(state)?.userId;
    if (userId || !selectorRemoveUserInProgress(state)) followOstravineEventsUser(userId);
  }

  private identify(properties: Parameters<typeof productAnalytics.identify>[0]) {
    if (!Object.keys(properties.set ?? properties.setOnce ?? {}).length) return;
    productAnalytics.identify(properties);
    this.syncOstravineEventsUser(getState());
  }
}

const formatEvent = (name: string, parameters: EventParameters) =>
  `[analytics] ${name}\n${JSON.stringify(parameters, null, 4)}`;
