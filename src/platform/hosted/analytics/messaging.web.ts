import {type AnalyticsBrowser} from '@customerio/cdp-analytics-browser';

import {type Messaging} from '#/platform/analytics/Messaging';
import {crashReporter} from '#/platform/crashReporter/crashReporter';
import {HttpFailure} from '#/platform/http/httpClient';
import {setting} from '#/platform/settings/settings';

let client: AnalyticsBrowser | undefined;

const tell = (send: (client: AnalyticsBrowser) => Promise<unknown>) => {
  if (client) send(client).catch(error => crashReporter.recordError(error, 'hostedMessagingFailed'));
};

export const messaging: Messaging = {
  async start() {
    const writeKey = setting('CUSTOMER_IO_API_KEY');
    if (!writeKey) throw new HttpFailure('off', 'The messaging service has no key');
    const sdk = await import('@customerio/cdp-analytics-browser');
    const siteId = setting('CUSTOMER_IO_SITE_ID');
    const started = sdk.AnalyticsBrowser.load(
      {writeKey, ...(setting('CUSTOMER_IO_REGION') === 'EU' && {cdnURL: 'https://cdp-eu.customer.io'})},
      {
        ...(siteId && {integrations: {'Customer.io In-App Plugin': {siteId}}}),
        // No link decides who the viewer is.
        useQueryString: false,
      },
    );
    await started;
    client = started;
  },
  // The browser's client can't, and never tells of a message.
  dismissMessage: () => undefined,
  async identify(userId, traits) {
    await client?.identify(userId, traits);
  },
  clearIdentity: () => tell(sdk => sdk.reset()),
  track: (name, parameters) => tell(sdk => sdk.track(name, parameters)),
  setProfileAttributes: attributes => tell(sdk => sdk.identify(attributes)),
};
