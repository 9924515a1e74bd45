import {type ProductAnalytics} from '#/platform/analytics/ProductAnalytics';

import {createLater} from './createLater';

let client: ProductAnalytics | undefined;

const tell = createLater(async () => {
  ({productAnalytics: client} = await import('./amplitude'));
  return client;
});

export const productAnalytics: ProductAnalytics = {
  start: apiKey => tell(sdk => sdk.start(apiKey)),
  logEvent: (name, parameters) => tell(sdk => sdk.logEvent(name, parameters)),
  setUserId: userId => tell(sdk => sdk.setUserId(userId)),
  identify: properties => tell(sdk => sdk.identify(properties)),
  getDeviceId: () => client?.getDeviceId(),
};
