import {CustomerIO, InAppMessageEventType, type CioRegion} from 'customerio-reactnative';

import {type Messaging} from '#/platform/analytics/Messaging';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {HttpFailure} from '#/platform/http/httpClient';
import {setting} from '#/platform/settings/settings';

/** Before its start the client refuses everything; a build without a key never starts it. */
const tell = (send: () => Promise<unknown>) => {
  if (CustomerIO.isInitialized())
    send().catch(error => crashReporter.recordError(error, 'hostedMessagingFailed'));
};

export const messaging: Messaging = {
  async start(onMessageVisible) {
    const cdpApiKey = setting('CUSTOMER_IO_API_KEY');
    if (!cdpApiKey) throw new HttpFailure('off', 'The messaging service has no key');
    const siteId = setting('CUSTOMER_IO_SITE_ID');
    await CustomerIO.initialize({
      cdpApiKey,
      region: setting('CUSTOMER_IO_REGION', 'US') as CioRegion,
      ...(siteId && {inApp: {siteId}}),
    });
    // An action leaves the message where it is, or is followed by its end.
    CustomerIO.inAppMessaging.registerEventsListener(({eventType}) => {
      if (eventType !== InAppMessageEventType.messageActionTaken)
        onMessageVisible(eventType === InAppMessageEventType.messageShown);
    });
  },
  dismissMessage() {
    if (CustomerIO.isInitialized()) CustomerIO.inAppMessaging.dismissMessage();
  },
  identify: (userId, traits) => CustomerIO.identify({userId, traits}),
  clearIdentity: () => tell(() => CustomerIO.clearIdentify()),
  track: (name, parameters) => tell(() => CustomerIO.track(name, parameters)),
  setProfileAttributes: attributes => tell(() => CustomerIO.setProfileAttributes(attributes)),
};
